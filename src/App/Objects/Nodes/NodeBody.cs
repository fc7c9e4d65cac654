using SkiaSharp;

namespace Merovane.App;

/// <summary>Draws the ground of a node, also on its way from one look to another.</summary>
internal readonly record struct NodeBody(Box Box, float Corner, float RimWidth)
{
    private const float DarkRingWidth = 4;
    private const float PaperRingWidth = 2.5f;
    private const float ChosenWidth = 6.5f;
    private const float ChosenOutline = 2.5f;

    public void Draw(SKCanvas canvas, NodeLook before, NodeLook look, float turned)
    {
        var chosen = Share(look.IsChosen, before.IsChosen, turned);
        var dark = Share(look.HasDarkRing, before.HasDarkRing, turned);
        var paper = Share(look.Ring == NodeRing.Paper, before.Ring == NodeRing.Paper, turned);
        var color = Color.Lerp(before.Color, look.Color, turned);

        if (chosen < 1)
            Shadows.Lip.Draw(canvas, Box, Corner);
        if (chosen > 0)
        {
            Fill(canvas, -(ChosenWidth + ChosenOutline) * chosen, Palette.Ink);
            Fill(canvas, -ChosenWidth * chosen, Palette.Look);
        }
        Fill(canvas, 0, Palette.Paper);
        if (dark > 0)
            Fill(canvas, RimWidth, (look.HasDarkRing ? look : before).Ring == NodeRing.Way ? Palette.Way : Palette.Ink);
        Fill(canvas, RimWidth + DarkRingWidth * dark, color);
        if (paper > 0)
            Outline(canvas, RimWidth + 5, PaperRingWidth, Palette.Paper.Faded(0.9f * paper));
    }

    public void Fill(SKCanvas canvas, float inset, Color color) =>
        Box.Grown(-inset).Draw(canvas, Corner - inset, Paints.Fill(color));

    /// <summary>A line around the node whose middle lies this far inside its edge.</summary>
    public void Outline(SKCanvas canvas, float inset, float width, Color color) =>
        Box.Grown(-inset).Draw(canvas, Corner - inset, Paints.Stroke(color, 1, width));

    private static float Share(bool has, bool had, float turned) => (has ? turned : 0) + (had ? 1 - turned : 0);
}
