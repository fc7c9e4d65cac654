namespace Merovane.App;

/// <summary>A marker at one cell of a row. It never moves: it leaves one cell and appears at another.</summary>
public sealed class StaticPointer : PointerPill
{
    private const float FadeSpeed = 1.5f;

    private readonly int arrayLength;
    private readonly Func<int, float> getPositionX;
    private readonly StateableItemSprite sprite;
    private int index = -1;

    /// <param name="arrayLength">The number of cells in the row.</param>
    /// <param name="getPositionX">Tells where the cell with an index stands.</param>
    public StaticPointer(int arrayLength, Func<int, float> getPositionX)
    {
        this.arrayLength = arrayLength;
        this.getPositionX = getPositionX;
        sprite = Object.Attach(new StateableItemSprite());
        IsActive = false;
    }

    public bool IsShown() => sprite.IsShown();

    public void ShowAt(int newIndex, Action? done = null)
    {
        PlaceAt(newIndex);
        sprite.Show(FadeSpeed, done);
    }

    public void ShowImmediatelyAt(int newIndex)
    {
        PlaceAt(newIndex);
        sprite.ShowNow();
    }

    public void Hide() => sprite.HideNow();

    public void HideWithAnimation(Action? done = null) => sprite.Hide(FadeSpeed, done);

    private void PlaceAt(int newIndex)
    {
        if (newIndex < 0 || newIndex >= arrayLength)
            throw new ArgumentException($"Wrong index: {newIndex}");
        if (newIndex == index)
            return;
        Hide();
        index = newIndex;
        WorldPosition = WorldPosition.WithX(getPositionX(index));
    }
}
