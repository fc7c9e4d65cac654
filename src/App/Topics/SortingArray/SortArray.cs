namespace Merovane.App.Topics.SortingArray;

/// <summary>
/// The row of boxes that is sorted, the values on them and the marks around them. The boxes never move, the values do:
/// an index always means the value that stands there now.
/// </summary>
public sealed partial class SortArray : Component
{
    public const int Length = 7;

    private const int Middle = Length / 2;
    private const float Pitch = 1.6f;
    private const float RowY = 1;
    private const float DimmedAlpha = 0.25f;

    private readonly ArrayCell[] items = new ArrayCell[Length];
    private readonly ValueLabel[] values = new ValueLabel[Length];

    public SortArray()
    {
        for (var i = 0; i < Length; i++)
        {
            items[i] = new ArrayCell { Name = $"Item {i}", Index = $"{i}", Position = (GetItemX(i), RowY), Size = (108, 100), Alpha = 0 };
            values[i] = new ValueLabel { Position = (GetItemX(i), RowY, -0.1f), Alpha = 0 };
        }
        Object.AddAll(items.Select(item => item.Object));
        Object.AddAll(values.Select(value => value.Object));
        Object.AddAll([SortedBrackets, SortedBrackets2, ItemLabel, PartitionPointer, GreaterEqualPivotPointer, LessPivotPointer]);
    }

    public void SetValues(IReadOnlyList<int> numbers)
    {
        for (var i = 0; i < Length; i++)
            values[i].Name = values[i].Text = AppUtils.NumberText(numbers[i]);
    }

    public Animation Show() => FadeItems(_ => 1, 0.25f);

    public Animation SetItemColor(int index, Color color, float duration) => done =>
        Tweens.TintSpriteOverDuration(items[index], color, duration, done);

    public Animation SetAllItemColors(Color color, float duration) =>
        Animations.Together(Enumerable.Range(0, Length).Select(i => SetItemColor(i, color, duration)));

    public Color GetItemColor(int index) => items[index].Color;

    public Animation FocusOneItem(int index) => FocusManyItems(index, index);

    public Animation FocusItems(int a, int b) => Focus(i => i == a || i == b);

    /// <summary>Dims all boxes outside a range; -1 twice stands for no range.</summary>
    public Animation FocusManyItems(int from, int to) => Focus(i => from < 0 || (from <= i && i <= to));

    public Animation FocusAllItems() => Focus(_ => true);

    internal static float GetItemX(int index) => (index - Middle) * Pitch;

    private Animation Focus(Func<int, bool> isFocused) => FadeItems(i => isFocused(i) ? 1 : DimmedAlpha, 0.2f);

    private Animation FadeItems(Func<int, float> alphaAt, float duration) => done =>
        Animations.Together(Enumerable.Range(0, Length).SelectMany<int, Animation>(i =>
        [
            end => FadeTo(items[i], alphaAt(i), duration, end),
            end => FadeTo(values[i], alphaAt(i), duration, end),
        ]))(done);

    private static void FadeTo(Renderer look, float alpha, float duration, Action done) =>
        Tweens.FadeRendererOverDuration(look, look.Alpha, alpha, duration, done);
}
