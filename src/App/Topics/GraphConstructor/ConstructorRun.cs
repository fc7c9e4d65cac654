using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.GraphConstructor;

/// <summary>Runs an algorithm on the drawn graph: lets the learner choose where it starts and, for a path, ends, then plays what was found.</summary>
public sealed class ConstructorRun : Component
{
    private const float HintSeconds = 4;
    private const float FlagTime = 0.25f;
    private const float FlagDepth = -0.1f;

    private readonly GraphComponentManager board;
    private readonly RunType type;
    private readonly Dock dock;
    private readonly Graph graph;
    private readonly FlagRoom room;
    private readonly Commands<RunState> commands;

    private readonly StartFlag[] flags =
    [
        new() { Text = TextLookup.Get("caption_start"), Alpha = 0 },
        new() { Text = TextLookup.Get("constructor_finish"), Icon = "flag-finish", Alpha = 0 },
    ];

    public ConstructorRun(GraphComponentManager board, RunType type, Dock dock)
    {
        (this.board, this.type, this.dock, graph, room) = (board, type, dock, board.ToGraph(), new(board));
        Object.AddAll([.. flags]);
        commands = Object.Attach(new Commands<RunState>(GoOnFrom([]), Show));
    }

    public void PlayNext()
    {
        var state = commands.State;
        if (!commands.IsIdle || state.IsFinished)
            return;
        commands.Do(state with { Played = state.Played + 1 }, state.Steps.Table[state.Played]);
        if (commands.State.IsFinished)
            ReviewRequester.MarkCurrentAlgorithmCompleted();
    }

    public void Undo() => commands.Undo();

    public void Restart() => commands.Reset();

    /// <summary>Leaves the graph as it was before.</summary>
    public void End()
    {
        commands.Reset();
        Destroy();
    }

    protected override void OnCreate() => Show(commands.State);

    /// <summary>Once all vertices are chosen that the algorithm asks for, it runs at once, and its steps are there.</summary>
    private RunState GoOnFrom(IReadOnlyList<int> chosen)
    {
        var steps = new RunSteps(board, graph, chosen);
        if (chosen.Count == type.ChoiceCount)
            type.Write(steps);
        LocalizedMessage message = chosen.Count == 0 ? type.InitialMessage
            : new(chosen.Count == type.ChoiceCount ? "gc_start_vertex_selected" : "gc_start_vertex_selected_1", graph[chosen[^1]]);
        return new(message, chosen, steps);
    }

    private void Choose(int vertex)
    {
        if (!commands.IsIdle)
            return;
        var chosen = commands.State.Chosen;
        if (chosen.Contains(vertex))
        {
            GameController.Instance.HintPanel.ShowHint(TextLookup.GetPlain("gc_you_cannot_select_the_same_vertex"), HintSeconds);
            return;
        }
        // The second half of a double click would choose the same vertex again.
        World.Current.Pointer.IgnoreSecondClick();
        var after = GoOnFrom([.. chosen, vertex]);
        commands.Do(after, Animations.AtOnce(() => Object.Add(after.Steps)).Then(Raise(flags[chosen.Count], board.Vertices[vertex])));
    }

    /// <summary>Nobody has to wait for the flag.</summary>
    private Animation Raise(StartFlag flag, GcVertex vertex) => Animations.AtOnce(() =>
    {
        flag.Position = Stage.ToWorld(room.Find(flag, vertex, flags.TakeWhile(other => other != flag))).WithZ(FlagDepth);
        flag.FadeTo(1, FlagTime).Play();
    });

    private void Show(RunState state)
    {
        GameController.Instance.HintPanel.HideHint();
        board.LetChoose(state.Chosen.Count < type.ChoiceCount ? Choose : null);
        dock.Say(state.BuildMessage());
        dock.UndoButton.Allow(commands.Count > 0, isWaiting: !commands.IsIdle);
        dock.NextButton.Allow(!state.IsFinished, isWaiting: !commands.IsIdle);
    }
}
