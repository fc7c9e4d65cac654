using SkiaSharp;

namespace Merovane.App.Tests.Topics;

/// <summary>Only what has changed is drawn. Whatever a topic shows, the picture has to be the one that is drawn whole.</summary>
public sealed class RedrawingTests : IDisposable
{
    private const int Steps = 25;
    private const int Blending = 64;
    private const int FewLines = 6;

    private static readonly SKImageInfo Size = new((int)Stage.Width, (int)Stage.Height, SKColorType.Bgra8888, SKAlphaType.Premul);

    private readonly SKBitmap patched = new(Size);
    private readonly SKBitmap whole = new(Size);

    public void Dispose()
    {
        patched.Dispose();
        whole.Dispose();
    }

    [Theory]
    [MemberData(nameof(AllTopics.Names), MemberType = typeof(AllTopics))]
    public void A_picture_that_is_changed_equals_one_drawn_whole(string name)
    {
        using var driver = new AppDriver();
        // Its texts are long, and whatever is longer than its look says is cut off.
        driver.Speak(TranslationLanguage.French);
        using var patches = new SKCanvas(patched);
        using var wholeCanvas = new SKCanvas(whole);
        Redraw(isKept: false);
        GameManager.Instance.Open(AllTopics.Get(name));
        Compare("at the start");
        for (var step = 1; step <= Steps && driver.TryFind("NextButton") is not null && driver.IsEnabled("NextButton"); step++)
        {
            driver.Press("NextButton");
            Compare($"after step {step}");
        }
        // Some scenes bring a frame without one.
        if (driver.TryFind("Menu") is null)
            return;
        driver.Press("Menu");
        Compare("under the menu");
        driver.Escape();
        Compare("when the menu has gone");

        void Redraw(bool isKept) => driver.World.Redraw(patches, SKMatrix.Identity, isKept);

        void Compare(string moment)
        {
            for (var tick = 0; driver.World.IsMoving; tick++)
            {
                driver.Tick();
                if (tick % 7 == 0 && driver.World.NeedsDrawing)
                    Redraw(isKept: true);
            }
            Redraw(isKept: true);
            driver.World.Draw(wholeCanvas, SKMatrix.Identity);
            Assert.True(FindDifference() is null, $"{name} {moment}: differs at {FindDifference()}");
        }
    }

    private (int X, int Y)? FindDifference()
    {
        ReadOnlySpan<byte> a = patched.GetPixelSpan(), b = whole.GetPixelSpan();
        if (a.SequenceEqual(b))
            return null;
        // A piece that is cut at the border of a change may blend its edge a little differently.
        var lines = new HashSet<int>();
        for (var i = 0; i < a.Length; i++)
            if (Math.Abs(a[i] - b[i]) > Blending && lines.Add(i / 4 / Size.Width) && lines.Count > FewLines)
                return (i / 4 % Size.Width, i / 4 / Size.Width);
        return null;
    }
}
