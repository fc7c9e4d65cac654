namespace Merovane.App.Tests;

public sealed class WidgetTests : StageTest
{
    public WidgetTests() => World.Provide(new FontLibrary(FontFolder));

    [Fact]
    public void The_needle_turns_in_sight_and_back_unseen()
    {
        var dial = new SpeedometerWidget();
        World.Root.Add(dial);
        var arrow = dial.Children[^1];
        dial.RotateArrowBy(90, Note("turned"));
        Ticks(31);
        Assert.Equal(90, arrow.Rotation, 0.001f);
        dial.SetArrayAngleBy(-90, Note("back"));
        Ticks(8);
        Assert.Equal(0, arrow.Rotation, 0.001f);
        Assert.Equal(["turned"], Log);
        Ticks(8);
        Assert.Equal(["turned", "back"], Log);
    }

    [Fact]
    public void The_cursor_follows_the_line_and_blinks_anew_with_each()
    {
        var printer = new PrinterWidget();
        World.Root.Add(printer);
        var cursor = printer.Children[^1].Get<Shape>()!;
        printer.SetText("A");
        var x = cursor.Position.X;
        Ticks(40);
        printer.SetText("A B");
        Assert.True(cursor.Position.X > x);
        Ticks(44);
        Assert.Equal(1, cursor.Color.A);
        Ticks(2);
        Assert.Equal(0, cursor.Color.A);
    }
}
