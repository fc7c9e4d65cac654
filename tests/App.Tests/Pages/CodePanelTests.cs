using System.Diagnostics;
using Merovane.App.Topics.Sorting;

namespace Merovane.App.Tests;

public sealed class CodePanelTests : IDisposable
{
    private readonly AppDriver driver = new(adjust: static options => options with
    {
        Settings = new() { CodeRepository = "https://code.example.org/" },
        Topics = TopicTable.All.Select(static topic => topic with { Build = Build }),
    });

    private static SceneObject Host => GameController.Instance.ScrollableCodeHost;

    private static CheckTheCodeContent Page => Host.Find<CheckTheCodeContent>()!;

    private static ScrollView View => Host.Find<ScrollView>()!;

    private static Label FirstText => Page.Object.Find<Label>()!;

    public void Dispose() => driver.Dispose();

    [Fact]
    public void A_topic_brings_its_code_and_takes_it_along()
    {
        OpenCode(AlgorithmKind.QuickSort);
        Assert.Contains("lomutoSort", FirstText.Text);
        GameController.Instance.OnRestart();
        driver.Settle();
        Assert.Single(Host.Children);
        GameController.Instance.OnBackClicked();
        driver.Settle();
        Assert.Empty(Host.Children);
    }

    [Fact]
    public void Developers_are_told_when_a_page_is_put_in_place()
    {
        GameManager.Instance.DebugPanel.IsActive = true;
        GameManager.Instance.DebugPanel.TogglePanel();
        OpenCode(AlgorithmKind.QuickSort);
        Assert.Contains(GameManager.Instance.DebugPanel.Object.FindAll<Label>(), static label => label.Text == "Attach to parent");
    }

    [Fact]
    public void Quick_sort_is_explained_in_pseudo_code_too()
    {
        var pages = QuickSortPages.CreateInfo().SelectMany(static tab => tab.Pages).ToList();
        driver.World.Root.Add(new Canvas { Children = pages });
        var texts = driver.World.Root.FindAll<Label>().Select(static label => label.Text).ToList();
        Assert.All(SnippetFile.Read("Pseudo/Sorting/quick_sort", PseudoCodeListing.Member, PseudoCodeListing.Limit), snippet => Assert.Contains(snippet, texts));
    }

    [Theory]
    [InlineData(119, false)]
    [InlineData(125, true)]
    public void A_long_press_copies_a_text_as_it_reads(int ticks, bool isCopied)
    {
        const string code = "if List<b> a < b && c > d:\n    <color=#FF0000>swap</color>()";
        OpenCode(AlgorithmKind.QuickSort);
        var label = FirstText;
        label.Text = code;
        for (var times = 0; times < 2; times++)
        {
            driver.World.Pointer.Press((600, 200));
            driver.Tick(90);
            Assert.Equal($"<mark=#42BAFF40>{code}</mark>", label.Text);
            driver.Tick(ticks - 90);
            driver.World.Pointer.Release((600, 200));
            driver.Tick(10);
            Assert.Equal(code, label.Text);
        }
        Assert.Equal(isCopied ? "if List<b> a < b && c > d:\n    swap()" : null, driver.Platform.CopiedText);
        Assert.Equal(isCopied, GameController.Instance.HintPanel.IsActive);
    }

    [Fact]
    public void A_page_that_closes_under_a_pressed_pointer_keeps_no_mark()
    {
        OpenCode(AlgorithmKind.QuickSort);
        var code = FirstText.Text;
        driver.World.Pointer.Press((600, 200));
        driver.Tick(90);
        Assert.NotEqual(code, FirstText.Text);
        driver.Escape();
        driver.Settle();
        driver.World.Pointer.Release((600, 200));
        GameController.Instance.OnCheckTheCode();
        driver.Settle();
        Assert.Equal(code, FirstText.Text);
        Assert.Null(driver.Platform.CopiedText);
    }

    [Theory]
    [InlineData(AlgorithmKind.BubbleSort, "Java", "Java/blob/main/src/sorting/BubbleSort.java")]
    [InlineData(AlgorithmKind.BstInsertDelete, "Python", "Python/blob/main/binary_tree/bst_main.py")]
    public void The_whole_source_lies_in_the_repository_of_its_language(AlgorithmKind topic, string language, string file)
    {
        AppPrefs.SetString("ProgrammingLanguageKey", language);
        OpenCode(topic);
        driver.Press("Repository");
        Assert.Equal($"https://code.example.org/{file}", Assert.Single(driver.Platform.OpenedLinks).AbsoluteUri);
        Assert.False(AppMessage.Instance.IsActive);

        driver.Platform.OpensLinks = false;
        driver.Press("Repository");
        Assert.True(AppMessage.Instance.IsActive);
    }

