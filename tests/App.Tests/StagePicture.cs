using SkiaSharp;

namespace Merovane.App.Tests;

/// <summary>Compares the stage with a picture that somebody has looked at and found good.</summary>
internal static class StagePicture
{
    private const int SeenDifference = 24;

    public static void Check(World world, string name)
    {
        using var now = Draw(world);
        var folder = Directory.CreateDirectory(Path.Combine(AppContext.BaseDirectory, "Pictures")).FullName;
        var approved = Path.Combine(folder, name + ".png");
        if (File.Exists(approved) && Differences(SKBitmap.Decode(approved), now) < 40)
            return;
        var result = Path.Combine(folder, name + ".now.png");
        using (var file = File.Create(result))
            now.Encode(file, SKEncodedImageFormat.Png, 100);
        Assert.Fail($"The stage looks different now. Look at {result}; if it is good, it takes the place of tests/App.Tests/Pictures/{name}.png");
    }

    public static SKBitmap Draw(World world)
    {
        var bitmap = new SKBitmap((int)Stage.Width, (int)Stage.Height);
        using var canvas = new SKCanvas(bitmap);
        world.Draw(canvas, SKMatrix.Identity);
        return bitmap;
    }

    private static int Differences(SKBitmap before, SKBitmap now)
    {
        using (before)
            return before.Pixels.Zip(now.Pixels).Count(static pair => Distance(pair.First, pair.Second) > SeenDifference);
    }

    private static int Distance(SKColor a, SKColor b) =>
        Math.Max(Math.Abs(a.Red - b.Red), Math.Max(Math.Abs(a.Green - b.Green), Math.Abs(a.Blue - b.Blue)));
}
