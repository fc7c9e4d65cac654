using SkiaSharp;

namespace Merovane.App;

/// <summary>
/// A value that lies on a cell or a node and can leave it. It flies on a card of its own, so that it can be read over whatever
/// it crosses. When it has faded with its cell, its ink is kept stronger.
/// </summary>
public sealed class ValueLabel : Label
{
    private const float FlyingDepth = -0.2f;
    private const float LiftTime = 0.08f;

    // Right over its own cell, and under the next one that may slide over that.
    private static readonly Vector3 Above = (0, 0, -0.005f);
    private static readonly Box Card = new(-52, -35, 104, 70);

    private float lift;

    public ValueLabel()
    {
        Style = TextRoles.CellValue;
        Color = Palette.Ink;
    }

    /// <summary>The colour of the card.</summary>
    public Color CardColor { get; init; } = Palette.Look;

    protected override Box Reach => Card.Grown(8);

    public override void Draw(SKCanvas canvas, float alpha)
    {
        if (lift > 0 && TextAlpha > 0)
        {
            var share = alpha * lift * TextAlpha;
            canvas.SaveLayer(Reach.ToSkia(), Paints.Layer(share));
            Shadows.Lip.Draw(canvas, Card, Card.Height / 2);
            Card.Draw(canvas, Card.Height / 2, Paints.Fill(CardColor));
            canvas.Restore();
        }
        var faded = (1 - alpha) * (1 - alpha);
        base.Draw(canvas, 1 - faded * faded);
    }

    /// <summary>Makes a hole where the value was, or fills it again.</summary>
    public Animation FadeText(float alpha, float seconds = 0.08f) => done => TextOpacity.Fade(alpha, seconds, done);

    /// <summary>Flies over everything to another place.</summary>
    /// <param name="staysLifted">It does not lie down there, but waits.</param>
    public Animation FlyTo(Vector3 place, float speed, bool staysLifted = false) => done =>
    {
        Position = Position.WithZ(FlyingDepth);
        Lift(1);
        this.MoveTo(place.WithZ(FlyingDepth), speed)(() =>
        {
            if (!staysLifted)
            {
                Position = place + Above;
                Lift(0);
            }
            done();
        });
    };

    private void Lift(float to) => this.Go(static at => ref at.lift, to, LiftTime).Play();
}
