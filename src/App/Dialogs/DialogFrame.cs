namespace Merovane.App;

/// <summary>The paper of a dialog. A click on it is none on what lies behind.</summary>
public sealed class DialogFrame : Shape, IPointerTarget
{
    public DialogFrame()
    {
        Color = Palette.Paper;
        Radius = 28;
        Shadow = Shadows.Deep;
    }

    /// <summary>Gives the frame a size and puts it into the middle of the stage.</summary>
    public void Centre(Vector2 size)
    {
        Size = size;
        Position = ((Stage.Width - size.X) / 2, (Stage.Height - size.Y) / 2);
    }
}
