namespace Merovane.App.Topics.GraphConstructor;

/// <summary>Lets the learner draw a graph: asks for weights, and before a whole graph is lost.</summary>
public sealed class GraphEditor : Component
{
    /// <summary>How long drawing and running take to give way to each other.</summary>
    public const float FadeTime = 1 / 12f;

    private const string EmptyBoardKey = "ShowGcCanvasEmptyTextKey3";
    private const float HintSeconds = 4;

    private readonly GraphConstructorCanvas canvas;
    private readonly DrawingBoard board;
    private readonly SelectSignedValueDialog weightDialog = new();
    private readonly Dialog changeQuestion = new() { StringId = "constructor_change_question" };
    private readonly Dialog clearQuestion = new() { StringId = "constructor_clear_question" };
    private readonly Tag emptyNotice = new()
    {
        Name = "Empty notice", Position = Stage.ToWorld(DrawingBoardBounds.Board.Middle), TextSize = 28, MaxWidth = 1180,
        Text = TextLookup.GetPlain("constructor_empty_board"), IsActive = !AppPrefs.HasKey(EmptyBoardKey),
    };

    private ConstructorAlgoType wishedType = ConstructorAlgoType.DfsBfs;

    public GraphEditor()
    {
        canvas = new() { TypeChosen = ChooseType, ModeChanged = SetMode, Clear = AskToClear };
        board = new() { Pressed = OnBoardPressed };
        Graph = new() { Joined = Join, Deleted = canvas.UndoPanel.Show };
        canvas.Choose(Graph.Type);
        AnswerDialogs();
        Object.AddAll([board, emptyNotice, Graph, canvas, weightDialog, changeQuestion, clearQuestion]);
    }

    public GraphComponentManager Graph { get; }

    /// <summary>The learner wants an algorithm to run on the graph.</summary>
    public Action Apply { init => canvas.Apply = value; }

    public void Show()
    {
        canvas.Show(FadeTime);
        board.FadeTo(1, FadeTime).Play();
        Graph.Edit(isDeleting: false);
    }

    /// <summary>Leaves the graph to somebody else.</summary>
    public void Hide()
    {
        canvas.Hide(FadeTime);
        board.FadeTo(0, FadeTime).Play();
    }

    public void SwitchToAddMode() => canvas.SwitchToAddMode();

    private void AnswerDialogs()
    {
        weightDialog.SetOkAction(weight =>
        {
            weightDialog.Hide();
            Graph.Weigh(Graph.Edges[^1], weight);
        });
        weightDialog.SetCancelAction(() => Graph.TakeAway(Graph.Edges[^1]));
        changeQuestion.SetOkAction(() =>
        {
            changeQuestion.Hide();
            Clear();
            SetType(wishedType);
        });
        changeQuestion.SetCancelAction(SwitchToAddMode);
        clearQuestion.SetOkAction(() =>
        {
            clearQuestion.Hide();
            Clear();
        });
    }

    private void OnBoardPressed(Vector3 place)
    {
        if (Graph.IsDeleting && Graph.Vertices.Count == 0)
            SwitchToAddMode();
        // On an edge a vertex looks like a stop on the way, and whoever presses a weight does not mean to put one there.
        else if (!Graph.IsDeleting && !Graph.HasWeightAt(place))
            AddVertex(place);
    }

    private void AddVertex(Vector3 place)
    {
        if (Graph.IsFull)
        {
            GameController.Instance.HintPanel.ShowHint(TextLookup.FormatPlain("gc_max_vertex_hint", Graph.Vertices.Count), HintSeconds);
            return;
        }
        Graph.AddVertex(place);
        HideHint();
        // Whoever has drawn once knows how.
        AppPrefs.SetBool(EmptyBoardKey, true);
        emptyNotice.IsActive = false;
    }

    private void Join(GcVertex start, GcVertex end)
    {
        if (Graph.AreJoined(start, end))
            return;
        var edge = Graph.AddEdge(start, end);
        if (Graph.Type.Weights is not { } range)
            return;
        weightDialog.SetRange(range.Min, range.Max);
        weightDialog.Show();
        weightDialog.GenerateRandom();
        weightDialog.SetTitle(TextLookup.FormatPlain("gc_weight_of_edge", edge.Name));
    }

    private void SetMode(bool isDeleting)
    {
        HideHint();
        if (!isDeleting)
            canvas.UndoPanel.Hide();
        Graph.Edit(isDeleting);
    }

    /// <summary>Edges of another kind cannot stay; vertices can.</summary>
    private void ChooseType(ConstructorAlgoType type)
    {
        HideHint();
        canvas.UndoPanel.Hide();
        wishedType = type;
        if (Graph.Edges.Count == 0)
            SetType(type);
        else if (type != Graph.Type)
            changeQuestion.Show();
    }

    private void SetType(ConstructorAlgoType type)
    {
        SwitchToAddMode();
        Graph.Type = type;
        canvas.Choose(type);
    }

    private void AskToClear()
    {
        if (Graph.Vertices.Count > 0)
            clearQuestion.Show();
    }

    private void Clear()
    {
        canvas.UndoPanel.Hide();
        Graph.Clear();
        SwitchToAddMode();
    }

    /// <summary>What it says of the graph may be no longer true.</summary>
    private static void HideHint() => GameController.Instance.HintPanel.HideHint();
}
