using Merovane.App.Topics.Graphs;
using static Merovane.Engine.Animations;

namespace Merovane.App.Tests.Topics.Graphs;

public sealed class GraphBoardTests : StageTest
{
    private readonly GraphBoard board;

    public GraphBoardTests()
    {
        World.Provide(new FontLibrary(FontFolder, "OpenSans-Regular SDF"));
        AppPrefs.Open();
        World.Root.AddAll([new LocalizationManager(), new StringXmlLoader()]);
        board = Add(new GraphBoard(ExampleGraphs.Dijkstra[0]));
        board.Show()(Note("shown"));
        Ticks(60);
    }

    [Fact]
    public void Only_what_is_explained_stays_bright_and_all_comes_back()
    {
        Assert.Equal(["shown"], Log);
        board.Focus(static vertex => vertex is 0 or 2, static edge => edge.From == 0)(Note("focused"));
        Ticks(20);

        Assert.Equal([1, 0.12f, 1, 0.12f, 0.12f, 0.12f], Enumerable.Range(0, 6).Select(vertex => board[vertex].Alpha));
        Assert.Equal([0, 0], board.Graph.Edges.Where(edge => board[edge].Alpha == 1).Select(static edge => edge.From));

        InTurn(board.Focus(static _ => false, static _ => false), board.FocusOnAll())(Note("bright"));
        Ticks(40);
        Assert.Equal(["shown", "focused", "bright"], Log);
        Assert.All(board.Graph.Edges, edge => Assert.Equal(1, board[edge].Alpha));
    }

    [Fact]
    public void The_visiting_flag_stands_where_it_was_called_last()
    {
        var flag = board.Object.Find<VertexFlag>()!;
        board.Flag(1)(Note("first"));
        Ticks(5);
        board.Flag(2)(Note("second"));
        Ticks(40);

        Assert.Equal((board[2].Position.X, board[2].Position.Y, 1f), (flag.Position.X, flag.Position.Y, flag.Alpha));
        board.Flag(null)(Note("gone"));
        Ticks(20);
        Assert.Equal(0, flag.Alpha);
        Assert.Equal(["shown", "first", "second", "gone"], Log);
    }
}
