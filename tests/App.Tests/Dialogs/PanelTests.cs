namespace Merovane.App.Tests;

public sealed class PanelTests : DialogTest
{
    [Fact]
    public void A_side_panel_keeps_its_place_and_lets_dialogs_open_over_it()
    {
        var list = new SceneObject("list") { Size = (620, 1500) };
        var panel = new SimpleScrollableDialog(list);
        var question = new Dialog();
        World.Root.AddAll([panel, question]);
        question.Show();
        panel.Show(DialogWidth.Narrow);
        Assert.False(panel.IsActive);
        question.Hide();

        panel.Show(DialogWidth.Narrow, new BookmarkStyle(Palette.GroupGreen, "Examples"));
        panel.ScrollToBottom();
        question.Show();
        World.BackKey.Release();
        Assert.Equal((false, true), (question.IsActive, panel.IsActive));
        Ticks(30);
        World.BackKey.Release();
        Assert.False(panel.IsActive);

        panel.Show(DialogWidth.Narrow);
        Assert.Equal(-900, list.Position.Y);
        Assert.False(IsSeen("Examples"));
        Ticks(30);
        ClickAt((100, 600));
        Assert.False(panel.IsActive);
    }

    [Fact]
    public void A_guide_starts_at_its_first_page_every_time()
    {
        var guide = new HelpDialog(new SceneObject(), new SceneObject());
        World.Root.Add(guide);
        Assert.True(guide.Show());
        Assert.False(guide.Show());
        Click(World.Root.FindAll<UiButton>().Single(static button => button.Icon == "forward"));
        // The number lies between the buttons, not beside the guide.
        ClickLabel("2/2");
        Assert.True(IsSeen("2/2"));
        guide.Hide();
        guide.Show();
        Assert.True(IsSeen("1/2"));
    }

    [Fact]
    public void A_guide_of_one_page_has_nothing_to_turn()
    {
        var guide = new HelpDialog(new SceneObject());
        World.Root.Add(guide);
        guide.Show();
        Assert.Equal("close", Assert.Single(World.Root.FindAll<UiButton>(), static button => button.IsActiveInHierarchy).Icon);
    }
}
