namespace Merovane.Engine.Tests;

public sealed class LineupTests : IDisposable
{
    private readonly World world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(HorizontalAlign.Left, VerticalAlign.Top, 10, 60, 20)]
    [InlineData(HorizontalAlign.Center, VerticalAlign.Middle, 60, 110, 30)]
    [InlineData(HorizontalAlign.Right, VerticalAlign.Bottom, 110, 160, 40)]
    public void A_row_stands_in_its_box_as_it_is_aligned(HorizontalAlign align, VerticalAlign vertical, float first, float second, float top)
    {
        var (a, b) = (Box(40, 20), Box(30, 40));
        Show(new Row { Size = (200, 80), Padding = new(10, 20, 10, 0), Spacing = 10, Align = align, VerticalAlign = vertical, Children = [a, b] });
        Assert.Equal((first, second, top), (a.Position.X, b.Position.X, b.Position.Y));
    }

    [Fact]
    public void A_column_grows_with_its_children_and_everything_around_it_moves()
    {
        var (hidden, last) = (Box(10, 30), Box(10, 10));
        hidden.IsActive = false;
        var column = new Column { FitsWidth = true, FitsHeight = true, Padding = new(5, 5, 5, 5), Spacing = 2, Children = [Box(50, 20), hidden] };
        Show(new Row { Size = (500, 100), Children = [column, last] });
        Assert.Equal(new Vector2(60, 30), column.Size);
        Assert.Equal(60, last.Position.X);

        hidden.IsActive = true;
        Assert.Equal(new Vector2(60, 62), column.Size);
        hidden.Size = (100, 30);
        Assert.Equal(110, last.Position.X);
        hidden.Destroy();
        Assert.Equal(60, last.Position.X);
    }

    [Fact]
    public void A_label_takes_the_room_of_its_text()
    {
        world.Provide(TextPicture.Fonts());
        var (label, next) = (new Label { Text = "short", Style = new("OpenSans-Regular SDF", 20) }, Box(10, 10));
        Show(new Row { Size = (500, 100), Children = [label, next] });
        var before = next.Position.X;
        Assert.Equal(label.Layout.Width, before, 0.01f);
        label.Text = "a longer text";
        Assert.Equal(label.Layout.Width, next.Position.X, 0.01f);
        Assert.True(next.Position.X > before);
    }

    private static SceneObject Box(float width, float height) => new() { Size = (width, height) };

    private void Show(SceneObject shown) => world.Root.Add(new Canvas { Children = [shown] });
}
