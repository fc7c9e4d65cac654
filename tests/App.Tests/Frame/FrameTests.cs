namespace Merovane.App.Tests;

public sealed class FrameTests : IDisposable
{
    private readonly AppDriver driver = new(adjust: static options => options with
    {
        Topics = TopicTable.All.Select(static topic => topic with { Build = Build }),
    });

    public void Dispose() => driver.Dispose();

    [Fact]
    public void The_frame_and_its_menu_look_as_they_were_approved()
    {
        driver.Open(AlgorithmKind.UnionFind);
        GameController.Instance.ShowCheckTheCodeHint();
        driver.Settle();
        StagePicture.Check(driver.World, "frame");
        driver.PressAndSettle("Menu");
        StagePicture.Check(driver.World, "game-menu");
    }

    private static SceneObject Build()
    {
        var context = FrameTag.Context();
        context.Text = "Union";
        return new() { Children = [new TopicPages(static () => [], new()), new Canvas { Children = [new Dock { Progress = "4 / 18" }, context] }] };
    }
}
