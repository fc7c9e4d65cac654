namespace Merovane.App;

/// <summary>A button beside the view of a dialog. It takes the pointer a little around itself too.</summary>
public sealed class SideButton : UiButton
{
    private const float Reach = 12;

    public SideButton(string icon, Action callback)
    {
        (Style, Icon, Size) = (ButtonStyle.Icon, icon, (64, 64));
        Clicked += callback;
    }

    public override bool Contains(Vector2 point, Box box) => box.Grown(Reach).Contains(point);
}
