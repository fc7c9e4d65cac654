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

    private readonly GameController controller;
    private readonly Scrim scrim = new();
    private readonly Dictionary<GameMenuMode, MenuEntry> items;

    // Stands for the way out that runs. One that was broken off still reports its end, maybe in the middle of the next.
    private object? closing;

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
        scrim.Clicked = Close;
        Object.AddAll([scrim, .. items.Values]);
    }

    /// <summary>True until the last entry has left the stage.</summary>
    public bool IsOpen { get; private set; }

    private IEnumerable<MenuEntry> ShownItems => items.Where(item => IsShown(item.Key)).Select(item => item.Value);

    /// <summary>Opens the menu, also while it closes.</summary>
    public void Open()
    {
        if (IsOpen && closing is null)
            return;
        (IsOpen, closing) = (true, null);
        scrim.Show();
        var y = Top;
        foreach (var item in ShownItems)
        {
            // One that is still on its way out comes back from where it is.
            if (!item.IsActive)
                (item.Position, item.Object.Get<CanvasGroup>()!.Alpha) = ((HiddenX, y), 0);
            item.IsActive = true;
            item.IsInteractable = true;
            y += Step;
        }
        Slide(OpenX).Play();
    }

    public void Close()
    {
        if (!IsOpen || closing is not null)
            return;
        var own = closing = new();
        scrim.Hide();
        foreach (var item in items.Values)
            item.IsInteractable = false;
        Slide(HiddenX)(() =>
        {
            if (closing == own)
                ResetClosed();
        });
    }

    /// <summary>Takes everything off the stage at once.</summary>
    public void ResetClosed()
    {
        (IsOpen, closing) = (false, null);
        scrim.IsActive = false;
        foreach (var item in items.Values)
            item.IsActive = false;
    }

    public bool TakeBackKey()
    {
        var wasOpen = IsOpen;
        Close();
        return wasOpen;
    }

    private bool IsShown(GameMenuMode item) =>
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
        Components = [new CanvasGroup()],
    };

    /// <summary>In a wide window the place beside the stage is seen too, so entries come out of nothing there.</summary>
    private Animation Slide(float x) => Animations.Together(ShownItems.Select((item, index) => Animations.Together(
        item.GlideTo(item.Position.WithX(x), SlideTime),
        item.FadeTo(x == OpenX ? 1 : 0, SlideTime)).After(this, index * Stagger)));
}
