using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ArrayExercises;

/// <summary>Looks for a value that the learner chooses, one step with each Next. Another value or other values can be chosen at any time.</summary>
public sealed class ArraySearch : UiEventListener, IArrayChangeListener
{
    private const int MaxValue = 99;

    private readonly SearchBoard board;
    private readonly Action<IReadOnlyList<int>, int, StepTable> writeSteps;
    private readonly bool isSorted;
    private readonly ExerciseFrame frame;
    private readonly Dock dock = new();
    private readonly SelectValueDialog valueDialog = new(MaxValue);
    private readonly ArraySelectValuesDialog valuesDialog = new(SearchBoard.Count, MaxValue);
    private readonly Commands<Search> commands;

    /// <param name="values">The first row.</param>
    /// <param name="isSorted">Only rows that never fall can be searched.</param>
    public ArraySearch(string titleKey, SearchBoard board, IReadOnlyList<int> values, bool isSorted, Action<IReadOnlyList<int>, int, StepTable> writeSteps, params IReadOnlyList<SceneObject> pages)
    {
        (this.board, this.writeSteps, this.isSorted) = (board, writeSteps, isSorted);
        commands = Object.Attach(new Commands<Search>(new(values, "array_start_linear_search", new StepTable(), 0), Show));
        // The first row takes half a second, and no search comes with it.
        dock.NextButton.Disable();
        dock.LeftButton = new SmallActionButton { Name = "Search", Style = ButtonStyle.Secondary, Icon = "search", CaptionKey = "array_exercise_search", Callback = AskForValue };
        var help = new HelpDialog(pages);
        frame = new(titleKey, dock, help, FrameButton.Create("Values", "manual", 1158, AskForValues));
        valueDialog.SetOkAction(LookFor);
        valuesDialog.SetOkAction(Take);
        Object.AddAll([board, frame, valueDialog, valuesDialog, help]);
    }

    void IArrayChangeListener.OnArray(IReadOnlyList<int> values)
    {
        var fall = Enumerable.Range(1, values.Count - 1).FirstOrDefault(i => values[i] < values[i - 1]);
        if (fall == 0)
        {
            valuesDialog.EnableOkButton();
            valuesDialog.HideErrorPanel();
            return;
        }
        valuesDialog.DisableOkButton();
        valuesDialog.ShowErrorPanel(TextLookup.FormatPlain("array_is_not_sorted_at", fall - 1, fall));
    }

    protected override void OnReady() => commands.Do(commands.State, frame.Show().Then(board.Show(commands.State.Values)));

    protected override void OnNext()
    {
        var search = commands.State;
        if (commands.IsIdle && search.HasNext)
            commands.Do(search with { Played = search.Played + 1 }, search.Steps[search.Played]);
    }

    private void Show(Search search)
    {
        dock.Say((search.Steps.MessageAfter(search.Played) ?? search.StartMessage).BuildMessage());
        dock.NextButton.Allow(search.HasNext, isWaiting: !commands.IsIdle);
    }

    private void AskForValue()
    {
        valueDialog.Show();
        valueDialog.GenerateRandom();
        valueDialog.SetTitle(TextLookup.GetPlain("array_set_value_to_find"));
    }

    private void LookFor(int value)
    {
        valueDialog.Hide();
        var steps = new StepTable();
        writeSteps(commands.State.Values, value, steps);
        // Nobody has to wait until the value is named.
        Start(new(commands.State.Values, "array_linear_search_next_button", steps, 0), AtOnce(() => board.Begin(value).Play()));
    }

    private void AskForValues()
    {
        var values = AppUtils.RandomSample(0, MaxValue - 1, SearchBoard.Count);
        valuesDialog.Show(isSorted ? [.. values.Order()] : values);
        if (!isSorted)
            return;
        valuesDialog.HideDecreaseButton();
        valuesDialog.SetArrayChangeListener(this);
    }

    private void Take(List<int> values)
    {
        valuesDialog.Hide();
        Start(new(values, "array_start_linear_search", new StepTable(), 0), board.Show(values));
    }

    /// <summary>What still moves belongs to the search before: it ends at once, and nobody hears of it later.</summary>
    private void Start(Search search, Animation begin)
    {
        commands.Forget();
        commands.Do(search, begin);
    }

    /// <summary>A row, and how far the search in it has come.</summary>
    private sealed record Search(IReadOnlyList<int> Values, string StartMessage, StepTable Steps, int Played)
    {
        public bool HasNext => Played < Steps.Count;
    }
}
