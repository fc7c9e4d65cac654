namespace Merovane.App;

/// <summary>The row of boxes in which a stack or a queue keeps its values: a box with a value is opaque, an empty one dim.</summary>
public sealed class BasicArray : FadeInOutComponent
{
    private const float DimAlpha = 0.35f;

    private readonly IReadOnlyList<LetteringHolder> items = [];

    /// <summary>The boxes from the first index on, each in its place.</summary>
    public required IReadOnlyList<LetteringHolder> Items
    {
        get => items;
        init
        {
            items = value;
            Object.AddAll(value.Select(static item => item.Object));
        }
    }

    public Vector3 GetItemPosition(int index) => items[index].WorldPosition;

    public void SetValueAtIndex(int index, string text) => items[index].GetText().Text = text;

    public void SetEmptyValueAtIndex(int index) => SetValueAtIndex(index, "");

    public void AnimateItemFromDimToOpaque(int index, Action? done) => items[index].ShowFromAlpha(DimAlpha, done);

    public void AnimateItemFromOpaqueToDim(int index, Action? done)
    {
        SetEmptyValueAtIndex(index);
        items[index].AlphaAnimate(1, DimAlpha, done);
    }

    public void AnimateAllItemsToOpaqueOrDim(Action done) => AnimateAll((item, end) => item.ShowToAlpha(AlphaOf(item), end), done);

    public void AnimateAllItemsFromTransparentToDim(Action done) => AnimateAll(static (item, end) => item.ShowToAlpha(DimAlpha, end), done);

    public void AnimateAllItemsToTransparentAndHide(Action done) => AnimateAll((item, end) => item.HideFromAlpha(AlphaOf(item), end), done);

    private static float AlphaOf(LetteringHolder item) => item.GetText().Text == "" ? DimAlpha : 1;

    private void AnimateAll(Action<LetteringHolder, Action> animate, Action done) =>
        Animations.Together(items.Select(item => new Animation(end => animate(item, end))))(done);
}
