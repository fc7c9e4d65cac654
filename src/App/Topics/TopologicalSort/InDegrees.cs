using Merovane.App.Topics.Graphs;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.TopologicalSort;

/// <summary>The number at each vertex: how many edges lead to it. The difference rises beside a number that changes.</summary>
public sealed class InDegrees : Component
{
    private const float FadeTime = 0.2f;
    private const float RisingSpeed = 0.25f;
    private static readonly Vector3 Start = (59 / Stage.UnitsPerWorldUnit, -33 / Stage.UnitsPerWorldUnit, -0.05f);

    private readonly GraphBoard board;
    private readonly Tag difference = new() { TextSize = 20, MaxWidth = 38, Alpha = 0 };

    public InDegrees(GraphBoard board)
    {
        this.board = board;
        Object.Add(difference);
    }

    private IEnumerable<Node> Vertices => Enumerable.Range(0, board.Graph.Count).Select(vertex => board[vertex]);

    public Animation Show() => Together(Vertices.Select(static vertex => vertex.Mark("0")));

    public Animation Hide() => Together(Vertices.Select(static vertex => vertex.Mark(null)));

    public Animation CountUp(int vertex, int inDegree) => Change(board[vertex], inDegree, "+1");

    public Animation CountDown(int vertex, int inDegree) => Change(board[vertex], inDegree, AppUtils.NumberText(-1));

    private Animation Change(Node vertex, int inDegree, string text) => done =>
    {
        var start = vertex.Position + Start;
        (difference.Text, difference.Position, difference.Alpha) = (text, start, 0);
        Together(
            vertex.Mark($"{inDegree}"),
            difference.MoveTo(start + (0, 2 * FadeTime * RisingSpeed * Moves.UnitSpeed), RisingSpeed),
            difference.FadeTo(1, FadeTime).Then(difference.FadeTo(0, FadeTime)))(done);
    };
}
