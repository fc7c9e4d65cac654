namespace Merovane.App.Topics.SearchTrees;

/// <summary>The dock of the search trees and what is written beside the board. It shows a state and says what the learner presses.</summary>
public sealed class BstCanvas : Component
{
    private readonly Dock dock = new();
    private readonly KeySlider slider = new();
    private readonly Tag context = FrameTag.Context();
    private readonly SmallActionButton[] fixCases;
    private readonly Tag emptyNotice = new() { Name = "Empty notice", Position = (Stage.Width / 2, 347), TextSize = 28 };
    private readonly SmallActionButton add = Create(ButtonStyle.Primary, "add", "button_add");
    private readonly SmallActionButton apply = Create(ButtonStyle.Primary, "apply", "tree_apply");
    private readonly SmallActionButton done = Create(ButtonStyle.Primary, "apply", "button_done");
    private readonly SmallActionButton cancel = Create(ButtonStyle.Secondary, "cancel", "button_cancel");
    private readonly SmallActionButton delete = Create(ButtonStyle.Side, "delete", "button_delete");
    private readonly SmallActionButton why = Create(ButtonStyle.Side, "help", "tree_why");

    public BstCanvas()
    {
        Object.Attach(new Canvas());
        fixCases = [.. Enumerable.Range(1, 4).Select(number => FrameTag.ContextButton(TextLookup.FormatPlain("tree_fix_case", number), () => FixCaseClicked?.Invoke()))];
        Object.AddAll([emptyNotice, context, .. fixCases, dock]);
        dock.SliderRow.Add(slider);
        // Until the scene has started there is nothing to press.
        foreach (var button in fixCases)
            button.IsActive = false;
        (dock.LeftButton, dock.RightButton) = (null, add);
        add.Allow(true, isWaiting: true);
    }

    /// <summary>Hears a key, and whether the learner has let go of the slider.</summary>
    public Action<int, bool> KeyChosen { init => slider.KeyChosen = value; }

    public Action Add { init => add.Callback = value; }

    public Action Apply { init => apply.Callback = value; }

    public Action Done { init => done.Callback = value; }

    public Action Cancel { init => cancel.Callback = value; }

    public Action Delete { init => delete.Callback = value; }

    public Action Why { init => why.Callback = value; }

    /// <summary>The learner asks about the case that is being repaired.</summary>
    public Action? FixCaseClicked { get; init; }

    /// <param name="isWaiting">A step is running: the buttons are blocked but keep their look.</param>
    public void Show(TreeViewState state, bool isWaiting)
    {
        dock.LeftButton = state.Steps is not null ? dock.UndoButton : state.IsChoosingKey ? cancel : null;
        dock.LeftButton?.Allow(true, isWaiting);
        (dock.RightButton, var isPossible) = state switch
        {
            { StepsLeft: > 0 } or { Steps: null, Mode: BstCanvasMode.DeleteExample } => ((UiButton)dock.NextButton, true),
            { Steps: not null } => (done, true),
            { Mode: BstCanvasMode.Observe } => (add, state.Key is null && !state.Tree.IsFull),
            _ => (apply, state.CanInsert),
        };
        dock.RightButton.Allow(isPossible, isWaiting);
        dock.SideButton = state is { Mode: BstCanvasMode.Observe, Key: not null } ? delete : state.IsChoosingKey && !state.Tree.HasRoom ? why : null;
        dock.HasSliderRow = state.IsChoosingKey;
        if (state.IsChoosingKey)
            slider.Key = state.Key!.Value;
        ShowTexts(state);
    }

    private void ShowTexts(TreeViewState state)
    {
        dock.Say((state.Steps?.MessageAfter(state.Played) ?? state.Message).BuildMessage());
        // A plain tree needs a single step for everything.
        dock.Progress = state.Steps is null || state.Tree is SearchTreeModel { IsSelfBalancing: false } ? ""
            : TextLookup.FormatPlain(state.IsInsertion ? "tree_insertion_progress" : "tree_deletion_progress", state.Played, state.Steps.Count);
        for (var i = 0; i < fixCases.Length; i++)
            fixCases[i].IsActive = i + 1 == state.FixCase;
        Show(context, state.FixCase > 0 ? null : state.IsChoosingKey ? "tree_new_key" : state.TitleKey);
        Show(emptyNotice, state.Tree.Root is not null || state.IsInsertion ? null : state.EmptyKey);

        static void Show(Tag tag, string? key)
        {
            tag.IsActive = key is not null;
            if (key is not null)
                tag.Text = TextLookup.GetPlain(key);
        }
    }

    private static SmallActionButton Create(ButtonStyle style, string icon, string captionKey) =>
        new() { Name = captionKey, Style = style, Icon = icon, CaptionKey = captionKey };
}
