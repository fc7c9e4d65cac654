namespace Merovane.App;

/// <summary>Shows lines of text to developers. It is off until somebody switches its object on, and drops every line until then.</summary>
public sealed class DebugPanel : Component
{
    // It grows upwards, so that the newest lines are the ones that are seen.
    private readonly Label text = new() { Position = (16, 464), Size = (600, 0), Style = TextRoles.DebugText with { VerticalAlign = VerticalAlign.Bottom }, Color = Palette.Paper };
    private readonly Shape panel;
    private readonly SmallActionButton actionButton = new() { Size = (120, 56), Caption = "Action" };
    private int actionCount;

    public DebugPanel()
    {
        IsActive = false;
        panel = new Shape { IsActive = false, Position = (0, 64), Size = (632, 480), Radius = 18, Color = Palette.Ink.Faded(0.8f), Components = [new Mask()], Children = [text] };
        Object.AddAll([
            panel,
            new Row { Size = (632, 56), Spacing = 8, Children = [
                new SmallActionButton { Size = (120, 56), Caption = "Text", Callback = TogglePanel },
                new SmallActionButton { Size = (120, 56), Caption = "Clear", Callback = ClearText },
                actionButton] }]);
    }

    public void SetText(string line)
    {
        if (IsActiveInHierarchy)
            text.Text = text.Text == "" ? line : $"{text.Text}\n{line}";
    }

    /// <summary>Has a handler called with a running number at each click of the action button.</summary>
    public void SetAction(Action<int> handler)
    {
        actionCount = 0;
        actionButton.Callback = () => handler(actionCount++);
    }

    public void TogglePanel() => panel.IsActive = !panel.IsActive;

    public void ClearText()
    {
        text.Text = "";
        actionCount = 0;
    }
}
