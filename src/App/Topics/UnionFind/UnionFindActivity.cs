using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.UnionFind;

/// <summary>Lets the learner unite the sets of two elements, again and again, and play each union step by step.</summary>
public sealed class UnionFindActivity : UiEventListener
{
    private const float HintSeconds = 5;

    private readonly UnionFindBoard board;
    private readonly UnionFindCanvas canvas;
    private readonly Commands<UnionFindState> commands;

    public UnionFindActivity(UnionFindBoard board, UnionFindState start)
    {
        this.board = board;
        canvas = new UnionFindCanvas { Unite = Unite, Done = Finish };
        commands = Object.Attach(new Commands<UnionFindState>(start, Show));
        board.NodeClicked = OnNodeClicked;
        board.Choose(start.First, start.Second);
        Object.AddAll([new BoardGround(ClearChoice) { Position = (0, 0, 1) }, canvas]);
        Object.Add(new OperationLog { TitleKey = "union_operations_activity", EmptyKey = "union_no_actions_yet", Operations = () => State.Log });
    }

    private UnionFindState State => commands.State;

    protected override void OnReady() => Start();

    protected override void OnRandom() => Start();

    protected override void OnNext()
    {
        if (State.StepsLeft > 0)
            commands.Do(State with { Played = State.Played + 1 }, AtOnce(() => board.Choose()).Then(State.Running!.Steps[State.Played]));
    }

    protected override void OnUndo() => commands.Undo();

    private void Start()
    {
        Show(State);
        board.FadeTo(1).Play();
    }

    private void Unite()
    {
        if (!commands.IsIdle || !State.CanUnite)
            return;
        var union = UnionFindSteps.Unite(board, State.Sets, State.First!.Value, State.Second!.Value);
        // The way back leads to a board on which nothing is chosen.
        ClearChoice();
        commands.Do(State with { Running = union, Played = 1 }, union.Steps[0]);
    }

    private void Finish()
    {
        if (!commands.IsIdle || State.Running is not { } done)
            return;
        commands.Forget();
        board.HideRoots().Play();
        commands.Set(new(done.After) { Message = done.After.IsOneSet ? "uf_all_nodes_merged" : "uf_initial_message", Log = [.. State.Log, done.LogEntry] });
    }

    private void OnNodeClicked(int element)
    {
        if (!commands.IsIdle)
            return;
        // The second half of a double click would give up what the first one has chosen.
        World.Current.Pointer.IgnoreSecondClick();
        if (State.ExplainRefusal(element) is { } hint)
            GameController.Instance.HintPanel.ShowHint(TextLookup.GetPlain(hint), HintSeconds);
        else
            Choose(State.Toggle(element));
    }

    /// <summary>Takes a hint away, too.</summary>
    private void ClearChoice()
    {
        GameController.Instance.HintPanel.HideHint();
        if (State.Running is null)
            Choose(State with { First = null, Second = null });
    }

    private void Choose(UnionFindState state)
    {
        if (!commands.IsIdle)
            return;
        board.Choose(state.First, state.Second);
        commands.Set(state);
    }

    private void Show(UnionFindState state)
    {
        GameController.Instance.HintPanel.HideHint();
        canvas.Show(state, isWaiting: !commands.IsIdle);
    }
}
