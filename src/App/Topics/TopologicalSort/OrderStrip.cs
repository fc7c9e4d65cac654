using SkiaSharp;

namespace Merovane.App.Topics.TopologicalSort;

/// <summary>The vertices in the order found so far, on a sheet of paper that appears with the first of them.</summary>
public sealed class OrderStrip : Figure
{
    private const float FadeTime = 0.2f;
    private const float Margin = 28;
    private const float CaptionPlace = -34;
    private const float LetterPlace = 20;
    private const float LetterWidth = 22;
    private const float Pitch = 74;

    private string letters = "";
    private float newest = 1;

    public OrderStrip() => Size = (494, 132);

    public required string Caption { get; init; }

    public Animation Add(char letter) => done =>
    {
        this.Change(static at => ref at.letters, letters + letter);
        this.Change(static at => ref at.newest, 0);
        Animations.Together(this.FadeTo(1, FadeTime), this.Go(static at => ref at.newest, 1, FadeTime))(done);
    };

    public override string Describe() => $"order {string.Join(" → ", letters.ToCharArray())} {newest:F2}";

    protected override void Draw(SKCanvas canvas)
    {
        Shadows.Lip.Draw(canvas, Bounds, 18);
        Bounds.Draw(canvas, 18, Paints.Fill(Palette.Paper));
        var caption = TextRoles.Pointer.Layout(Caption);
        caption.Draw(canvas, Bounds.X + Margin + caption.Width / 2, CaptionPlace, Palette.Label);
        for (var i = 0; i < letters.Length; i++)
        {
            var (place, color) = (Bounds.X + Margin + LetterWidth / 2 + i * Pitch, Palette.Ink.Faded(i == letters.Length - 1 ? newest : 1));
            TextRoles.Vertex.Layout($"{letters[i]}").Draw(canvas, place, LetterPlace, color);
            if (i > 0)
                TextRoles.Vertex.Layout("→").Draw(canvas, place - Pitch / 2, LetterPlace, color);
        }
    }
}
