namespace Merovane.App;

/// <summary>The menu of a topic: its entries slide in from the right, one shortly after the other.</summary>
public sealed class GameMenuLayout : Component, IBackKeyTaker
{
    private const float OpenX = 836;
    private const float HiddenX = 1361;
    private const float Top = 120;
    private const float Step = 104;
    private const float Stagger = 0.035f;
    private const float SlideTime = 0.17f;
    private const float ScrimTime = 0.125f;

    private readonly GameController controller;
    private readonly AnimatedComponent scrim;
    private readonly Dictionary<GameMenuMode, MenuEntry> items;
    private MenuEntry[] shown = [];

    public GameMenuLayout(GameController controller)
    {
        this.controller = controller;
        // In the order in which they stand and slide.
        items = new()
        {
            [GameMenuMode.Code] = Item("code", "game_menu_code", controller.OnCheckTheCode),
            [GameMenuMode.Manual] = Item("manual", "game_menu_manual", controller.OnManual),
            [GameMenuMode.Examples] = Item("examples", "game_menu_examples", controller.OnExamples),
            [GameMenuMode.Random] = Item("random", "game_menu_random", controller.OnRandom),
            [GameMenuMode.Restart] = Item("restart", "game_menu_restart", controller.OnRestart),
            [GameMenuMode.Clear] = Item("clear", "game_menu_clear", controller.OnClear),
            [GameMenuMode.Settings] = Item("settings", "game_menu_settings", controller.OnSettings),
            [GameMenuMode.Close] = Item("close", "game_menu_close", Close),
        };
        scrim = new() { IsActive = false, Children = [new PageGround { Clicked = Close }] };
        Object.AddAll([scrim, .. items.Values]);
    }

    /// <summary>True until the last entry has left the stage.</summary>
    public bool IsOpen => shown.Any(static entry => entry.IsActiveInHierarchy);

    /// <summary>Opens the menu, also while it closes.</summary>
    public void Open()
    {
        if (scrim.IsShown)
            return;
        IsActive = true;
        scrim.Show(ScrimTime);
        shown = items.Where(item => IsOffered(item.Key)).Select(static item => item.Value).ToArray();
        var y = Top;
        foreach (var entry in shown)
        {
            // One that is still on its way out comes back from where it is.
            if (!entry.IsActive)
                entry.Position = (HiddenX, y);
            entry.IsInteractable = true;
            y += Step;
        }
        Slide(OpenX, static fader => fader.Show(SlideTime));
    }

    public void Close()
    {
        if (!scrim.IsShown)
            return;
        // The clicked entry may be one of the last to go.
        World.Current.Pointer.IgnoreSecondClick();
        scrim.Hide(ScrimTime);
        foreach (var entry in shown)
            entry.IsInteractable = false;
        Slide(HiddenX, static fader => fader.Hide(SlideTime));
    }

    /// <summary>Takes everything off the stage at once: what nobody sees closes in no time.</summary>
    public void ResetClosed()
    {
        Close();
        IsActive = false;
    }

    public bool TakeBackKey()
    {
        Close();
        return IsOpen;
    }

    private bool IsOffered(GameMenuMode item) =>
        GameManager.Instance.CurrentTopic.Menu.HasFlag(item) && (item != GameMenuMode.Code || controller.HasCode);

    private static MenuEntry Item(string icon, string textKey, Action callback) => new()
    {
        Name = textKey,
        Icon = icon,
        TextKey = textKey,
        TextStyle = TextRoles.GameMenuEntry,
        Callback = callback,
        Size = (466, 88),
        IsActive = false,
        Components = [new AnimatedComponent()],
    };

    /// <summary>In a wide window the place beside the stage is seen too, so entries come out of nothing there.</summary>
    private void Slide(float x, Action<AnimatedComponent> fade)
    {
        foreach (var (i, entry) in shown.Index())
            Animations.AtOnce(() =>
            {
                fade(entry.Object.Get<AnimatedComponent>()!);
                entry.GlideTo(entry.Position.WithX(x), SlideTime).Play();
            }).After(this, i * Stagger).Play();
    }
}
