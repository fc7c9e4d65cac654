using SkiaSharp;

namespace Merovane.Engine.Tests;

public sealed class TextLayoutTests
{
    private const string Sentence = "The quick brown fox jumps over the lazy dog";
    private static readonly TextStyle Style = new("OpenSans-Regular SDF", 30);
    private readonly FontLibrary fonts = TextPicture.Fonts();

    [Fact]
    public void The_measured_box_holds_the_ink_at_every_anchor()
    {
        foreach (var align in Enum.GetValues<HorizontalAlign>())
            foreach (var vertical in Enum.GetValues<VerticalAlign>())
            {
                var layout = fonts.Layout("Ågjp\n<size=150%>Ég</size> HH", Style with { Align = align, VerticalAlign = vertical });
                var ink = new TextPicture(layout).Ink;
                var (left, top) = (300 + layout.Corner.X, 150 + layout.Corner.Y);

                Assert.InRange(ink.Left, left - 1, left + 4);
                Assert.InRange(ink.Right, left + layout.Width - 4, left + layout.Width + 1);
                Assert.InRange(ink.Top, top, top + 10);
                Assert.InRange(ink.Bottom, top + layout.Height - 10, top + layout.Height);
            }
    }

    [Fact]
    public void Capital_letters_stand_centred_and_lines_at_the_given_distance()
    {
        var label = new TextPicture(fonts.Layout("H", Style with { Align = HorizontalAlign.Center, VerticalAlign = VerticalAlign.CapHeight }));
        var lines = fonts.Layout("a\nb", Style with { LineHeight = 46 });

        Assert.InRange(label.Centre.X, 299.5f, 300.5f);
        Assert.InRange(label.Centre.Y, 149.5f, 150.5f);
        Assert.Equal(46, lines.Lines[1].Baseline - lines.Lines[0].Baseline, 3);
        Assert.Equal(92, lines.Height, 3);
    }

    [Fact]
    public void Text_glides_with_what_it_is_written_on()
    {
        var layout = fonts.Layout("l", Style);

        var before = new TextPicture(layout).Centre;
        var after = new TextPicture(layout, 300.25f, 150.5f).Centre;

        Assert.Equal(0.25f, after.X - before.X, 0.12f);
        Assert.Equal(0.5f, after.Y - before.Y, 0.12f);
    }

    [Fact]
    public void What_does_not_fit_ends_in_an_ellipsis()
    {
        var room = fonts.Layout("quick brown fox…", Style).Width;

        Assert.Equal(fonts.Layout("The quick\nbrown fox…", Style).Lines, fonts.Layout("The quick\nbrown fox jumps over", Style with { MaxLines = 2 }, room * 0.67f).Lines);
        Assert.Equal(2, fonts.Layout(Sentence, Style, room, maxHeight: 2.5f * 41).LineCount);
        Assert.Equal(1, fonts.Layout(Sentence, Style, room, maxHeight: 1).LineCount);
    }

    /// <summary>The text gets the room of so many letters, and no more lines than it needs there.</summary>
    [Theory]
    [InlineData(38, "The quick brown fox jumps over the lazy dog", "The quick brown fox\njumps over the lazy dog")]
    [InlineData(40, "The row is in order as well. The whole array is sorted.", "The row is in order as well.\nThe whole array is sorted.")]
    [InlineData(44, "No other value is smaller than this one, so it goes to the front. The end.", "No other value is smaller than this one,\nso it goes to the front. The end.")]
    [InlineData(44, "Yes. So this one has to sink and its only child has to rise.", "Yes. So this one has to sink\nand its only child has to rise.")]
    [InlineData(40, "One pass is left. It ends at index 17 and needs no more comparing at all", "One pass is left. It ends at index 17\nand needs no more comparing at all")]
    [InlineData(14, "unbelievably dog", "unbelievably\ndog")]
    [InlineData(40, "dog", "dog")]
    public void A_message_breaks_where_a_reader_pauses(int letters, string text, string lines)
    {
        const float Letter = 15;

        Assert.Equal(fonts.Layout(lines, Style).Lines, fonts.Layout(text, Style with { BreaksWell = true }, letters * Letter).Lines);
    }

    [Fact]
    public void Text_takes_the_largest_size_that_fits()
    {
        var shrinking = Style with { MinSize = 12 };

        var fitted = fonts.Layout(Sentence, shrinking, 200, 100);
        var larger = fonts.Layout(Sentence, Style with { Size = fitted.Size + 0.5f }, 200);

        Assert.InRange(fitted.Size, 13, 29);
        Assert.True(fitted is { Width: <= 200, Height: <= 100 } && larger.Height > 100);
        Assert.Equal(30, fonts.Layout("The", shrinking, 200, 100).Size);
        Assert.Equal(12, fonts.Layout(Sentence, shrinking, 60, 20).Size);
        Assert.Equal(fonts.Layout("Incomprehensible", Style).Width * fonts.Layout("Incomprehensible", shrinking, 150).Size / 30,
            fonts.Layout("Incomprehensible", shrinking, 150).Width, 2);
    }

    [Fact]
    public void Drawing_and_asking_again_make_no_garbage()
    {
        using var bitmap = new SKBitmap(100, 100);
        using var canvas = new SKCanvas(bitmap);
        Draw();

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            Draw();

        // The runtime itself takes a few hundred bytes once in a while.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);

        void Draw() => fonts.Layout("<mark=#FF0000>a</mark> <color=#00FF00>b</color>", Style).Draw(canvas, 0, 0, Color.Black, 0.5f);
    }
}
