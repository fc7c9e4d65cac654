namespace Merovane.App.Tests;

public sealed class DockTests : ControlTest
{
    private readonly Dock dock = new();

    public DockTests()
    {
        World.Root.Add(new BoardGround(Note("board")) { Position = (0, 0, 1) });
        Place(dock);
    }

    [Fact]
    public void A_click_on_the_paper_is_none_on_the_board_behind_it()
    {
        ClickAt((600, 660));
        Assert.Empty(Log);
        ClickAt((600, 590));
        Assert.Equal(["board"], Log);

        dock.MessagePanel.SetText("1\n2\n3\n4\n5");
        Ticks(20);
        ClickAt((600, 590));
        Assert.Equal(["board"], Log);
    }

    [Fact]
    public void The_progress_comes_and_goes_softly()
    {
        dock.Progress = "59 / 60";
        Ticks(8);
        Assert.InRange(Seen(), 0.3f, 0.7f);
        Ticks(8);
        Assert.Equal(1, Seen());
        dock.Progress = "";
        Ticks(3);
        Assert.InRange(Seen(), 0.3f, 0.7f);
        Ticks(6);
        Assert.Equal(0, Seen());

        float Seen() => World.SeenLooks().FirstOrDefault(static seen => seen.Look is Tag { Text: "59 / 60" }).Alpha;
    }
}
