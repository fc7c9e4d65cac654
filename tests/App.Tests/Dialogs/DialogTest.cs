namespace Merovane.App.Tests;

/// <summary>A test of dialogs, which speak English here.</summary>
public abstract class DialogTest : ControlTest
{
    protected DialogTest()
    {
        AppPrefs.Open();
        World.Root.AddAll([new LocalizationManager(), new StringXmlLoader()]);
    }

    /// <summary>Clicks where this label is seen.</summary>
    protected void ClickLabel(string text) => ClickAt(Seen(text).StageBounds.Middle);

    protected void ClickAt(Vector2 point)
    {
        World.Pointer.Press(point);
        World.Pointer.Release(point);
    }

    protected bool IsSeen(string text) => World.SeenLooks().Any(seen => seen.Look is Label label && label.Text == text);

    private Label Seen(string text) => World.SeenLooks().Select(seen => seen.Look).OfType<Label>().Single(label => label.Text == text);
}
