namespace Merovane.App;

/// <summary>A dial that tells how fast an operation is: the further its needle turns against the clock, the slower. At first it says O(1).</summary>
public sealed class SpeedometerWidget : Component
{
    private const float DimAlpha = 0.35f;
    private const float TurnTime = 0.5f;

    // In world units, around the axis of the needle.
    private const float LabelDistance = 2.05f;

    private static readonly string[] Costs = ["O(1)", "O(log n)", "O(n)", "O(n²)", "O(n!)"];

    private readonly Label[] labels = [.. Costs.Select(CreateLabel)];
    // Its axis, with the hand on it.
    private readonly Shape needle = new()
    {
        Name = "Needle", Size = (28, 28), Radius = 14, Color = Palette.Ink,
        Children = [new Shape { Position = (0.5f, 0), Size = (96, 8), Radius = 4, Color = Palette.Ink }],
    };

    public SpeedometerWidget() => Object.AddAll([
        new Sheet { Position = (0, 0.85f), Size = (480, 268) },
        new SpeedometerFace { Sections = [Palette.DoneStrip, Palette.Done, Palette.Look, Palette.GroupPink, Palette.Alert] },
        .. labels, needle]);

    /// <summary>The needle turns to one of the costs, which stands out then.</summary>
    public Animation PointAt(string cost) => done =>
    {
        var index = Array.IndexOf(Costs, cost);
        Animations.Together(
            needle.TurnTo(index * SpeedometerFace.Step, TurnTime),
            Animations.Together(labels.Select((label, i) => label.FadeTo(i == index ? 1 : DimAlpha))))(done);
    };

    private static Label CreateLabel(string cost, int index)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(index * SpeedometerFace.Step));
        return new Label
        {
            Text = cost, Style = TextRoles.Pointer, Color = Palette.Label, Alpha = index == 0 ? 1 : DimAlpha,
            Position = (cos * LabelDistance * 1.15f, sin * LabelDistance),
        };
    }
}
