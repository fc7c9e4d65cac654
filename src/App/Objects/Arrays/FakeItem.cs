namespace Merovane.App;

/// <summary>A box beyond an end of an array, seen only while a pointer stands there.</summary>
public sealed class FakeItem : StateableItemSprite
{
    private readonly ArrayCell cell;

    public FakeItem()
    {
        cell = Object.Attach(new ArrayCell());
        IsActive = false;
    }

    public string Index { get => cell.Index; init => cell.Index = value; }
}
