namespace Merovane.App.Tests;

/// <summary>A test of dialogs, whose parts are found by the English texts on them.</summary>
public abstract class DialogTest : ControlTest
{
    /// <summary>Clicks where this label is seen.</summary>
    protected void ClickLabel(string text) => ClickAt(Seen(text).StageBounds.Middle);

    protected bool IsSeen(string text) => World.Seen<Label>().Any(label => label.Text == text);

    private Label Seen(string text) => World.Seen<Label>().Single(label => label.Text == text);
}
