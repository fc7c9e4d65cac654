namespace Merovane.App.Tests;

public sealed class HintTests : ControlTest
{
    private readonly HintPanel hint = new();
    private readonly BaseBadge badge = new() { Position = (1250, 600), Text = "The array is full" };

    public HintTests() => Place(hint, badge);

    [Fact]
    public void A_hint_slides_in_and_out()
    {
        hint.ShowHint("one", Note("in"));
        Assert.True(hint.IsStartMovingDown);
        Assert.False(hint.IsVisible());
        Ticks(16);
        Assert.Equal(["in"], Log);
        Assert.True(hint.IsVisible());
        Assert.Equal(104, hint.Position.Y);
        hint.HideHint();
        Assert.True(hint.IsStartMovingUp);
        Ticks(9);
        Assert.False(hint.IsActive);
        Assert.False(hint.IsStartMovingUp);
    }

    [Fact]
    public void A_hint_makes_room_for_whatever_opens()
    {
        hint.ShowHint("one");
        Ticks(16);
        World.Root.Add(new Canvas { Order = -1, Children = [new PageGround { Clicked = Note("behind") }] });
        Assert.True(hint.IsStartMovingUp);
        Click(hint);
        Assert.Equal(["behind"], Log);
    }

    [Fact]
    public void The_timer_of_an_old_hint_leaves_a_newer_one_alone()
    {
        hint.ShowHint("one", 1);
        hint.ShowHint("another", 5);
        Assert.Equal("another", hint.Object.FindAll<Label>()[0].Text);
        Ticks(30);
        hint.HideHint();
        hint.ShowHint("two", 2);
        Ticks(110);
        Assert.True(hint.IsVisible());
        Ticks(30);
        Assert.False(hint.IsActive);
    }

    [Fact]
    public void The_last_wish_of_a_badge_counts()
    {
        badge.Show(Note("shown"));
        Ticks(10);
        Assert.True(badge.IsShown());
        badge.Hide();
        Assert.Equal(["shown"], Log);
        Ticks(20);
        Assert.False(badge.IsActive);
        badge.Show();
        Ticks(31);
        Assert.Equal(1, badge.Object.Get<CanvasGroup>()!.Alpha);
        Click(badge.Object.Find<SmallActionButton>()!);
        Ticks(20);
        Assert.False(badge.IsShown());
    }

    [Fact]
    public void A_badge_near_the_edge_stays_on_the_stage()
    {
        badge.Show();
        var ground = badge.Object.Find<BadgeGround>()!;
        Assert.Equal(Stage.Width - 32, ground.WorldPosition.X + ground.Size.X, 0.1f);
        Assert.Equal(1250, ground.WorldPosition.X + ground.TailX, 0.1f);
    }
}
