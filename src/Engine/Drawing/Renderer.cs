using SkiaSharp;

namespace Merovane.Engine;

/// <summary>
/// Something drawn: a look on an object of a scene or a canvas. It draws in stage units, y down,
/// around its object's own origin, so the numbers of the design serve as they stand.
/// </summary>
public abstract class Renderer : Component
{
    private Color color = Color.White;
    private bool hasFailed;

    protected Renderer() => Opacity = new Opacity(this);

    /// <summary>The transparency of the whole look, beside that of its colour.</summary>
    public Opacity Opacity { get; }

    public float Alpha { get => Opacity.Value; set => Opacity.Value = value; }

    public Color Color
    {
        get => color;
        set => this.Change(static at => ref at.color, value);
    }

    /// <summary>The room that the look takes among others, in stage units around the object's origin.</summary>
    public virtual Box Bounds => Object.LocalBox;

    /// <summary>The same room on the stage, however the object is placed, scaled and turned.</summary>
    public Box StageBounds => Bounds.Transformed(Object.StageMatrix);

    /// <summary>The room of everything drawn, around the same origin: also lips, tails and badges, which stand out of the bounds.</summary>
    protected internal virtual Box Reach => Bounds.Grown(16);

    /// <summary>Another number whenever other objects, on which the look depends, let it look different: the ends of a line for example.</summary>
    protected internal virtual int Surroundings => 0;

    internal DrawnLook Drawn { get; set; }

    /// <summary>Whether anything is seen of it where its object is seen.</summary>
    internal bool IsSeen => Alpha > 0 && !hasFailed;

    /// <summary>How far before its object it is drawn, on a scene with others that are as deep.</summary>
    protected internal virtual float Forward => 0;

    /// <summary>Draws the look; <paramref name="alpha"/> holds its own transparency and that of all groups around it.</summary>
    public abstract void Draw(SKCanvas canvas, float alpha);

    /// <summary>What somebody would notice of this look, for comparing pictures in words.</summary>
    public virtual string Describe() => $"{Color}";

    /// <summary>It could not be drawn, because its picture is missing for example. It is left out until it changes or is shown anew.</summary>
    internal void Fail(Exception failure)
    {
        hasFailed = true;
        World.Current.Report(failure);
    }

    /// <summary>Asked for while it is drawn, if it depends on the time and will be another one after so many ticks: a cursor, a pulse.</summary>
    protected void DrawAgainIn(int ticks)
    {
        // No picture after this one shows it as it is now.
        Drawn = Drawn with { Version = -1 };
        World.Current.DrawAgainIn(ticks);
    }

    /// <summary>A look that could not be drawn gets another chance: a folder on the network may have been out of reach for a moment.</summary>
    protected override void OnEnable() => hasFailed = false;

    protected override void OnChanged()
    {
        hasFailed = false;
        base.OnChanged();
    }
}
