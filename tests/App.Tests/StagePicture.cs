using SkiaSharp;

namespace Merovane.App.Tests;

/// <summary>Compares the stage with a picture that somebody has looked at and found good.</summary>
internal static class StagePicture
{
    private const int SeenDifference = 24;

    // Each system draws the edges of letters in its own way. Only where the approved pictures were made every pixel is compared, elsewhere blocks of so many.
    private static readonly int Grain = OperatingSystem.IsLinux() ? 1 : 8;

    public static void Check(World world, string name)
    {
        using var now = Draw(world);
        var folder = Directory.CreateDirectory(Path.Combine(AppContext.BaseDirectory, "Pictures")).FullName;
        var approved = Path.Combine(folder, name + ".png");
        if (File.Exists(approved) && Differences(SKBitmap.Decode(approved), now) < 40 / Grain)
            return;
        var result = Path.Combine(folder, name + ".now.png");
        using (var file = File.Create(result))
            now.Encode(file, SKEncodedImageFormat.Png, 100);
        Assert.Fail($"The stage looks different now. Look at {result}; if it is good, such a picture made on Linux takes the place of tests/App.Tests/Pictures/{name}.png");
    }

    public static SKBitmap Draw(World world, float scale = 1)
    {
        var bitmap = new SKBitmap((int)(Stage.Width * scale), (int)(Stage.Height * scale));
        using var canvas = new SKCanvas(bitmap);
        world.Draw(canvas, SKMatrix.CreateScale(scale, scale));
        return bitmap;
    }

    private static int Differences(SKBitmap before, SKBitmap now)
    {
        using (before)
            return Coarsen(before).Zip(Coarsen(now)).Count(static pair => Distance(pair.First, pair.Second) > SeenDifference);
    }

    private static SKColor[] Coarsen(SKBitmap picture)
    {
        if (Grain == 1)
            return picture.Pixels;
        using var coarse = picture.Resize(new SKImageInfo(picture.Width / Grain, picture.Height / Grain), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return coarse.Pixels;
    }

    private static int Distance(SKColor a, SKColor b) =>
        Math.Max(Math.Abs(a.Red - b.Red), Math.Max(Math.Abs(a.Green - b.Green), Math.Abs(a.Blue - b.Blue)));
}
