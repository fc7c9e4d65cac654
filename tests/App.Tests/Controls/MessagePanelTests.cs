using SkiaSharp;

namespace Merovane.App.Tests;

public sealed class MessagePanelTests : ControlTest
{
    private readonly Dock dock = new();

    public MessagePanelTests() => Place(dock);

    [Fact]
    public void A_new_text_fades_in_over_the_old_one_and_reports_once()
    {
        dock.MessagePanel.SetText("one", Note("one"));
        Ticks(20);
        dock.MessagePanel.SetText("two", Note("two"));
        Ticks(4);
        Assert.Equal(["one"], Log);
        Assert.Equal(2, Seen().Count);
        Ticks(6);
        Assert.Equal(["one", "two"], Log);
        Assert.Equal(["two"], Seen());
    }

    [Fact]
    public void Quick_texts_all_report_and_the_last_one_stays()
    {
        foreach (var text in new[] { "one", "two", "three", "four" })
        {
            dock.MessagePanel.SetTextWithCallback(text, Note(text));
            Ticks(2);
        }
        Ticks(10);
        Assert.Equal(["one", "two", "three", "four"], Log);
        Assert.Equal(["four"], Seen());
        Assert.Equal("four", dock.MessagePanel.GetShownText());
    }

    [Fact]
    public void The_dock_grows_upwards_with_a_long_text_and_its_buttons_stay()
    {
        var (ground, next) = (dock.Children[0], dock.NextButton.WorldPosition);
        dock.MessagePanel.SetText(string.Join(" ", Enumerable.Repeat("word", 60)));
        Ticks(10);
        var lines = (ground.Size.Y - 120) / 38 + 3;
        Assert.InRange(lines, 4, 6);
        Assert.Equal(120, ground.Position.Y + ground.Size.Y);
        Assert.Equal(next, dock.NextButton.WorldPosition);
        dock.MessagePanel.Clear();
        Ticks(10);
        Assert.Equal(120, ground.Size.Y);
        Assert.Equal([""], Seen());
    }

    [Fact]
    public void A_long_text_leaves_nothing_on_the_board_while_the_dock_gets_lower()
    {
        dock.MessagePanel.SetText(string.Join(" ", Enumerable.Repeat("word", 100)));
        Ticks(10);
        dock.MessagePanel.SetText("short");
        Ticks(4);
        using var picture = StagePicture.Draw(World);
        var top = (int)dock.Children[0].WorldPosition.Y;
        var board = new SKColor[900 * 40];
        for (var i = 0; i < board.Length; i++)
            board[i] = picture.GetPixel(180 + i % 900, top - 80 + i / 900);
        Assert.Equal([SKColors.White], board.Distinct());
    }

    private List<string> Seen() =>
        World.Seen<Label>().Where(static label => label.Object.Get<MessageText>() is not null).Select(static label => label.Text).ToList();
}
