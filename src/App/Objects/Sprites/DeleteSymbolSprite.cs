namespace Merovane.App;

/// <summary>The sign on an item that can be deleted by a click; it lies over everything on the item.</summary>
public class DeleteSymbolSprite : StateableItemSprite
{
    protected override void OnCreate()
    {
        UseFastFade();
        SetZ(-0.2f);
    }
}
