using System.Globalization;

namespace Merovane.App;

/// <summary>Turns the pages of the info dialog from within a page: a page that holds one gets its number there too.</summary>
public sealed class PageNavigator : Component
{
    private const float ButtonSize = 64;
    private const float TextWidth = 96;

    private readonly Label text = new() { Style = TextRoles.Button, Color = AppColors.DialogText, Position = (ButtonSize, 0), Size = (TextWidth, ButtonSize) };
    private readonly SmallActionButton backwardButton = Key("backward", 0);
    private readonly SmallActionButton forwardButton = Key("forward", ButtonSize + TextWidth);

    public PageNavigator()
    {
        Size = (2 * ButtonSize + TextWidth, ButtonSize);
        Object.AddAll([backwardButton, text, forwardButton]);
    }

    /// <summary>Gives its buttons something to do.</summary>
    public void Bind(Action backward, Action forward) => (backwardButton.Callback, forwardButton.Callback) = (backward, forward);

    /// <summary>Shows which page of how many this is; the first is 1.</summary>
    public void SetPage(int page, int count)
    {
        text.Text = string.Create(CultureInfo.InvariantCulture, $"{page}/{count}");
        backwardButton.IsInteractable = page > 1;
        forwardButton.IsInteractable = page < count;
    }

    private static SmallActionButton Key(string icon, float x) =>
        new() { Style = ButtonStyle.Key, Icon = icon, Position = (x, 0), Size = (ButtonSize, ButtonSize) };
}
