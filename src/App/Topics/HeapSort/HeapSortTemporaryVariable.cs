namespace Merovane.App.Topics.HeapSort;

/// <summary>The box beside the tree in which a value waits while larger ones move up.</summary>
public sealed class HeapSortTemporaryVariable : Component
{
    private readonly ArrayCell box = new() { Size = (96, 72), Index = "temp", Alpha = 0 };
    private readonly HeapSortMovableText value = new(Vector3.Zero, HeapSortMovableText.SmallScale);

    public HeapSortTemporaryVariable() => Object.AddAll([box, value]);

    /// <summary>A copy of the value flies into the box.</summary>
    public Animation Take(HeapSortMovableText source) => done =>
    {
        value.Text = source.Text;
        value.WorldPosition = source.WorldPosition;
        Animations.Together(Fade(1), value.Show(1), value.FlyTo(WorldPosition.WithZ(0), 1))(done);
    };

    /// <summary>The copy flies back to the value or to the hole that waits for it.</summary>
    public Animation GiveBack(HeapSortMovableText target) => Animations.Together(Fade(0), value.FlyTo(target.WorldPosition, 1));

    public Animation Clear() => value.Show(0);

    private Animation Fade(float alpha) => Tweens.FadeTo(box, alpha, 1);
}
