namespace Merovane.App.Tests;

public sealed class DebugPanelTests : ControlTest
{
    [Fact]
    public void Lines_are_kept_only_while_the_panel_is_on()
    {
        var panel = new DebugPanel();
        Place(panel);
        panel.SetText("lost");
        panel.IsActive = true;
        panel.SetText("one");
        panel.SetText("two");
        panel.SetAction(number => Log.Add($"{number}"));
        Press("Text");
        Press("Action");
        Press("Action");
        Assert.Equal("one\ntwo", panel.Object.FindAll<Label>().Select(label => label.Text).First(text => text.Contains('\n')));
        for (var i = 0; i < 50; i++)
            panel.SetText($"{i}");
        var (lines, frame) = (panel.Object.FindAll<Label>().Single(static label => label.Text.Contains('\n')).StageBounds, panel.Object.Find<Mask>()!.Object.Get<Shape>()!.StageBounds);
        Assert.InRange(lines.Bottom, frame.Bottom - 20, frame.Bottom);
        Press("Clear");
        Press("Action");
        Press("Text");
        Assert.Equal(["0", "1", "0"], Log);
        Assert.Null(panel.Object.Find<Mask>());

        void Press(string caption) => Click(panel.Object.FindAll<SmallActionButton>().Single(button => button.Caption == caption));
    }
}
