namespace Merovane.App;

/// <summary>A dial that tells how fast an operation is: the further its needle turns against the clock, the slower.</summary>
public sealed class SpeedometerWidget : FadeInOutComponent
{
    private const float DimAlpha = 0.35f;
    private const float TurnDuration = 0.5f;
    private const float ArrowFadeDuration = 0.125f;

    // In world units, around the axis of the needle.
    private const float LabelDistance = 2.05f;

    private readonly TextScene one = Label("O(1)", 0);
    private readonly TextScene logN = Label("O(log n)", 45);
    private readonly TextScene n = Label("O(n)", 90);
    private readonly TextScene square = Label("O(n²)", 135);
    private readonly TextScene factorial = Label("O(n!)", 180);
    private readonly FadeInOutComponent arrow = new()
    {
        Children = [new Shape { Position = (0.5f, 0), Size = (96, 8), Radius = 4, Color = Palette.Ink }, new Shape { Size = (28, 28), Radius = 14, Color = Palette.Ink }],
    };

    public SpeedometerWidget() => Object.AddAll([
        new Sheet { Position = (0, 0.85f), Size = (480, 268) },
        new SpeedometerFace { Sections = [Palette.DoneStrip, Palette.Done, Palette.Look, Palette.GroupPink, Palette.Alert] },
        one, logN, n, square, factorial, arrow]);

    public void SetFactorialDim() => factorial.SetAlphaLettering(DimAlpha);
    public void SetFactorialUnDim() => factorial.SetAlphaLettering(1);
    public void SetSquareDim() => square.SetAlphaLettering(DimAlpha);
    public void SetSquareUnDim() => square.SetAlphaLettering(1);
    public void SetNDim() => n.SetAlphaLettering(DimAlpha);
    public void SetNUnDim() => n.SetAlphaLettering(1);
    public void SetLogDim() => logN.SetAlphaLettering(DimAlpha);
    public void SetLogUnDim() => logN.SetAlphaLettering(1);
    public void SetOneDim() => one.SetAlphaLettering(DimAlpha);
    public void SetOneUnDim() => one.SetAlphaLettering(1);

    public void SetNDimWithAnimation(Action? done) => n.AnimateLetteringAlpha(1, DimAlpha, 1, done);
    public void SetNUnDimWithAnimation(Action? done) => n.AnimateLetteringAlpha(DimAlpha, 1, 1, done);
    public void SetOneDimWithAnimation(Action? done) => one.AnimateLetteringAlpha(1, DimAlpha, 1, done);
    public void SetOneUnDimWithAnimation(Action? done) => one.AnimateLetteringAlpha(DimAlpha, 1, 1, done);

    public void RotateArrowBy(float angle, Action? done) => AppUtils.RotateZRoutine(arrow, angle, TurnDuration)(() => done?.Invoke());

    /// <summary>Turns the needle while it is not seen.</summary>
    public void SetArrayAngleBy(float angle, Action? done) => arrow.AlphaAnimate(1, 0, ArrowFadeDuration, () =>
    {
        arrow.Rotation += angle;
        arrow.AlphaAnimate(0, 1, ArrowFadeDuration, done);
    });

    private static TextScene Label(string text, float angle)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new TextScene { Text = text, Style = TextRoles.Pointer, Position = (cos * LabelDistance * 1.15f, sin * LabelDistance) };
    }
}
