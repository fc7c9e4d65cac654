namespace Merovane.App.Topics.GraphConstructor;

/// <summary>Lets the learner draw a graph.</summary>
public sealed class GraphConstructorViewModel : UiEventListener
{
    private const string EmptyBoardKey = "ShowGcCanvasEmptyTextKey3";
    private const float HintSeconds = 4;
    private const float ButtonsLeft = 1062;

    private readonly GraphComponentManager graph;
    private readonly GraphConstructorCanvas canvas;
    private readonly UndoPanel undoPanel;
    private readonly Tag emptyNotice;
    private readonly GcMatrixDialog matrixDialog = new();
    private readonly SelectSignedValueDialog weightDialog = new();
    private readonly Dialog changeQuestion = new() { StringId = "constructor_change_question" };
    private readonly Dialog clearQuestion = new() { StringId = "constructor_clear_question" };
    private readonly Dialog exitQuestion = new() { StringId = "constructor_exit_question" };
    private ConstructorAlgoType wishedType = ConstructorAlgoType.DfsBfs;

    public GraphConstructorViewModel()
    {
        var title = TextLookup.GetPlain("graph_constructor_title");
        var topPanel = new TopPanelCanvas();
        topPanel.SetTitle(title);
        topPanel.SetBackButtonClickListener(GameController.Instance.OnBackClicked);
        undoPanel = new() { Position = ((TopPanelCanvas.EndOf(title) + ButtonsLeft) / 2, 24) };
        graph = new() { Joined = Join, Deleted = undoPanel.Show };
        var help = new HelpDialog(ConstructorPages.CreateDrawing(), ConstructorPages.CreateKinds());
        canvas = new() { TypeChosen = ChooseType, ModeChanged = SetMode, Clear = AskToClear, Help = () => help.Show() };
        emptyNotice = new()
        {
            Name = "Empty notice", Position = Stage.ToWorld(DrawingBoardBounds.Board.Middle), TextSize = 28, MaxWidth = 1180,
            Text = TextLookup.GetPlain("constructor_empty_board"), IsActive = !AppPrefs.HasKey(EmptyBoardKey),
        };
        AnswerDialogs();
        Object.AddAll([
            new DrawingBoard { Pressed = OnBoardPressed }, emptyNotice, graph,
            new Canvas { Order = Layers.Topic, Children = [topPanel, canvas, undoPanel, FrameButton.Create("Matrix", "matrix", 1158, ShowMatrix)] },
            help, matrixDialog, weightDialog, changeQuestion, clearQuestion, exitQuestion]);
    }

    protected override void OnReady()
    {
        GameController.Instance.InterceptsBack = true;
        canvas.Choose(graph.Type);
    }

    protected override void OnBack()
    {
        graph.StopDrawing();
        exitQuestion.Show();
    }

    private void AnswerDialogs()
    {
        weightDialog.SetOkAction(weight =>
        {
            weightDialog.Hide();
            graph.Edges[^1].Weight = weight;
        });
        weightDialog.SetCancelAction(() => graph.TakeAway(graph.Edges[^1]));
        changeQuestion.SetOkAction(() =>
        {
            changeQuestion.Hide();
            Clear();
            SetType(wishedType);
        });
        changeQuestion.SetCancelAction(canvas.SwitchToAddMode);
        clearQuestion.SetOkAction(() =>
        {
            clearQuestion.Hide();
            Clear();
        });
        exitQuestion.SetOkAction(GameManager.Instance.StopCurrentScene);
    }

    private void OnBoardPressed(Vector3 place)
    {
        if (!graph.IsDeleting)
            AddVertex(place);
        else if (graph.Vertices.Count == 0)
            canvas.SwitchToAddMode();
    }

    private void AddVertex(Vector3 place)
    {
        if (graph.IsFull)
        {
            GameController.Instance.HintPanel.ShowHint(TextLookup.FormatPlain("gc_max_vertex_hint", graph.Vertices.Count), HintSeconds);
            return;
        }
        graph.AddVertex(place);
        // Whoever has drawn once knows how.
        AppPrefs.SetBool(EmptyBoardKey, true);
        emptyNotice.IsActive = false;
    }

    private void Join(GcVertex start, GcVertex end)
    {
        if (graph.AreJoined(start, end))
            return;
        var edge = graph.AddEdge(start, end);
        if (graph.Type.Weights is not { } range)
            return;
        weightDialog.SetRange(range.Min, range.Max);
        weightDialog.Show();
        weightDialog.GenerateRandom();
        weightDialog.SetTitle(TextLookup.FormatPlain("gc_weight_of_edge", edge.Name));
    }

    private void SetMode(bool isDeleting)
    {
        if (!isDeleting)
            undoPanel.Hide();
        graph.IsDeleting = isDeleting;
    }

    /// <summary>Edges of another kind cannot stay; vertices can.</summary>
    private void ChooseType(ConstructorAlgoType type)
    {
        undoPanel.Hide();
        wishedType = type;
        if (graph.Edges.Count == 0)
            SetType(type);
        else if (type != graph.Type)
            changeQuestion.Show();
    }

    private void SetType(ConstructorAlgoType type)
    {
        canvas.SwitchToAddMode();
        graph.Type = type;
        canvas.Choose(type);
    }

    private void AskToClear()
    {
        if (graph.Vertices.Count > 0)
            clearQuestion.Show();
    }

    private void Clear()
    {
        undoPanel.Hide();
        graph.Clear();
        canvas.SwitchToAddMode();
    }

    private void ShowMatrix()
    {
        if (graph.Vertices.Count > 1)
            matrixDialog.Show(graph.ToGraph(), graph.Type.Weights is not null);
    }
}
