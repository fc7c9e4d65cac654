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
    public Animation Swap(int a, int b) => done =>
    {
        var speedInArray = FlightSpeed * Array.Values.GetDistance(a, b) / Tree.Values.GetDistance(a, b);
        Array.DimBehind(a, b);
        Together(Tree.Values.Swap(a, b, FlightSpeed), Array.Values.Swap(a, b, speedInArray)).Then(Array.UnDim)(done);
    };

    /// <summary>Leaves a hole where a value was.</summary>
    public Animation Empty(int index) => FadeText(index, 0);

    public Animation Fill(int index) => FadeText(index, 1);

    /// <summary>A copy of a value flies into the temporary variable.</summary>
    public Animation Take(int index) => Tree.Values.At(index, TemporaryVariable.Take);

    public Animation PutBack(int index) => InTurn(Tree.Values.At(index, TemporaryVariable.GiveBack), Fill(index), TemporaryVariable.Clear());

    private Animation FadeText(int index, float alpha) =>
        Together(Tree.Values.At(index, value => value.FadeText(alpha)), Array.Values.At(index, value => value.FadeText(alpha)));

    private void SetColors(Func<int, Color> colorOf)
    {
        Array.SetColors(colorOf);
        Tree.SetColors(colorOf);
    }
}
