using static Merovane.App.Topics.SearchTrees.BstCanvasMode;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>Lets the learner insert and delete keys, and play each operation step by step.</summary>
public sealed class TreeActivity : UiEventListener
{
    private const float HintSeconds = 5;

    private readonly TreeModel emptyTree;
    private readonly BstTree board;
    private readonly BstCanvas canvas;
    private readonly Commands<TreeViewState> commands;
    private readonly FixCaseDialog fixCaseDialog = new();
    private readonly Dialog exitQuestion = new() { StringId = "tree_exit_question" };

    public TreeActivity(TreeModel emptyTree, BstTree board)
    {
        this.emptyTree = emptyTree;
        this.board = board;
        canvas = new BstCanvas
        {
            KeyChosen = ChooseKey, Add = Add, Apply = Apply, Done = Finish, Cancel = Cancel, Delete = Delete, Why = ShowWhy,
            FixCaseClicked = () => fixCaseDialog.Show(State.IsInsertion, State.FixCase),
        };
        commands = Object.Attach(new Commands<TreeViewState>(new(emptyTree), Show));
        board.NodeClicked = OnNodeClicked;
        exitQuestion.SetOkAction(GameManager.Instance.StopCurrentScene);
        Object.AddAll([new BoardGround(Deselect) { Position = (0, 0, 1) }, canvas, fixCaseDialog, exitQuestion]);
        Object.Add(new OperationLog { TitleKey = "tree_operations_activity", EmptyKey = "tree_no_actions_yet", Operations = () => State.Log });
    }

    private TreeViewState State => commands.State;

    protected override void OnReady() => Show(State);

    protected override void OnRandom()
    {
        var state = WorkedExample.Take<TreeExample>()?.Begin(emptyTree) ?? TreeExample.BeginRandom(emptyTree);
        board.Build(state.Tree);
        if (state.IsInsertion)
            board.Preview(state.Tree, state.Key!.Value);
        else
            board.Select(state.Key);
        commands.Set(state);
    }

    protected override void OnNext()
    {
        if (State is { Mode: DeleteExample, Steps: null })
            Delete();
        else if (State.StepsLeft > 0)
            commands.Do(State with { Played = State.Played + 1 }, State.Steps![State.Played]);
    }

    protected override void OnUndo() => commands.Undo();

    protected override void OnCodeClosed() => Show(State);

    protected override void OnBack()
    {
        if (!State.IsEmptyAtRest)
            exitQuestion.Show();
    }

    /// <summary>Begins with any key that fits, or with one that does not where none is left.</summary>
    private void Add()
    {
        var keys = State.Tree.FreeKeys.Where(State.Tree.CanTake).DefaultIfEmpty(State.Tree.FreeKeys.First()).ToList();
        ChooseKey(keys[AppUtils.RandomUpTo(keys.Count - 1)], isFinal: true);
    }

    /// <summary>Shows where a key would hang, and says why there.</summary>
    private void ChooseKey(int key, bool isFinal)
    {
        if (!commands.IsIdle)
            return;
        board.Preview(State.Tree, key);
        commands.Set(State with { Mode = Insert, Key = key, Message = State.ExplainKey(key, isFinal) });
    }

    private void Cancel()
    {
        board.HidePreview();
        Rest("tree_to_add_node");
    }

    private void Apply() => Begin(State, TreeSteps.Insert(board, State.Tree, State.Key!.Value));

    private void Delete() =>
        Begin(State with { Mode = State.Mode == DeleteExample ? DeleteExample : BstCanvasMode.Delete }, TreeSteps.Delete(board, State.Tree, State.Key!.Value));

    private void Begin(TreeViewState state, TreeSteps steps) =>
        commands.Do(state with { Tree = steps.Tree, Steps = steps, Played = 1, EmptyKey = "tree_empty_deletion_pending" }, steps[0]);

    private void Finish()
    {
        commands.Forget();
        board.ClearMarks().Play();
        if (State.IsInsertion)
            Rest("tree_to_add_another_node", TreeOperation.Inserted(State.Key!.Value));
        else
            Rest("tree_to_add_node", TreeOperation.Deleted(State.Key!.Value));
    }

    private void Rest(string messageKey, params Operation[] done) => commands.Set(new(State.Tree)
    {
        Message = new(State.Tree.Root is null ? "tree_to_add_first_node" : State.Tree.IsFull ? "tree_all_nodes_added" : messageKey),
        EmptyKey = done.Length > 0 ? "tree_empty_deletion_complete" : "tree_is_empty",
        Log = [.. State.Log, .. done],
    });

    private void OnNodeClicked(int key)
    {
        if (!commands.IsIdle || State.IsChoosingKey && !State.Tree.HasRoom)
            return;
        if (State.Mode != Observe)
        {
            GameController.Instance.HintPanel.ShowHint(State.ExplainClick(key), HintSeconds);
            return;
        }
        board.Select(key);
        commands.Set(State with { Key = key, Message = new("tree_delete_selected_node") });
    }

    private void Deselect()
    {
        if (!commands.IsIdle || State is not { Mode: Observe, Key: not null })
            return;
        board.Select(null);
        Rest("tree_to_add_node");
    }

    private void ShowWhy() => GameManager.Instance.InfoDialog.ShowStaticStretchableText("tree_dialog_no_more_insertion_allowed");

    private void Show(TreeViewState state)
    {
        GameController.Instance.HintPanel.HideHint();
        canvas.Show(state, isWaiting: !commands.IsIdle);
        GameController.Instance.InterceptsBack = !state.IsEmptyAtRest;
    }
}
