namespace Merovane.App.Tests;

public sealed class InfoDialogTests : DialogTest
{
    private readonly InfoDialog dialog = new();

    public InfoDialogTests() => World.Root.Add(dialog);

    [Fact]
    public void Pages_turn_within_a_tab_and_every_place_is_remembered()
    {
        ShowPages();
        Assert.Equal(("a1", "1/3"), (Page, Number));
        Wheel(-2);
        var y = Y("a1");
        Assert.True(y < 0);
        ClickNamed("Next page");
        ClickNamed("Next page");
        Assert.Equal(("a3", "3/3", 0), (Page, Number, Y("a3")));
        ClickNamed("Next page");
        Assert.Equal("a3", Page);
        Wheel(-2);
        ClickLabel("B");
        Assert.Equal(("b1", "1/1", 0), (Page, Number, Y("b1")));
        ClickLabel("A");
        Assert.Equal(("a3", y), (Page, Y("a3")));
        ClickNamed("Previous page");
        ClickNamed("Previous page");
        Assert.Equal(("a1", y), (Page, Y("a1")));

        World.BackKey.Release();
        Assert.False(dialog.IsActive);
        ShowPages();
        Assert.Equal(("a1", y), (Page, Y("a1")));
        ClickNamed("To the top");
        Assert.Equal(0, Y("a1"));
    }

    [Theory]
    [InlineData("Next page")]
    [InlineData("Close dialog")]
    [InlineData(null)]
    public void The_wheel_moves_the_page_also_from_the_buttons_and_from_beside_the_window(string? button)
    {
        ShowPages();
        var place = button is null ? (1300, 40) : AppDriver.MiddleOf(dialog.Object.FindAll<Button>().Single(at => at.Name == button));
        World.Pointer.Wheel(place, (0, -1));
        Ticks(60);
        Assert.Equal(-110, Y("a1"), 0.1f);
    }

    [Fact]
    public void New_pages_after_a_restart_open_where_the_learner_was()
    {
        ShowPages();
        ClickNamed("Next page");
        Wheel(-2);
        var y = Y("a2");
        dialog.ShowStaticStretchableText("dialog_ok");
        Assert.True(IsSeen("OK"));
        Assert.False(IsSeen("A"));

        dialog.DestroyMultiPageDialogContentButKeepState();
        Assert.False(dialog.IsActive);
        ShowPages();
        Assert.Equal(("a2", y), (Page, Y("a2")));

        dialog.DestroyMultiPageDialogContent();
        ShowPages();
        Assert.Equal(("a1", 0), (Page, Y("a1")));
    }

    [Fact]
    public void Other_pages_than_before_start_at_the_first()
    {
        ShowPages();
        ClickLabel("B");
        dialog.DestroyMultiPageDialogContentButKeepState();
        dialog.ShowMultiPageDialog(new InfoTab("Only", MakePage("p1"), MakePage("p2")));
        Assert.Equal(("p1", "1/2"), (Page, Number));
        Assert.False(IsSeen("Only"));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void Only_one_to_four_tabs_find_room(int count)
    {
        var failure = Assert.Throws<ArgumentException>(() => dialog.ShowMultiPageDialog([.. Enumerable.Repeat(new InfoTab("A", MakePage("a")), count)]));
        Assert.Equal($"Wrong button count. Must be from 1 to 4. Current is {count}.", failure.Message);
    }

    [Fact]
    public void A_click_beside_a_single_content_closes_and_one_on_it_does_not()
    {
        dialog.ShowRectInsideSingleScrollableView(MakePage("choices"), DialogWidth.Narrow);
        Assert.Equal("choices", Page);
        Ticks(30);
        ClickAt((667, 375));
        Assert.True(dialog.IsActive);
        // A thumb beside it that wants to scroll.
        World.Pointer.Press((100, 600));
        World.Pointer.Move((100, 400));
        World.Pointer.Release((100, 400));
        Assert.True(dialog.IsActive);
        ClickAt((100, 375));
        Assert.False(dialog.IsActive);

        ShowPages();
        ClickAt((100, 700));
        Assert.True(dialog.IsActive);
    }

    private string Page => Sheet.Children.Single(static page => page.IsActive).Name;

    private string Number => World.Seen<Label>().Single(static label => label.Text.Contains('/')).Text;

    private SceneObject Sheet => dialog.Object.FindAll<ScrollView>(true).Single();

    private void ShowPages() => dialog.ShowMultiPageDialog(
        new InfoTab("A", MakePage("a1"), MakePage("a2"), MakePage("a3")), new InfoTab("B", MakePage("b1")));

    private static SceneObject MakePage(string name) => new(name) { Size = (1000, 1500) };

    private float Y(string page) => Sheet.Children.Single(child => child.Name == page).Position.Y;

    private void Wheel(int notches)
    {
        World.Pointer.Wheel((667, 375), (0, notches));
        Ticks(60);
    }

    private void ClickNamed(string name) => Click(dialog.Object.FindAll<Button>().Single(button => button.Name == name));
}
