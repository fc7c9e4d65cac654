namespace Merovane.App;

/// <summary>Marks the item that carries it as the pivot.</summary>
public sealed class Pivot : StateableItemSprite
{
    public Pivot(string text)
    {
        Object.Attach(new PointerPill { Text = text, PointsDown = true });
        IsActive = false;
    }

    public bool IsPivotShown => IsShown();
}
