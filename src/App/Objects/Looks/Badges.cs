using SkiaSharp;

namespace Merovane.App;

/// <summary>Draws the small signs of nodes and links.</summary>
internal static class Badges
{
    /// <summary>Where a badge has its middle, from that of its node: what is done lies on the lower rim, what is wrong on the upper one.</summary>
    public static Vector2 PlaceOn(this Badge badge, float radius) =>
        badge == Badge.Settled ? (0.78f * radius, 0.78f * radius) : (0.75f * radius + 2.5f, -0.75f * radius - 2.5f);

    /// <param name="scale">Grows with the badge as it comes.</param>
    public static void Draw(this Badge badge, SKCanvas canvas, Vector2 middle, float scale = 1)
    {
        if (badge == Badge.None || scale <= 0)
            return;
        canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        canvas.Scale(scale);
        canvas.DrawCircle(0, 0, badge == Badge.Settled ? 16 : 17, Paints.Fill(Palette.Paper));
        switch (badge)
        {
            case Badge.Settled:
                canvas.DrawCircle(0, 0, 13, Paints.Fill(Palette.Settled));
                Marks.DrawCheck(canvas, default, 17, Palette.Paper, 9);
                break;
            case Badge.NotAllowed:
                Marks.DrawWarning(canvas, default, 24, Palette.Wrong, 6);
                break;
            case Badge.Delete:
                canvas.DrawCircle(0, 0, 14, Paints.Fill(Palette.Ink));
                Marks.DrawCross(canvas, default, 20, Palette.Paper, 9);
                break;
            case Badge.Attention:
                canvas.DrawCircle(0, 0, 17, Paints.Fill(Palette.Ink));
                TextRoles.LetterMark.Layout("!").Draw(canvas, 0, 0, Palette.Paper);
                break;
        }
        canvas.Restore();
    }
}
