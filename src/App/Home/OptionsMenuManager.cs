namespace Merovane.App;

/// <summary>The menu of the home screen: its entries appear one after the other from the top and go together.</summary>
public sealed class OptionsMenuManager : Component, IBackKeyTaker
{
    private const float Left = 863;
    private const float TopItemY = 100;
    private const float StepY = 100;
    private const float DelayShowButtonsInSec = 0.05f;
    private const float HideTime = 0.125f;

    private readonly Scrim scrim = new() { Color = Palette.Shade.Faded(0.8f) };
    private readonly AnimatedComponent topRow = new() { IsActive = false };
    private readonly TranslationSwitcher translationSwitcher;
    private readonly IReadOnlyList<OptionsMenuItem> entries;
    private OptionsMenuItem[] shown = [];
    private bool isVisible;
    private bool isAnimating;
    private Action? wanted;

    public OptionsMenuManager(params IReadOnlyList<OptionsMenuItem> entries)
    {
        this.entries = entries;
        translationSwitcher = new() { Position = (Left, 20), CloseMenu = () => Hide() };
        scrim.Clicked = () => Hide();
        topRow.Object.AddAll([translationSwitcher, FrameButton.Create("Close options", "close", 1219, () => Hide(), 20)]);
        topRow.Alpha = 0;
        Object.AddAll([scrim, topRow, .. entries.Select(static entry => entry.Object)]);
    }

    /// <summary>False only when it lies at rest, closed.</summary>
    public bool IsOpen => isVisible || isAnimating;

    public void Show(bool isHighlighted)
    {
        if (IsOpen)
            return;
        isAnimating = true;
        shown = entries.Where(static entry => entry.IsOffered()).ToArray();
        scrim.Show();
        topRow.Show();
        Animations.Together(shown.Select((entry, index) =>
        {
            entry.Position = (Left, TopItemY + index * StepY);
            entry.IsHighlighted = isHighlighted;
            return new Animation(done => entry.Show(done: done)).After(this, index * DelayShowButtonsInSec);
        }))(OnShown);
    }

    /// <summary>Closes the menu, once it is open; what it was closed for follows when it has gone. False when it is to be closed already.</summary>
    public bool Hide(Action? callback = null)
    {
        // Nobody has to wait with a choice until the last entry is there.
        if (isAnimating && !isVisible && wanted is null)
        {
            wanted = () => Hide(callback);
            return true;
        }
        if (isAnimating || !isVisible)
            return false;
        isAnimating = true;
        scrim.Hide();
        topRow.Hide(HideTime, null);
        Animations.Together(shown.Select(static entry => new Animation(done => entry.Hide(HideTime, done))))(() =>
        {
            (isVisible, isAnimating) = (false, false);
            callback?.Invoke();
        });
        return true;
    }

    public void ReloadTexts()
    {
        translationSwitcher.LoadName();
        foreach (var entry in shown)
            entry.LoadName();
    }

    public bool TakeBackKey()
    {
        var wasOpen = IsOpen;
        Hide();
        return wasOpen;
    }

    private void OnShown()
    {
        (isVisible, isAnimating) = (true, false);
        var next = wanted;
        wanted = null;
        next?.Invoke();
    }
}
