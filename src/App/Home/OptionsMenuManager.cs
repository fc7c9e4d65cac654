namespace Merovane.App;

/// <summary>The menu of the home screen: its entries appear one after the other from the top and go together.</summary>
public sealed class OptionsMenuManager : Component, IBackKeyTaker
{
    private const float Left = 863;
    private const float TopItemY = 100;
    private const float StepY = 100;
    private const float DelayShowButtonsInSec = 0.05f;
    private const float ScrimTime = 0.125f;
    private const float HideTime = 0.125f;

    private readonly AnimatedComponent scrim;
    private readonly AnimatedComponent topRow = new() { IsActive = false };
    private readonly TranslationSwitcher translationSwitcher;
    private readonly IReadOnlyList<OptionsMenuItem> entries;
    private OptionsMenuItem[] shown = [];

    // Tells the menu that somebody has closed it; nobody can tell it twice.
    private Action? close;

    // What it was closed for.
    private Action? next;

    public OptionsMenuManager(params IReadOnlyList<OptionsMenuItem> entries)
    {
        this.entries = entries;
        translationSwitcher = new() { Position = (Left, 20), CloseMenu = () => Hide() };
        scrim = new() { IsActive = false, Children = [new PageGround { Color = Palette.Shade.Faded(0.8f), Clicked = () => Hide() }] };
        topRow.Object.AddAll([translationSwitcher, FrameButton.Create("Close options", "close", 1219, () => Hide(), 20)]);
        Object.AddAll([scrim, topRow, .. entries.Select(static entry => entry.Object)]);
    }

    /// <summary>False only when it lies at rest, closed.</summary>
    public bool IsOpen => topRow.IsActive;

    public void Show(bool isHighlighted)
    {
        if (IsOpen)
            return;
        shown = entries.Where(static entry => entry.IsOffered()).ToArray();
        scrim.Show(ScrimTime);
        topRow.Show();
        var appear = Animations.Together(shown.Select((entry, index) =>
        {
            entry.Position = (Left, TopItemY + index * StepY);
            entry.IsHighlighted = isHighlighted;
            return new Animation(done => entry.Show(done: done)).After(this, index * DelayShowButtonsInSec);
        }));
        // The menu goes when its last entry is there and somebody has closed it: nobody has to wait with a choice.
        Animations.Together(appear, done => close = done)(Leave);
    }

    /// <summary>Closes the menu; what it was closed for follows when it has gone. False when it is to be closed already.</summary>
    public bool Hide(Action? callback = null)
    {
        if (close is not { } tell)
            return false;
        (close, next) = (null, callback);
        tell();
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
        Hide();
        return IsOpen;
    }

    private void Leave()
    {
        scrim.Hide(ScrimTime);
        topRow.Hide(HideTime);
        Animations.Together(shown.Select(static entry => new Animation(done => entry.Hide(HideTime, done))))(() => next?.Invoke());
    }
}
