namespace Merovane.App.Topics.HashTable;

/// <summary>What both scenes of the hash table show and do: the table, the hash function and the dock, and Undo for whatever the learner does.</summary>
public abstract class BaseHashTableAlgorithm<TState> : UiEventListener
{
    private readonly Tag emptyNotice = new()
    {
        Name = "Empty notice", Position = (Stage.Width / 2, 347), TextSize = 28, Text = TextLookup.GetPlain("hash_table_is_empty"), Alpha = 0,
    };

    protected BaseHashTableAlgorithm(TState start)
    {
        Commands = Object.Attach(new Commands<TState>(start, Show));
        Object.AddAll([Board, Function, new Canvas { Children = [emptyNotice, Dock] }]);
    }

    protected Commands<TState> Commands { get; }

    protected TState State => Commands.State;

    protected HashBoard Board { get; } = new();

    protected HashFunction Function { get; } = new();

    protected Dock Dock { get; } = new();

    protected override void OnReady() => Show(State);

    protected override void OnUndo() => Commands.Undo();

    /// <summary>Sets everything beside the board to a state.</summary>
    protected abstract void Show(TState state);

    /// <summary>Says whether the table is empty, and what Undo can do. A notice that was to come and shall go in the same moment goes.</summary>
    protected void Show(HTable table)
    {
        emptyNotice.FadeTo(table.IsEmpty && Commands.IsIdle ? 1 : 0).Play();
        Dock.UndoButton.Allow(Commands.Count > 0, isWaiting: !Commands.IsIdle);
    }
}
