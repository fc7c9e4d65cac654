namespace Merovane.App.Topics.HeapSort;

/// <summary>The box beside the tree in which a value waits while larger ones move up.</summary>
public sealed class HeapSortTemporaryVariable : Component
{
    private readonly ArrayCell box = new() { Size = (96, 72), Index = "temp", Alpha = 0 };
    private readonly ValueLabel value = new() { Scale = Vector3.One * HeapSortArray.SmallScale, CardColor = Palette.Paper, Alpha = 0 };

    public HeapSortTemporaryVariable() => Object.AddAll([box, value]);

    /// <summary>A copy of the value flies into the box.</summary>
    public Animation Take(ValueLabel source) => done =>
    {
        (value.Text, value.WorldPosition, value.Alpha) = (source.Text, source.WorldPosition, 1);
        Animations.Together(Fade(1), value.FlyTo(Vector3.Zero, 1))(done);
    };

    /// <summary>The copy flies back to the value or to the hole that waits for it.</summary>
    public Animation GiveBack(ValueLabel target) => done =>
        Animations.Together(Fade(0), value.FlyTo(target.WorldPosition - WorldPosition, 1)).Then(() => value.Alpha = 0)(done);

    private Animation Fade(float alpha) => box.FadeTo(alpha, 0.33f);
}
