using SkiaSharp;

namespace Merovane.App.Tests;

public sealed class WidgetTests : StageTest
{
    public WidgetTests() => World.Provide(new FontLibrary(FontFolder));

    [Fact]
    public void A_blinking_cursor_keeps_nobody_waiting_and_draws_only_when_it_changes()
    {
        var printer = Add(new PrinterWidget { Text = "A" });
        var pictures = 0;
        for (var tick = 0; tick < 181; tick++)
        {
            if (World.NeedsDrawing)
            {
                pictures++;
                Draw();
            }
            World.Tick();
        }
        Assert.Equal(5, pictures);
        Assert.False(World.IsMoving);
        Assert.True(World.IsRestless);

        printer.IsActive = false;
        Draw();
        Assert.False(World.IsRestless);
    }

    private void Draw()
    {
        using var picture = new SKBitmap(1, 1);
        using var canvas = new SKCanvas(picture);
        World.Draw(canvas, SKMatrix.CreateScale(1 / Stage.Width, 1 / Stage.Height));
    }
}
