namespace Merovane.App.Topics.GraphConstructor;

/// <summary>Lets the learner draw a graph, run algorithms on it, and come back to change it.</summary>
public sealed class GraphConstructorViewModel : UiEventListener
{
    private const float HintSeconds = 4;

    private readonly GraphEditor editor;
    private readonly RunCanvas runCanvas;
    private readonly TopPanelCanvas topPanel = new();
    private readonly GcMatrixDialog matrixDialog = new();
    private readonly Dialog exitQuestion = new() { StringId = "constructor_exit_question" };
    private ConstructorRun? run;

    public GraphConstructorViewModel()
    {
        editor = new() { Apply = Apply };
        runCanvas = new() { Restart = () => run?.Restart(), Switched = Start };
        topPanel.SetBackButtonClickListener(GameController.Instance.OnBackClicked);
        exitQuestion.SetOkAction(GameManager.Instance.StopCurrentScene);
        Object.AddAll([
            // This paper stays white while one face gives way to the other; each has its own shadow.
            new Canvas { Children = [GraphConstructorCanvas.CreatePaper(), topPanel, FrameButton.Create("Matrix", "matrix", 1158, ShowMatrix)] },
            editor, runCanvas, matrixDialog, exitQuestion]);
    }

    private GraphComponentManager Graph => editor.Graph;

    protected override void OnReady()
    {
        GameController.Instance.InterceptsBack = true;
        ShowTitle("graph_constructor_title");
    }

    protected override void OnNext() => run?.PlayNext();

    protected override void OnUndo() => run?.Undo();

    protected override void OnBack()
    {
        if (run is null)
        {
            Graph.StopDrawing();
            exitQuestion.Show();
            return;
        }
        run.End();
        run = null;
        ShowTitle("graph_constructor_title");
        editor.Show();
        runCanvas.Hide(GraphEditor.FadeTime);
        // The second half of a double click would ask whether to leave the graph.
        World.Current.Pointer.IgnoreSecondClick();
    }

    private void Apply()
    {
        editor.SwitchToAddMode();
        if (FindObstacle() is { } hintKey)
        {
            GameController.Instance.HintPanel.ShowHint(TextLookup.GetPlain(hintKey), HintSeconds);
            return;
        }
        editor.Hide();
        runCanvas.Show(GraphEditor.FadeTime);
        var type = runCanvas.Prepare(Graph.Type);
        Start(type);
    }

    /// <summary>The key of the hint why no algorithm can run yet.</summary>
    private string? FindObstacle() => Graph.Vertices.Count switch
    {
        0 => "gc_canvas_empty",
        1 => "gc_dijkstra_you_need_at_least_two_vertex",
        _ when Graph.Type == ConstructorAlgoType.Mst && !Graphs.GraphWalk.ReachesAll(Graph.ToGraph()) => "gc_graph_disconnected",
        _ => null,
    };

    private void Start(RunType type)
    {
        run?.End();
        Object.Add(run = new ConstructorRun(Graph, type, runCanvas.Dock));
        ShowTitle(type.TitleKey);
    }

    private void ShowTitle(string key) => topPanel.SetTitle(TextLookup.GetPlain(key));

    private void ShowMatrix()
    {
        if (Graph.Vertices.Count > 1)
            matrixDialog.Show(Graph.ToGraph(), Graph.Type.Weights is not null);
    }
}
