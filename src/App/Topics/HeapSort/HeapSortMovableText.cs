namespace Merovane.App.Topics.HeapSort;

/// <summary>A value on a cell or a node. It flies on a piece of paper, so that it can be read over whatever it crosses.</summary>
public sealed class HeapSortMovableText : Component
{
    /// <summary>The size on the nodes and in the column, compared with that in the row.</summary>
    public const float SmallScale = 0.62f;

    private const float FlyingDepth = -0.2f;

    // Right over its own cell or node, and under the next one that may slide over that.
    private static readonly Vector3 Lift = (0, 0, -0.005f);

    private readonly Shape ground = new() { Size = (66, 44), Radius = 22, Shadow = Shadows.Lip, Alpha = 0 };
    private readonly ValueLabel label = new() { Alpha = 0 };

    public HeapSortMovableText(Vector3 place, float scale)
    {
        Position = place + Lift;
        Tweens.SetUniformScale(label, scale);
        Object.AddAll([ground, label]);
    }

    public string Text { get => label.Text; set => Name = label.Text = value; }

    public Animation Fade(float alpha, float speed) => Tweens.FadeTo(label, alpha, speed);

    public Animation Show(float alpha) => Animations.AtOnce(() => label.Alpha = alpha);

    /// <summary>Makes a hole where the value was, or fills it again.</summary>
    public Animation FadeText(float alpha, float speed) => done => Tweens.FadeTextMeshAtSpeed(label, label.TextAlpha, alpha, speed, done);

    public Animation ShowText(float alpha) => Animations.AtOnce(() => label.TextAlpha = alpha);

    /// <summary>Moves and grows or shrinks together with what the value lies on.</summary>
    public Animation MoveTo(Vector3 place, float scale) => Animations.Together(
        AppUtils.MoveToRoutine(Object, place + Lift, 2),
        done => Tweens.StartScaleTo(label, Vector3.One * scale, 20, done));

    /// <summary>Flies over everything to where another value is, or was.</summary>
    public Animation FlyTo(Vector3 place, float speed) => done =>
    {
        WorldPosition = WorldPosition.WithZ(FlyingDepth);
        FadeGround(label.TextAlpha);
        AppUtils.MoveTo(Object, place.WithZ(FlyingDepth), speed, () =>
        {
            WorldPosition = place;
            FadeGround(0);
            done();
        });
    };

    /// <summary>Lies somewhere else at once; only a hole does so.</summary>
    public Animation JumpTo(Vector3 place) => Animations.AtOnce(() => WorldPosition = place);

    private void FadeGround(float alpha) => Tweens.FadeRendererAtSpeed(ground, ground.Alpha, alpha, 4);
}
