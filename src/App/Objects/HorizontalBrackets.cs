namespace Merovane.App;

/// <summary>A bracket under a run of cells, placed by the middle and the width of the run in world units. It can stretch from one run to another.</summary>
public sealed class HorizontalBrackets : FadeInOutComponent
{
    private const float Duration = 0.25f;

    private readonly Bracket bracket = new();

    public HorizontalBrackets() => Object.Attach(bracket);

    public string Text { get => bracket.Text; set => bracket.Text = value; }

    public float GetX() => WorldPosition.X;

    public float GetWidth() => Size.X / Stage.UnitsPerWorldUnit;

    public void Show(float centerX, float width, Action? done)
    {
        ShowWithRichText(done);
        PlaceAt(centerX, width);
    }

    /// <summary>Slides and stretches to another run; it must be shown already.</summary>
    public void Expand(float centerX, float width, Action? done)
    {
        var (startX, startWidth) = (GetX(), GetWidth());
        Tweens.CountFloatOverDuration(Object, 0, 1, Duration,
            share => PlaceAt(startX + (centerX - startX) * share, startWidth + (width - startWidth) * share), done);
    }

    private void PlaceAt(float centerX, float width)
    {
        WorldPosition = WorldPosition.WithX(centerX);
        Size = (width * Stage.UnitsPerWorldUnit, 0);
    }
}