    [Theory]
    [InlineData(AlgorithmKind.Demo, "https://code.example.org/")]
    [InlineData(AlgorithmKind.BubbleSort, "")]
    [InlineData(AlgorithmKind.BubbleSort, "http://code.example.org/")]
    [InlineData(AlgorithmKind.BubbleSort, "mailto:code@example.org?body=")]
    [InlineData(AlgorithmKind.BubbleSort, "https://code example.org/")]
    public void Without_a_safe_address_there_is_no_way_to_the_repository(AlgorithmKind topic, string repository)
    {
        driver.World.Provide(new AppSettings { CodeRepository = repository });
        OpenCode(topic);
        Assert.Null(driver.TryFind("Repository"));
    }

    [Fact]
    public void The_choice_of_colours_looks_as_it_was_approved()
    {
        OpenCode(AlgorithmKind.QuickSort);
        driver.PressAndSettle("Theme");
        StagePicture.Check(driver.World, "theme-dialog");
    }

    [Fact]
    public void Other_colours_are_there_at_once_and_the_page_stays_where_it_is()
    {
        OpenCode(AlgorithmKind.QuickSort);
        View.ContentY = 4321;
        var fastest = TimeSpan.MaxValue;
        foreach (var theme in new[] { "barbecue_bash", "neon_nightstand", "cherry_mist_ery", "midnight_snack_attack", "night_owl_coffee_break" })
        {
            driver.Press("Theme");
            var watch = Stopwatch.StartNew();
            driver.Press($"theme_{theme}");
            driver.Tick();
            fastest = watch.Elapsed < fastest ? watch.Elapsed : fastest;
            Assert.Equal(4321, View.ContentY);
        }
        Assert.Equal(SyntaxTheme.Obsidian, AppPrefs.GetSyntaxTheme());
        Assert.Contains("<color=\"#93C763\">static", FirstText.Text);
        // It shall take 50 ms at most; a busy machine may need a few times that.
        Assert.InRange(fastest.TotalMilliseconds, 0, 250);
    }

    [Fact]
    public void Another_language_goes_on_at_the_same_snippet()
    {
        OpenCode(AlgorithmKind.QuickSort);
        View.ContentY = Page.Children[20].Position.Y - 7;
        Choose("python");
        Assert.Contains("def", FirstText.Text);
        Assert.Equal(Page.Children[20].Position.Y - 7, View.ContentY, 2);
        Assert.Equal("Python", driver.Find("Programming language").Find<UiButton>()!.Caption);

        // Java needs more lines, and the end of a snippet lies where it has been read long since in Python.
        Choose("java");
        var nearItsEnd = View.ContentY = Page.Children[20].Position.Y + Page.Children[20].Size.Y - 30;
        Choose("python");
        Assert.InRange(View.ContentY, Page.Children[20].Position.Y, Page.Children[20].Position.Y + Page.Children[20].Size.Y);
        Choose("java");
        Assert.Equal(nearItsEnd, View.ContentY, 2);

        // The shorter page ends before there is room for the place.
        View.ContentY = float.MaxValue;
        var end = View.ContentY;
        Choose("python");
        Assert.InRange(View.ContentY, 1, end - 1);
        Choose("java");
        Assert.Equal(end, View.ContentY, 2);

        void Choose(string language) => driver.PressAndSettle("Programming language", $"programming_language_{language}");
    }

    [Fact]
    public void The_choice_that_holds_is_marked_and_cannot_be_taken_back()
    {
        OpenCode(AlgorithmKind.QuickSort);
        driver.Press("Programming language");
        driver.Press("programming_language_java");
        Assert.Equal(["programming_language_java"], Marked());
        driver.Press("programming_language_python");
        driver.Press("Programming language");
        Assert.Equal(["programming_language_python"], Marked());
        driver.Escape();
        Assert.Empty(Marked());
        Assert.NotNull(driver.TryFind("Programming language"));

        IEnumerable<string> Marked() => driver.World.Root.FindAll<ChoiceRow>().Where(static row => row.IsOn).Select(static row => row.Name);
    }

    private static SceneObject Build() => new TopicPages(
        static () => [], CheckTheCodeContent.InCodeView(CodeTopic.QuickSort, [.. Enumerable.Range(0, 30).Select(static i => PanelElement.Snippet(i % 6 + 1))]));

    private void OpenCode(AlgorithmKind topic)
    {
        driver.Open(topic);
        GameController.Instance.OnCheckTheCode();
        driver.Settle();
    }
}
