namespace Merovane.App;

/// <summary>Places parts of the interface in a column, measured from the upper edge of their parent.</summary>
public static class RectLayoutUtils
{
    /// <summary>Puts the upper edge at y, in the middle of the parent's width.</summary>
    public static void SetTopY(SceneObject rect, float y) => SetTopYAligned(rect, y, rect.Size.X, RectAlignment.Center);

    /// <summary>Puts the upper edge at y and the part into a column of this width, in the middle of the parent.</summary>
    public static void SetTopYAligned(SceneObject rect, float y, float width, RectAlignment alignment)
    {
        var room = rect.Parent?.Size.X ?? Stage.Width;
        rect.Position = ((room - (alignment == RectAlignment.Left ? width : rect.Size.X)) / 2, y, rect.Position.Z);
    }

    /// <summary>The height that the text takes at the width of its box.</summary>
    public static float GetPreferredHeight(Label text) => text.Layout.Height;
}
