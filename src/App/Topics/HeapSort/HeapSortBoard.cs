using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.HeapSort;

/// <summary>The array and the tree, which are the same thing: whatever happens to a value happens in both.</summary>
public sealed class HeapSortBoard : Component
{
    private const float FlightSpeed = 0.5f;

    public HeapSortBoard()
    {
        Object.AddAll([Array, Tree, TemporaryVariable]);
        SetColors(HeapSortColorHolder.GetSiblingColor);
    }

    public HeapSortArray Array { get; } = new();

    public HeapSortTree Tree { get; } = new();

    public HeapSortTemporaryVariable TemporaryVariable { get; } = new() { Position = Stage.ToWorld((1050, 510)).WithZ(0.1f) };

    public void SetValues(IReadOnlyList<int> numbers)
    {
        Array.Values.Set(numbers);
        Tree.Values.Set(numbers);
    }

    /// <summary>The row becomes a column, and the tree appears beside it.</summary>
    public Animation ShowTree() => Array.MoveToColumn().Then(Tree.Show());

    /// <summary>Up to now values that stand under the same parent had the same colour.</summary>
    public Animation ShowUniformColor() => AtOnce(() => SetColors(static _ => Palette.Paper));

    /// <summary>Two values trade places, at the same time in the tree and in the array, which recedes behind them.</summary>
    public Animation Swap(int a, int b) => Fly(a, b, [a, b], (values, speed) => values.Swap(a, b, speed));

    /// <summary>A value takes its parent's place and leaves a hole.</summary>
    public Animation MoveUp(int child, int parent) => Fly(child, parent, [child], (values, speed) => values.Fly(child, parent, speed));

    /// <summary>A copy of a value flies into the temporary variable.</summary>
    public Animation Take(int index) => Tree.Values.At(index, TemporaryVariable.Take);

    public Animation PutBack(int index) => InTurn(
        Tree.Values.At(index, TemporaryVariable.GiveBack),
        AtOnce(() => Tree.Values[index].TextAlpha = 1),
        Array.Values.At(index, static value => value.FadeText(1, 0.11f)));

    /// <summary>Values fly between two places, so fast that they arrive in the array when they do in the tree.</summary>
    private Animation Fly(int a, int b, int[] flying, Func<ValueSet, float, Animation> fly) => done =>
    {
        var speedInArray = FlightSpeed * Vector3.Distance(Array.PlaceOf(a), Array.PlaceOf(b)) / Vector3.Distance(HeapSortTree.PlaceOf(a), HeapSortTree.PlaceOf(b));
        Array.DimBehind(flying);
        Together(fly(Tree.Values, FlightSpeed), fly(Array.Values, speedInArray)).Then(Array.UnDim)(done);
    };

    private void SetColors(Func<int, Color> colorOf)
    {
        Array.SetColors(colorOf);
        Tree.SetColors(colorOf);
    }
}
