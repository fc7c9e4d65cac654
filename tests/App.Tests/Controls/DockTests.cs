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
        Assert.InRange(AlphaOf("59 / 60"), 0.3f, 0.7f);
        Ticks(8);
        Assert.Equal(1, AlphaOf("59 / 60"));
        dock.Progress = "";
        Ticks(3);
        Assert.InRange(AlphaOf("59 / 60"), 0.3f, 0.7f);
        Ticks(6);
        Assert.Equal(0, AlphaOf("59 / 60"));
    }

    /// <summary>Until the dock has grown it lies over the message.</summary>
    [Fact]
    public void A_slider_comes_softly()
    {
        dock.SliderRow.Add(new Tag { Text = "slider" });
        dock.HasSliderRow = true;
        Ticks(2);
        Assert.InRange(AlphaOf("slider"), 0.1f, 0.5f);
        Ticks(8);
        Assert.Equal(1, AlphaOf("slider"));
    }

    private float AlphaOf(string text) => World.SeenLooks().FirstOrDefault(seen => seen.Look is Tag tag && tag.Text == text).Alpha;
}
