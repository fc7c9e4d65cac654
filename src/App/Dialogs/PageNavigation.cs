namespace Merovane.App;

/// <summary>
/// Turns the pages of a dialog: to the top, back, the number of the page and on, below each other.
/// It takes the clicks between its buttons too: beside the dialog they would close it.
/// </summary>
public sealed class PageNavigation : Component, IPointerTarget
{
    private readonly SideButton backwardButton;
    private readonly SideButton forwardButton;
    private readonly Label pageIndicatorText = new() { Style = TextRoles.TabLabel with { Align = HorizontalAlign.Center, IsBold = true }, Size = (64, 40) };
    private readonly Shape backgroundPageIndicator;

    public PageNavigation(Action scrollToTop, Action backward, Action forward)
    {
        (Position, Size) = ((0, 269), (64, 294));
        backwardButton = new("backward", backward) { Name = "Previous page", Position = (0, 102) };
        forwardButton = new("forward", forward) { Name = "Next page", Position = (0, 230) };
        backgroundPageIndicator = new() { Position = (0, 178), Size = (64, 40), Radius = 20, Children = [pageIndicatorText] };
        Object.AddAll([new SideButton("top", scrollToTop) { Name = "To the top" }, backwardButton, backgroundPageIndicator, forwardButton]);
    }

    /// <summary>Shows which page of how many this is; the first is 1.</summary>
    public void SetPage(int page, int count, Color color)
    {
        pageIndicatorText.Text = $"{page}/{count}";
        backgroundPageIndicator.Color = color;
        backwardButton.IsInteractable = page > 1;
        forwardButton.IsInteractable = page < count;
    }
}
