namespace Merovane.App;

/// <summary>Makes the tags that a topic puts into its frame; they belong on the canvas of its dock.</summary>
public static class FrameTag
{
    private const float LongTitleEnd = 500;
    private const float ButtonsLeft = 1062;

    /// <summary>The middle of the upper edge, or of the room that a long title leaves there.</summary>
    private static float ContextMiddle
    {
        get
        {
            var titleEnd = TopPanelCanvas.EndOf(TextLookup.GetPlain(GameManager.Instance.CurrentTopic.TitleKey!));
            return titleEnd > LongTitleEnd ? (titleEnd + ButtonsLeft) / 2 : Stage.Width / 2;
        }
    }

    /// <summary>What is going on, at the upper edge.</summary>
    public static Tag Context() => new() { Name = "Context", Position = (ContextMiddle, 56), TextSize = 28 };

    /// <summary>The same where a click explains or, with the icon "choose", changes it.</summary>
    public static SmallActionButton ContextButton(string text, Action callback, string icon = "info")
    {
        var button = new SmallActionButton { Name = "Context", Style = ButtonStyle.Context, Icon = icon, Caption = text, Callback = callback };
        button.Size = (button.FittingWidth, 48);
        button.Position = (ContextMiddle - button.Size.X / 2, 32);
        return button;
    }
}
