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

    public Animation HideTree() => Together(Tree.Hide(), Array.MoveToRow());

    /// <summary>Values that stand under the same parent have the same colour.</summary>
    public Animation ShowSiblingColors() => AtOnce(() => SetColors(HeapSortColorHolder.GetSiblingColor));

    public Animation ShowUniformColor() => AtOnce(() => SetColors(static _ => Palette.Paper));

    /// <summary>Two values trade places, at the same time in the tree and in the array, which recedes behind them.</summary>
    public Animation Swap(int a, int b) => Fly(a, b, [a, b], (values, speed) => values.Swap(a, b, speed));

    /// <summary>A value takes its parent's place and leaves a hole.</summary>
    public Animation MoveUp(int child, int parent) => Fly(child, parent, [child], (values, speed) => values.MoveUp(child, parent, speed));

    /// <param name="wasFilled">Whether the parent had a value of its own before, and no hole.</param>
    public Animation MoveDown(int parent, int child, bool wasFilled) =>
        Fly(parent, child, [parent], (values, speed) => values.MoveDown(parent, child, wasFilled, speed));

    /// <summary>Leaves a hole where a value was.</summary>
    public Animation Empty(int index) => Together(
        Tree.Values.At(index, static value => value.ShowText(0)), Array.Values.At(index, static value => value.FadeText(0, 1)));

    /// <summary>A copy of a value flies into the temporary variable.</summary>
    public Animation Take(int index) => Tree.Values.At(index, TemporaryVariable.Take);

    public Animation PutBack(int index) => InTurn(
        Tree.Values.At(index, TemporaryVariable.GiveBack),
        Tree.Values.At(index, static value => value.ShowText(1)),
        TemporaryVariable.Clear(),
        Array.Values.At(index, static value => value.FadeText(1, 3)));

    /// <summary>Values fly between two places, so fast that they arrive in the array when they do in the tree.</summary>
    private Animation Fly(int a, int b, int[] flying, Func<HeapSortValues, float, Animation> fly) => done =>
    {
        var speedInArray = FlightSpeed * Array.Values.GetDistance(a, b) / Tree.Values.GetDistance(a, b);
        Array.DimBehind(flying);
        Together(fly(Tree.Values, FlightSpeed), fly(Array.Values, speedInArray)).Then(Array.UnDim)(done);
    };

    private void SetColors(Func<int, Color> colorOf)
    {
        Array.SetColors(colorOf);
        Tree.SetColors(colorOf);
    }
}
