namespace Merovane.App;

/// <summary>The sizes of the views of dialogs.</summary>
public static class DialogSize
{
    public static Vector2 GetSize(DialogWidth dialogWidth) => dialogWidth switch
    {
        DialogWidth.Normal => (720, 600),
        DialogWidth.Wide => (1000, 600),
        DialogWidth.Narrow => (620, 600),
        _ => throw new ArgumentOutOfRangeException(nameof(dialogWidth), dialogWidth, null),
    };
}
