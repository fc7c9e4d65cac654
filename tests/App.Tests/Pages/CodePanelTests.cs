namespace Merovane.App.Tests.Pages;

public sealed class CodePanelTests : IDisposable
{
    private readonly RecordingPlatform platform = new();
    private readonly World world;

    public CodePanelTests()
    {
        world = MerovaneApp.Start(new AppOptions
        {
            Platform = platform,
            Topics = TopicTable.All.Select(topic => topic with { Build = static () => new CheckTheCodeCanvasInjector
            {
                Content = new() { CodeListingType = CodeTopic.BubbleSort, Elements = [PanelElement.Snippet(3)] },
            } }),
        });
        Settle();
        GameManager.Instance.StartDemoScene();
        Settle();
        GameController.Instance.OnCheckTheCode();
        Settle();
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_topic_brings_its_code_and_takes_it_along()
    {
        var host = GameController.Instance.ScrollableCodeHost;
        Assert.Contains("swap", host.Find<CheckTheCodeContent>()!.Object.Find<Label>()!.Text);
        GameController.Instance.OnRestart();
        Settle();
        Assert.Single(host.Children);
        GameController.Instance.OnBackClicked();
        Settle();
        Assert.Empty(host.Children);
    }

    [Theory]
    [InlineData(119, false)]
    [InlineData(125, true)]
    public void A_long_press_copies_a_text_as_it_reads(int ticks, bool isCopied)
    {
        const string code = "if <b>List<int></b> a < b && c > d:\n    <color=#FF0000>swap</color>()";
        var label = GameController.Instance.ScrollableCodeHost.Find<CheckTheCodeContent>()!.Object.Find<Label>()!;
        label.Text = code;
        world.Pointer.Press((600, 200));
        Ticks(90);
        Assert.Equal($"<mark=#42BAFF40>{code}</mark>", label.Text);
        Ticks(ticks - 90);
        world.Pointer.Release((600, 200));
        Ticks(10);
        Assert.Equal(code, label.Text);
        Assert.Equal(isCopied ? "if List<int> a < b && c > d:\n    swap()" : null, platform.CopiedText);
        Assert.Equal(isCopied, GameController.Instance.HintPanel.IsActive);
    }

    private void Ticks(int count)
    {
        for (var i = 0; i < count; i++)
            world.Tick();
    }

    private void Settle()
    {
        while (world.IsMoving)
            world.Tick();
    }
}
