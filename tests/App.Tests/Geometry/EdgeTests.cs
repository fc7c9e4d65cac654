namespace Merovane.App.Tests;

public sealed class EdgeTests : StageTest
{
    private readonly Edge edge = new();

    public EdgeTests() => World.Root.Add(edge);

    [Fact]
    public void An_edge_grows_out_of_its_start_at_its_own_depth()
    {
        edge.SetZToInitialValue();
        edge.SetShowCallback(Note("grown"));
        edge.Show((0.5f, 0, 7), Note("done"));
        Assert.Equal(new Vector3(0.25f, 0, 0.1f), edge[1]);
        Ticks(2);
        Assert.Equal(new Vector3(0.5f, 0, 0.1f), edge[1]);
        Assert.Equal(["grown", "done"], Log);
    }

    [Fact]
    public void Both_ends_move_on_their_own_and_the_newest_move_of_each_wins()
    {
        edge.MoveStartPositionTo((0, 3), 10, Note("start"));
        edge.MoveEndPositionTo((6, 0), 10, Note("end"));
        edge.MoveEndPositionSmoothlyTo((0, 0), 90, Note("back"));
        Assert.Equal(["end"], Log);
        Ticks(4);
        Assert.Equal(["end", "back", "start"], Log);
        Assert.Equal((new Vector3(0, 3), new Vector3(0, 0)), (edge[0], edge[1]));
    }

    [Fact]
    public void A_colour_drifts_until_it_is_there_or_somebody_sets_it()
    {
        var (dim, lit) = (new Color(1, 0, 0, 0.5f), Color.Black);
        edge.SetColorAnimation(dim, 4);
        Assert.Equal(1 - 4 / 60f, edge.GetColor().G, 4);
        Ticks(200);
        Assert.Equal(dim, edge.GetColor());
        Assert.False(World.IsMoving);

        edge.SetColorAnimation(Color.White, 4);
        edge.SetColor(lit);
        Ticks(5);
        Assert.Equal(lit, edge.GetColor());
    }

    [Fact]
    public void An_edge_that_is_off_is_left_alone_and_calls_back()
    {
        edge.IsActive = false;
        edge.AnimateToTransparent(1, Note("out"));
        Assert.Equal(["out"], Log);
        Assert.Equal(1, edge.Alpha);
        edge.SetActiveWithAnimation();
        Ticks(10);
        Assert.InRange(edge.Alpha, 0.5f, 0.6f);
    }

    [Fact]
    public void Edges_grow_out_of_the_middle_or_out_of_a_vertex()
    {
        Vertex a = new("A", (0, 0)), b = new("B", (4, 2));
        Tweens.GrowEdgeFromMiddle(edge, a, b, 5, Note("middle"));
        Assert.Equal("AB", edge.Name);
        Assert.Equal(new Vector3(4, 2), edge[0] + edge[1] with { Z = -0.1f });
        Ticks(60);
        Assert.Equal((new Vector3(0, 0, 0.1f), new Vector3(4, 2, 0.1f)), (edge[0], edge[1]));

        Tweens.GrowEdgeToPoint(edge, a, b, (3, 3, 7), 5, Note("vertex"));
        Ticks(60);
        Assert.Equal(new Vector3(3, 3, 0.1f), edge[1]);
        Assert.Equal(["middle", "vertex"], Log);
        Assert.Equal("start vertex == end vertex, A, A", Assert.Throws<InvalidOperationException>(() => Tweens.GrowEdgeFromMiddle(edge, a, a, 5)).Message);
    }

    private sealed record Vertex(string Label, Vector3 Place) : IVertex
    {
        public Vector3 GetPosition() => Place;

        public override string ToString() => Label;
    }
}
