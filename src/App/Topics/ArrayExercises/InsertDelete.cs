using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ArrayExercises;

/// <summary>The learner inserts and deletes values and sees what has to move. Whatever comes while something moves is dropped.</summary>
public sealed class InsertDelete : UiEventListener
{
    private const int MaxValue = 99;
    private const string FullNoteKey = "ShowArrayDsPlusButtonDisabledBadgeKey";

    private static readonly ArrayState Start = new(8, 5, 0, 1);

    private readonly Dock dock = new();
    private readonly InsertDeleteBoard board = new();
    private readonly IndexButtons indexButtons;
    private readonly ExerciseFrame frame;
    private readonly SmallActionButton clearButton;
    private readonly SmallActionButton deleteButton;
    private readonly SmallActionButton addButton;
    private readonly SelectValueDialog valueDialog = new(MaxValue);
    private readonly Dialog clearDialog = new() { StringId = "array_exercise_clear_question" };
    private readonly BaseBadge fullNote = new() { Position = (1200, 618), Text = TextLookup.GetPlain("array_exercise_full") };
    private readonly Commands<ArrayState> commands;

    public InsertDelete()
    {
        commands = Object.Attach(new Commands<ArrayState>(Start, Show));
        indexButtons = new IndexButtons(Choose);
        clearButton = new() { Name = "Clear", Style = ButtonStyle.Secondary, Icon = "clear", CaptionKey = "array_exercise_clear", Callback = AskToClear };
        deleteButton = new() { Name = "Delete", Style = ButtonStyle.Side, Icon = "delete", CaptionKey = "button_delete", Callback = Delete };
        addButton = new() { Name = "Add", Style = ButtonStyle.Primary, Icon = "add", CaptionKey = "button_add", Callback = AskForValue };
        // The first row takes half a second, and no index is chosen with it.
        deleteButton.Disable();
        addButton.Disable();
        dock.LeftButton = clearButton;
        dock.RightButton = addButton;
        var row = new SmallActionButton { Name = "Row", Style = ButtonStyle.Unseen, Position = (253, 250), Size = (828, 100), Callback = PointToIndices };
        var help = new HelpDialog(ExercisePages.CreateInsertDelete());
        frame = new("array_exercise_insert_delete", dock, help, row, indexButtons, fullNote);
        valueDialog.SetOkAction(Add);
        clearDialog.SetOkAction(Clear);
        Object.AddAll([board, frame, valueDialog, clearDialog, help]);
    }

    protected override void OnReady()
    {
        dock.SideButton = deleteButton;
        var message = TextLookup.Format("array_exercise_choose_index", TextLookup.Get("array_ds_initial_message"));
        commands.Do(Start, InTurn(
            frame.Show(), board.Show(Start.Values), indexButtons.FadeTo(1), AtOnce(() => dock.MessagePanel.SetText(message))));
    }

    private void Show(ArrayState state)
    {
        // While something moves, the place that it is about stays marked.
        if (commands.IsIdle)
            board.Mark(state);
        indexButtons.Show(state);
        Allow(clearButton, state.Values.Count > 0);
        Allow(deleteButton, state.CanDelete);
        Allow(addButton, state.CanAdd);
        if (!state.IsFull)
            fullNote.Hide();
    }

    private void Allow(UiButton button, bool isPossible) => button.Allow(isPossible, isWaiting: !commands.IsIdle);

    private void Choose(int index)
    {
        if (!commands.IsIdle)
            return;
        var canChoose = commands.State.CanChoose(index);
        var values = commands.State.Values;
        Do(canChoose ? new(values) { Chosen = index } : new(values) { Refused = index }, Nothing);
        if (!canChoose)
            GameController.Instance.HintPanel.ShowHint(TextLookup.FormatPlain("array_ds_index_button_hint", index), 10);
        else if (commands.State.IsFull && !AppPrefs.HasKey(FullNoteKey))
            fullNote.Show(RememberFullNote);
    }

    /// <summary>It is seen once in the learner's life; one that had to go before it was there does not count.</summary>
    private void RememberFullNote()
    {
        if (commands.State.IsFull)
            AppPrefs.SetBool(FullNoteKey, true);
    }

    private void AskForValue()
    {
        valueDialog.Show();
        valueDialog.GenerateRandom();
        valueDialog.SetTitle(TextLookup.GetPlain("array_ds_select_value_dialog"));
    }

    private void Add(int value)
    {
        valueDialog.Hide();
        Do(commands.State.Add(value), board.Insert(commands.State.Chosen, value));
    }

    private void Delete() => Do(commands.State.Delete(), board.Delete(commands.State.Chosen));

    private void AskToClear() => clearDialog.Show();

    private void Clear()
    {
        clearDialog.Hide();
        Do(new ArrayState(), board.Clear());
    }

    private void Do(ArrayState after, Animation command)
    {
        if (!commands.IsIdle)
            return;
        GameController.Instance.HintPanel.HideHint();
        commands.Forget();
        commands.Do(after, command);
    }

    /// <summary>A click on the row itself: the way leads over the indices.</summary>
    private void PointToIndices()
    {
        if (fullNote.IsActive)
            return;
        GameController.Instance.HintPanel.ShowHint(TextLookup.GetPlain("array_ds_hint"), 4);
        indexButtons.Shake();
    }
}
