using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.Sorting;

/// <summary>A box on its way to another place. It takes the value along that lies on its old one.</summary>
public sealed class Bar : Component
{
    private const float LiftTime = 0.08f;
    private static readonly Vector3 OverRow = (0, 0, -0.1f);

    private readonly ArrayCell box = new() { Strip = CellStrip.None, Alpha = 0 };
    private readonly Label text = new() { Style = TextRoles.CellValue };

    public Bar() => Object.AddAll([box, text]);

    public Animation Slide(ValueLabel value, Vector3 from, Vector3 to, float speed) => done =>
    {
        (Position, box.Alpha, text.Text, value.TextAlpha) = (from + OverRow, 1, value.Text, 0);
        Together(this.MoveTo(to + OverRow, speed), box.TintTo(Palette.Look, LiftTime))
            .Then(box.TintTo(Palette.Paper, LiftTime))
            .Then(() => (box.Alpha, text.Text, value.TextAlpha) = (0, "", 1))(done);
    };
}
