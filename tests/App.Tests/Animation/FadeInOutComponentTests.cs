namespace Merovane.App.Tests;

public sealed class FadeInOutComponentTests : StageTest
{
    private readonly Shape box = new();
    private readonly Shape text = new();
    private readonly FadeInOutComponent part;
    private readonly FadeInOutComponent figure;

    public FadeInOutComponentTests()
    {
        part = new FadeInOutComponent { Children = [text] };
        figure = new FadeInOutComponent { Children = [box, part] };
        World.Root.Add(new SceneObject("parent") { Children = [figure] });
    }

    [Fact]
    public void Shows_out_of_nothing_and_switches_off_what_it_has_hidden()
    {
        figure.IsActive = false;
        figure.Show(Note("shown"));
        Assert.True(figure.IsActive);
        Assert.Equal(1 / 15f, box.Alpha, 5);
        Ticks(15);
        Assert.Equal((1, 1), (box.Alpha, text.Alpha));

        figure.Hide(() => Log.Add(figure.IsActive ? "still on" : "hidden"));
        Ticks(8);
        Assert.Equal(["shown", "hidden"], Log);
    }

    [Fact]
    public void A_show_takes_over_from_a_running_hide_without_a_jump()
    {
        figure.Hide(0.25f, Note("hidden"));
        Ticks(5);
        var alpha = box.Alpha;
        figure.Show(Note("shown"));
        Assert.Equal(["hidden"], Log);
        Assert.InRange(box.Alpha, alpha, alpha + 0.1f);
        Ticks(30);
        Assert.Equal(["hidden", "shown"], Log);
        Assert.True(figure.IsActive);
        Assert.Equal(1, box.Alpha);
    }

    [Fact]
    public void A_hide_takes_over_from_a_running_show()
    {
        figure.IsActive = false;
        figure.Show(Note("shown"));
        Ticks(3);
        figure.Hide(Note("hidden"));
        Assert.Equal(["shown"], Log);
        Assert.InRange(box.Alpha, 0, 0.3f);
        Ticks(8);
        Assert.Equal(["shown", "hidden"], Log);
        Assert.False(figure.IsActive);
    }

    [Fact]
    public void The_newest_wish_wins_over_what_an_older_one_still_has_before_it()
    {
        figure.Hide(() => figure.Show(Note("back again")));
        Ticks(3);
        figure.Hide(Note("hidden"));
        Ticks(15);
        Assert.Equal(["back again", "hidden"], Log);
        Assert.False(figure.IsActive);
    }

    [Fact]
    public void The_later_fade_wins_on_a_part_and_both_end()
    {
        part.Hide(Note("part hidden"));
        figure.AlphaAnimate(0.5f, 1, Note("figure shown"));
        Ticks(15);
        Assert.Equal(["part hidden", "figure shown"], Log);
        Assert.True(part.IsActive);
        Assert.Equal(1, text.Alpha);

        Log.Clear();
        figure.AlphaAnimate(1, 0.5f, Note("figure dimmed"));
        part.Hide(Note("part hidden"));
        Ticks(15);
        Assert.Equal(["part hidden", "figure dimmed"], Log);
        Assert.False(part.IsActive);
        Assert.Equal(0.5f, box.Alpha);
    }

    [Fact]
    public void A_part_whose_figure_goes_first_reports_too()
    {
        part.IsActive = false;
        figure.Hide(Note("figure hidden"));
        part.Show(1, Note("part shown"));
        Ticks(9);
        Assert.Equal(["figure hidden", "part shown"], Log);
    }

    [Fact]
    public void Whatever_is_so_already_calls_back_at_once()
    {
        figure.Show(Note("opaque"));
        figure.IsActive = false;
        figure.Hide(Note("off"));
        new FadeInOutComponent().Show(Note("empty"));
        Assert.Equal(["opaque", "off", "empty"], Log);

        figure.SetAlpha(0);
        figure.Hide(() => Log.Add(figure.IsActive ? "transparent" : ""));
        Assert.Equal("transparent", Log[^1]);
        Assert.False(figure.IsActive);
    }

    [Fact]
    public void Under_an_inactive_parent_everything_is_at_its_end_at_once()
    {
        figure.IsActive = false;
        var parent = figure.Object.Parent!;
        parent.IsActive = false;
        figure.Show(Note("shown"));
        figure.HideWithRichText(Note("left alone"));
        parent.IsActive = true;
        Assert.Equal(["shown", "left alone"], Log);
        Assert.Equal((true, 1, 1), (figure.IsActiveInHierarchy, box.Alpha, text.Alpha));

        figure.Hide(Note("hidden"));
        parent.IsActive = false;
        Ticks(1);
        Assert.Equal("hidden", Log[^1]);
        Assert.False(figure.IsActive);
    }

    [Fact]
    public void A_callback_that_shows_again_what_had_nothing_to_hide_wins()
    {
        var empty = new FadeInOutComponent();
        World.Root.Add(empty);
        empty.Hide(() => empty.Show());
        Assert.True(empty.IsActive);
    }

    [Fact]
    public void Looks_and_children_can_be_left_out()
    {
        figure.IsActive = false;
        box.Alpha = 0.3f;
        figure.Show(null, box);
        Ticks(15);
        Assert.Equal((0.3f, 1), (box.Alpha, text.Alpha));

        var aloof = new FadeInOutComponent { IsIgnoreParent = true, Components = [new Shape()] };
        figure.Object.Add(aloof);
        figure.HideWithoutIgnoredChildren(false, Note("hidden"));
        Ticks(15);
        Assert.Equal((0, 0, 1), (box.Alpha, text.Alpha, aloof.Object.Get<Shape>()!.Alpha));
        Assert.True(figure.IsActive);
        Assert.Equal(["hidden"], Log);
    }

    [Fact]
    public void An_interface_fades_as_one_picture()
    {
        var panel = new FadeInOutComponent { Children = [new Shape { Alpha = 0.5f }] };
        World.Root.Add(new Canvas { Children = [panel] });
        panel.Hide(0.25f, null);
        Ticks(4);
        Assert.Equal(2 / 3f, panel.Object.Get<CanvasGroup>()!.Alpha, 5);
        Assert.Equal(0.5f, panel.Object.Find<Shape>()!.Alpha);
    }
}
