namespace Merovane.App;

/// <summary>Turns the pages of a dialog: to the top, back, the number of the page and on, below each other.</summary>
public sealed class PageNavigation : Component, IPointerTarget
{
    private static readonly Box Column = new(0, 269, 64, 294);

    private readonly SideButton backwardButton;
    private readonly SideButton forwardButton;
    private readonly Label pageIndicatorText = new() { Style = TextRoles.TabLabel with { Align = HorizontalAlign.Center, IsBold = true }, Size = (64, 40) };
    private readonly Shape backgroundPageIndicator;

    public PageNavigation(Action scrollToTop, Action backward, Action forward)
    {
        backwardButton = new("backward", backward) { Name = "Previous page", Position = (0, 371) };
        forwardButton = new("forward", forward) { Name = "Next page", Position = (0, 499) };
        backgroundPageIndicator = new() { Position = (0, 447), Size = (64, 40), Radius = 20, Children = [pageIndicatorText] };
        Object.AddAll([new SideButton("top", scrollToTop) { Name = "To the top", Position = (0, 269) }, backwardButton, backgroundPageIndicator, forwardButton]);
    }

    /// <summary>A click on the number or between the buttons is none beside the dialog, which would close it.</summary>
    bool IPointerTarget.Contains(Vector2 point, Box box) => Column.Contains(point);

    /// <summary>Shows which page of how many this is; the first is 1.</summary>
    public void SetPage(int page, int count, Color color)
    {
        pageIndicatorText.Text = $"{page}/{count}";
        backgroundPageIndicator.Color = color;
        backwardButton.IsInteractable = page > 1;
        forwardButton.IsInteractable = page < count;
    }
}
