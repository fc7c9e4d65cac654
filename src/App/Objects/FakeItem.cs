namespace Merovane.App;

/// <summary>A box beyond an end of an array, seen only while a pointer stands there.</summary>
public sealed class FakeItem : StateableItemSprite
{
    public FakeItem()
    {
        Object.Attach(new ArrayCell());
        IsActive = false;
    }
}
