namespace Merovane.App.Topics.HashTable;

/// <summary>The learner picks an element, sees at once where its key leads, and inserts it there.</summary>
public sealed class HashTableInsertionAlgorithm : BaseHashTableAlgorithm<InsertionState>
{
    private readonly ElementSlider slider;
    private readonly SmallActionButton insert;
    private bool hasMoved;

    public HashTableInsertionAlgorithm()
        : base(new(new HTable(), 0))
    {
        slider = new() { Moved = MoveTo };
        insert = new() { Name = "Insert", Style = ButtonStyle.Primary, Icon = "apply", CaptionKey = "button_insert", Callback = Insert };
        Dock.RightButton = insert;
        Dock.SliderRow.Add(slider);
        Dock.HasSliderRow = true;
        Function.Show(State.Element);
    }

    protected override void Show(InsertionState state)
    {
        hasMoved &= Commands.IsIdle;
        Show(state.Table);
        Function.Show(state.Element);
        slider.Show(state);
        ShowSlider(!state.Table.IsFull || !Commands.IsIdle);
        insert.Allow(state.CanInsert, isWaiting: !Commands.IsIdle);
        // What has been done is said when it is done.
        Dock.Say(Commands.IsIdle ? state.GetMessage(hasMoved).BuildMessage() : "");
    }

    /// <summary>While something moves the slider stays where it is.</summary>
    private void MoveTo(int position)
    {
        hasMoved |= Commands.IsIdle;
        Commands.Set(State.MoveTo(position));
        slider.Show(State);
    }

    private void Insert()
    {
        var after = State.Insert();
        Commands.Do(after, Board.PutAtStart(State.Element).Then(() =>
        {
            if (!after.Table.IsFull)
                return;
            ReviewRequester.MarkCurrentAlgorithmCompleted();
            GameController.Instance.ShowCheckTheCodeHint();
        }));
    }

    /// <summary>When all elements are in the table there is nothing left to pick.</summary>
    private void ShowSlider(bool isThere)
    {
        slider.FadeTo(isThere ? 1 : 0)(() => Dock.HasSliderRow = isThere);
        Dock.HasSliderRow |= isThere;
    }
}
