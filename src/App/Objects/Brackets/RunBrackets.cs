namespace Merovane.App;

/// <summary>A bracket along a run of cells, placed by the middle and the length of the run in world units. It can stretch from one run to another.</summary>
public abstract class RunBrackets : FadeInOutComponent
{
    private const float Duration = 0.25f;

    private readonly Bracket bracket;

    protected RunBrackets(BracketSide side) => bracket = Object.Attach(new Bracket { Side = side });

    public string Text { get => bracket.Text; set => bracket.Text = value; }

    public float GetWidth() => Size.X / Stage.UnitsPerWorldUnit;

    /// <summary>Where the middle of the run lies on its line.</summary>
    protected abstract float Middle { get; set; }

    public void Show(float middle, float width, Action? done)
    {
        ShowWithRichText(done);
        PlaceAt(middle, width);
    }

    /// <summary>Slides and stretches to another run; it must be shown already.</summary>
    public void Expand(float middle, float width, Action? done)
    {
        var (startMiddle, startWidth) = (Middle, GetWidth());
        Tweens.CountFloatOverDuration(Object, 0, 1, Duration,
            share => PlaceAt(startMiddle + (middle - startMiddle) * share, startWidth + (width - startWidth) * share), done);
    }

    /// <summary>Stretches a bracket that is shown and shows one that is not.</summary>
    public Animation Embrace(float middle, float width) => done =>
    {
        if (IsActive)
            Expand(middle, width, done);
        else
            Show(middle, width, done);
    };

    private void PlaceAt(float middle, float width)
    {
        Middle = middle;
        Size = (width * Stage.UnitsPerWorldUnit, 0);
    }
}
