namespace Merovane.Engine.Tests;

public sealed class ScrollViewTests : IDisposable
{
    private readonly World world = new();
    private readonly SceneObject content = new("content") { Size = (300, 1000) };
    private readonly ScrollView view = new() { Position = (100, 100), Size = (300, 400) };
    private readonly ScrollBar bar;

    public ScrollViewTests()
    {
        bar = new(view) { Position = (700, 100), Size = (8, 400), Color = Color.Black, ActiveColor = Color.Black };
        world.Root.Add(new Canvas { Children = [view, bar] });
        view.Content = content;
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void Place_and_share_are_two_ways_to_say_the_same()
    {
        Assert.Equal(1, view.NormalizedPosition);
        view.ContentY = 150;
        Assert.Equal(0.75f, view.NormalizedPosition);
        Assert.Equal(-150, content.Position.Y);
        view.NormalizedPosition = 0;
        Assert.Equal(600, view.ContentY);
        view.ContentY = 5000;
        Assert.Equal(600, view.ContentY);
    }

    [Theory]
    [InlineData(200, 1)]
    [InlineData(200, 120)]
    [InlineData(1300, 1)]
    public void A_notch_of_the_wheel_goes_a_fixed_way_however_slowly_and_from_anywhere(float x, int parts)
    {
        for (var i = 0; i < parts; i++)
        {
            world.Pointer.Wheel((x, 200), (0, -1f / parts));
            Ticks(2);
        }
        Ticks(60);
        Assert.Equal(110, view.ContentY, 0.1f);
        Assert.False(world.IsMoving);
    }

    [Fact]
    public void A_view_at_the_end_of_the_stage_goes_on_where_the_window_does()
    {
        var page = new ScrollView { Position = (0, 350), Size = (Stage.Width, 400), ReachesOut = true };
        world.Root.Add(new Canvas { Children = [page] });
        page.Content = new SceneObject { Size = (100, 1000) };
        foreach (var (x, y) in new Vector2[] { (200, 900), (-30, 500), (Stage.Width + 30, 500) })
        {
            page.ContentY = 0;
            world.Pointer.Press((x, y));
            world.Pointer.Move((x, y - 50));
            world.Pointer.Release((x, y - 50));
            Assert.InRange(page.ContentY, 40, 50);
        }
    }

    [Fact]
    public void Dragged_content_follows_the_pointer_and_glides_on_until_it_is_pressed()
    {
        world.Pointer.Press((200, 400));
        for (var y = 390; y >= 200; y -= 10)
        {
            world.Pointer.Move((200, y));
            world.Tick();
        }
        Assert.InRange(view.ContentY, 180, 200);
        world.Pointer.Release((200, 200));
        var released = view.ContentY;
        Ticks(5);
        Assert.InRange(view.ContentY, released + 20, released + 60);
        var gliding = view.ContentY;
        Ticks(1);
        Assert.True(view.ContentY > gliding);
        world.Pointer.Press((200, 200));
        var held = view.ContentY;
        Ticks(5);
        Assert.Equal(held, view.ContentY);
    }

    [Fact]
    public void A_swipe_that_is_over_before_the_next_picture_scrolls_as_far()
    {
        world.Pointer.Press((200, 400));
        world.Pointer.Move((200, 200));
        world.Pointer.Release((200, 200));
        Assert.InRange(view.ContentY, 190, 200);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void A_press_that_catches_thrown_content_is_no_click(bool isThrown, int clicks)
    {
        var count = 0;
        var button = new Button { Size = content.Size };
        button.Clicked += () => count++;
        content.Add(button);
        if (isThrown)
        {
            world.Pointer.Press((200, 400));
            for (var y = 400; y >= 250; y -= 30, world.Tick())
                world.Pointer.Move((200, y));
            world.Pointer.Release((200, 250));
        }
        else
            world.Pointer.Wheel((200, 200), (0, -3));
        Ticks(3);
        foreach (var expected in new[] { clicks, clicks + 1 })
        {
            world.Pointer.Press((200, 200));
            world.Pointer.Release((200, 200));
            Assert.Equal((expected, ButtonState.Hovered), (count, button.State));
        }
    }

    [Fact]
    public void Content_that_is_brought_to_its_top_glides_no_further()
    {
        world.Pointer.Wheel((200, 200), (0, -4));
        Ticks(5);
        view.NormalizedPosition = 1;
        Ticks(30);
        Assert.Equal(0, view.ContentY);
    }

    [Fact]
    public void A_view_that_shows_everything_leaves_the_wheel_to_others()
    {
        content.Size = (300, 200);
        Assert.False(view.OnWheel((0, -1)));
    }

    [Theory]
    [InlineData(200, 215, 210, true)]
    [InlineData(1000, 215, 205, true)]
    [InlineData(1000, 200, 210, false)]
    [InlineData(1000, 255, 200, false)]
    [InlineData(200, 200, 260, false)]
    public void An_unsteady_click_is_one_unless_it_scrolls_or_goes_far(float height, float x, float y, bool isClick)
    {
        content.Size = (300, height);
        var isClicked = false;
        var button = new Button { Size = content.Size };
        button.Clicked += () => isClicked = true;
        content.Add(button);
        world.Pointer.Press((200, 200));
        world.Pointer.Move((x, y));
        world.Pointer.Release((x, y));
        Assert.Equal(isClick, isClicked);
    }

    [Fact]
    public void Content_that_gets_shorter_stays_in_sight()
    {
        view.NormalizedPosition = 0;
        content.Size = (300, 700);
        Assert.Equal(300, view.ContentY);
        view.Content = new SceneObject { Size = (300, 2000) };
        Assert.Equal(0, view.ContentY);
    }

    [Fact]
    public void The_bar_shows_and_moves_the_view()
    {
        var thumb = bar.Children[0];
        Assert.Equal(160, thumb.Size.Y, 0.5f);
        world.Pointer.Press((704, 150));
        world.Pointer.Move((704, 270));
        Assert.Equal(120, thumb.Position.Y, 0.5f);
        Assert.Equal(0.5f, view.NormalizedPosition, 0.01f);
        world.Pointer.Release((704, 270));

        // A press beside the thumb brings its middle there.
        world.Pointer.Press((704, 410));
        Assert.Equal(230, thumb.Position.Y, 0.5f);
        world.Pointer.Release((704, 410));
        content.Size = (300, 100);
        Assert.False(thumb.IsActive);
    }

    private void Ticks(int count)
    {
        for (var i = 0; i < count; i++)
            world.Tick();
    }
}
