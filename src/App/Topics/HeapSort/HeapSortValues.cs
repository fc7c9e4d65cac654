namespace Merovane.App.Topics.HeapSort;

/// <summary>
/// The values on the cells or on the nodes. The places stay and the values trade them: an index always means the value
/// that lies there now. A hole is a value that is not seen, and moves like any other.
/// </summary>
public sealed class HeapSortValues : Component
{
    private const float OldValueSpeed = 4;

    private readonly HeapSortMovableText[] values;

    public HeapSortValues(IEnumerable<Vector3> places, float scale)
    {
        values = [.. places.Select(place => new HeapSortMovableText(place, scale))];
        Object.AddAll(values.Select(value => value.Object));
    }

    /// <summary>Animates the value that lies at an index when the animation begins.</summary>
    public Animation At(int index, Func<HeapSortMovableText, Animation> animate) => done => animate(values[index])(done);

    public void Set(IReadOnlyList<int> numbers)
    {
        for (var i = 0; i < values.Length; i++)
            values[i].Text = AppUtils.NumberText(numbers[i]);
    }

    public float GetDistance(int a, int b) => Vector3.Distance(values[a].WorldPosition, values[b].WorldPosition);

    public Animation Swap(int a, int b, float speed) => Fly(a, b, speed, (other, place) => other.FlyTo(place, speed));

    /// <summary>A value flies to its parent's place, while the old one there fades and leaves a hole below.</summary>
    public Animation MoveUp(int child, int parent, float speed) =>
        Fly(child, parent, speed, static (old, place) => old.FadeText(0, OldValueSpeed).Then(old.JumpTo(place)));

    /// <summary>The value flies back into the hole, while the parent's own one appears again, if it was still there.</summary>
    public Animation MoveDown(int parent, int child, bool wasFilled, float speed) =>
        Fly(parent, child, speed, (old, place) => old.JumpTo(place).Then(old.FadeText(wasFilled ? 1 : 0, OldValueSpeed)));

    /// <summary>One value flies to where another one lies, which gets to the first one's place in a way of its own.</summary>
    private Animation Fly(int from, int to, float speed, Func<HeapSortMovableText, Vector3, Animation> moveOther) => done =>
    {
        var (value, other) = (values[from], values[to]);
        Animations.Together(value.FlyTo(other.WorldPosition, speed), moveOther(other, value.WorldPosition))
            .Then(() => (values[from], values[to]) = (other, value))(done);
    };
}
