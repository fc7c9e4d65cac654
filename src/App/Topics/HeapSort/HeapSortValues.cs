namespace Merovane.App.Topics.HeapSort;

/// <summary>
/// The values on the cells or on the nodes. The places stay and the values trade them: an index always means the value
/// that lies there now. A hole is a value that is not seen, and moves like any other.
/// </summary>
public sealed class HeapSortValues : Component
{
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

    public Animation Swap(int a, int b, float speed) => done =>
    {
        var (valueA, valueB) = (values[a], values[b]);
        Animations.Together(valueA.FlyTo(valueB.WorldPosition, speed), valueB.FlyTo(valueA.WorldPosition, speed))
            .Then(() => (values[a], values[b]) = (valueB, valueA))(done);
    };
}
