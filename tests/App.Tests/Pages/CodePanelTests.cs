namespace Merovane.App.Tests.Pages;

public sealed class CodePanelTests : IDisposable
{
    private readonly AppDriver driver = new(adjust: static options => options with
    {
        Settings = new() { CodeRepository = "https://code.example.org/" },
        Topics = TopicTable.All.Select(static topic => topic with { Build = static () => new CheckTheCodeCanvasInjector
        {
            Content = new() { CodeListingType = CodeTopic.QuickSort, Elements = [.. Enumerable.Range(0, 30).Select(static i => PanelElement.Snippet(i % 6 + 1))] },
        } }),
    });

    private static SceneObject Host => GameController.Instance.ScrollableCodeHost;

    private static CheckTheCodeContent Page => Host.Find<CheckTheCodeContent>()!;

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

    [Theory]
    [InlineData(119, false)]
    [InlineData(125, true)]
    public void A_long_press_copies_a_text_as_it_reads(int ticks, bool isCopied)
    {
        const string code = "if <b>List<int></b> a < b && c > d:\n    <color=#FF0000>swap</color>()";
        OpenCode(AlgorithmKind.QuickSort);
        var label = FirstText;
        label.Text = code;
        driver.World.Pointer.Press((600, 200));
        driver.Tick(90);
        Assert.Equal($"<mark=#42BAFF40>{code}</mark>", label.Text);
        driver.Tick(ticks - 90);
        driver.World.Pointer.Release((600, 200));
        driver.Tick(10);
        Assert.Equal(code, label.Text);
        Assert.Equal(isCopied ? "if List<int> a < b && c > d:\n    swap()" : null, driver.Platform.CopiedText);
        Assert.Equal(isCopied, GameController.Instance.HintPanel.IsActive);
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
    public void Without_a_safe_address_there_is_no_way_to_the_repository(AlgorithmKind topic, string repository)
    {
        driver.World.Provide(new AppSettings { CodeRepository = repository });
        OpenCode(topic);
        Assert.Null(driver.TryFind("Repository"));
    }

    private void OpenCode(AlgorithmKind topic)
    {
        GameManager.Instance.Open(TopicTable.Get(topic));
        driver.Settle();
        GameController.Instance.OnCheckTheCode();
        driver.Settle();
    }
}
