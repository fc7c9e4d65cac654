namespace Merovane.App.Topics.GraphConstructor;

/// <summary>Lets the learner draw a graph.</summary>
public sealed class GraphConstructorViewModel : UiEventListener
{
    private const string EmptyBoardKey = "ShowGcCanvasEmptyTextKey3";
    private const float HintSeconds = 4;

    private readonly GraphComponentManager graph;
    private readonly Tag emptyNotice;
    private readonly Dialog exitQuestion = new() { StringId = "constructor_exit_question" };

    public GraphConstructorViewModel()
    {
        graph = new() { Joined = Join };
        emptyNotice = new()
        {
            Name = "Empty notice", Position = Stage.ToWorld(DrawingBoardBounds.Board.Middle), TextSize = 28, MaxWidth = 1180,
            Text = TextLookup.GetPlain("constructor_empty_board"), IsActive = !AppPrefs.HasKey(EmptyBoardKey),
        };
        var help = new HelpDialog(ConstructorPages.CreateDrawing());
        var topPanel = new TopPanelCanvas();
        topPanel.SetTitle(TextLookup.GetPlain("graph_constructor_title"));
        topPanel.SetBackButtonClickListener(GameController.Instance.OnBackClicked);
        exitQuestion.SetOkAction(GameManager.Instance.StopCurrentScene);
        Object.AddAll([
            new DrawingBoard { Pressed = Add }, emptyNotice, graph,
            new Canvas { Order = Layers.Topic, Children = [topPanel, FrameButton.Create("Info", "help", 1238, () => help.Show())] },
            help, exitQuestion]);
    }

    protected override void OnReady() => GameController.Instance.InterceptsBack = true;

    protected override void OnBack()
    {
        graph.StopDrawing();
        exitQuestion.Show();
    }

    private void Add(Vector3 place)
    {
        if (graph.IsFull)
        {
            AppUtils.ShowTimedHint(TextLookup.FormatPlain("gc_max_vertex_hint", graph.Vertices.Count), HintSeconds);
            return;
        }
        graph.AddVertex(place);
        // Whoever has drawn once knows how.
        AppPrefs.SetBool(EmptyBoardKey, true);
        emptyNotice.IsActive = false;
    }

    private void Join(GcVertex start, GcVertex end)
    {
        if (!graph.AreJoined(start, end))
            graph.AddEdge(start, end);
    }
}
