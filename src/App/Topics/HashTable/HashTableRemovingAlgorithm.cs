namespace Merovane.App.Topics.HashTable;

/// <summary>The learner clicks an element of a filled table and follows its removal with Next.</summary>
public sealed class HashTableRemovingAlgorithm : BaseHashTableAlgorithm<RemovalState>
{
    private const float HintSeconds = 5;

    // Each one is put in front of those before: chains of four, three and two items, and one with a single item.
    private static readonly string[] Start = ["Xe", "Li", "Ir", "Au", "Rb", "O", "Ni", "Kr", "Ca", "Mg", "He", "Fe"];

    private readonly GlowArrows glowArrows = new();

    public HashTableRemovingAlgorithm()
        : base(new(Start.Select(ChemicalElement.Find).Aggregate(new HTable(), static (table, element) => table.PutAtStart(element))))
    {
        Object.Add(new SceneObject("Glow") { IsFree = true, Children = [glowArrows] });
        Dock.NextButton.Disable();
        Board.ItemClicked = Choose;
        Board.Fill(State.Table);
    }

    protected override void Show(RemovalState state)
    {
        GameController.Instance.HintPanel.HideHint();
        if (!Commands.IsIdle)
            glowArrows.Hide();
        Show(state.Table);
        Dock.NextButton.Allow(state.Chosen is not null, isWaiting: !Commands.IsIdle);
        // That an element is gone is said when it is gone.
        Dock.Say(state.Chosen is null && !Commands.IsIdle ? "" : state.Message.BuildMessage());
    }

    protected override void OnNext()
    {
        if (State.Chosen is not null)
            Commands.Do(State.Next(), State.Steps![State.Played]);
    }

    /// <summary>Another choice takes the place of the one before, so one Undo leads back to before any.</summary>
    private void Choose(ChemicalElement element)
    {
        if (!Commands.IsIdle)
            return;
        if (State.IsSearching)
        {
            GameController.Instance.HintPanel.ShowHint(TextLookup.GetPlain("hash_table_remove_click_on_next"), HintSeconds);
            return;
        }
        if (element == State.Chosen)
            return;
        var chosen = new RemovalState(State.Table) { Chosen = element, Steps = RemovalSteps.Write(Board, Function, glowArrows, State.Table, element) };
        // The marks belong to the choice, but nobody has to wait for them.
        if (State.Chosen is { } before)
        {
            Commands.Set(chosen);
            Board[before].Choose(false).Play();
        }
        else
            Commands.Do(chosen, Animations.Nothing);
        Board[element].Choose(true).Play();
    }
}
