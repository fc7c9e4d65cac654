namespace Merovane.App.Tests;

public sealed class NodeTests : StageTest
{
    private readonly Node root = new() { Name = "root", Text = "7" };
    private readonly Node left = new() { Name = "left", Position = (-4, -2) };
    private readonly Node right = new() { Name = "right", Position = (4, -2) };
    private readonly Link link;
    private readonly SceneObject board;

    public NodeTests()
    {
        World.Provide(new FontLibrary(FontFolder, "OpenSans-Regular SDF"));
        link = new Link(root, left) { Tag = { Text = "5" } };
        board = new SceneObject { Children = [link, root, left, right] };
        World.Scenes.Add("board", () => board);
        World.Scenes.Load("board");
        Ticks(1);
    }

    public static TheoryData<string> Changes => ["look", "mark", "glide", "grow", "highlight", "lead", "cover", "words"];

    [Theory]
    [MemberData(nameof(Changes))]
    public void Whatever_changes_goes_back_with_its_film(string change)
    {
        var before = Look();
        var film = new Film(root);
        film.Start();
        Play(change switch
        {
            "look" => root.ChangeLook(NodeLook.Visited with { Badge = Badge.Settled }),
            "mark" => root.Mark("P").Then(root.Mark("G", Palette.Look)),
            "glide" => Node.Arrange(new Dictionary<Node, Vector3> { [root] = (1, 1), [left] = (-5, -3) }),
            "grow" => link.Grow(0.5f).Then(() => link.IsDotted = true),
            "highlight" => link.Highlight(true),
            "lead" => link.Lead(root, right, 0.3f),
            "cover" => link.Cover(Palette.TreeEdge, 37.5f, 8),
            _ => Animations.AtOnce(() => (root.Text, link.Tag.Text, link.Tag.Badge) = ("8", "6", Badge.Delete)),
        });
        Assert.NotEqual(before, Look());

        Play(done => film.Rewind(done));
        Assert.Equal(before, Look());
    }

    [Fact]
    public void A_link_joins_its_nodes_wherever_they_are()
    {
        left.Position = (3, 0);
        Assert.Equal((112.5f, 0), (link.Tag.Bounds.Middle.X, link.Tag.Bounds.Middle.Y));

        // Within another thing that is moved and scaled, too.
        var group = World.Root.Add(new SceneObject { Position = (2, 0), Scale = (0.5f, 0.5f, 1) });
        left.Object.MoveInto(group, 0);
        Assert.Equal((3.5f * 75 + 37.5f - 18.75f) / 2, link.Tag.Bounds.Middle.X, 0.01f);
    }

    [Fact]
    public void A_walk_begins_at_its_first_node_and_goes_on_from_the_last_one()
    {
        var walk = Add(new WalkedPath(NodeLook.Visited));
        foreach (var node in (Node[])[root, right, left])
        {
            Assert.Equal(NodeLook.Plain, node.Look);
            Play(walk.GoTo(node));
            Assert.Equal(NodeLook.Visited, node.Look);
        }
        Assert.Equal([(root, right), (right, left)], walk.Object.FindAll<WalkPiece>().Select(static piece => (piece.From, piece.To)));

        // One head is seen: it points at the last node, while the others lie beneath theirs.
        var heads = walk.Object.FindAll<WalkHead>().Select(static head => head.StageBounds.Middle).ToList();
        Assert.InRange((heads[0] - right.StageBounds.Middle).Length, 0, 4);
        Assert.Equal(37.5f + 2 + 16, (heads[1] - left.StageBounds.Middle).Length, 0.01f);
    }

    [Fact]
    public void A_walk_that_jumps_does_not_seem_to_visit_what_lies_between()
    {
        (left.Position, root.Position, right.Position) = ((-3, 0), (0, 0), (3, 0));
        var walk = Add(new WalkedPath(NodeLook.Visited));
        Play(walk.GoTo(left));
        Play(walk.GoTo(right));
        using var picture = StagePicture.Draw(World);
        var beside = Stage.ToStage(root.Position) + (50, 0);
        Assert.DoesNotContain(Palette.Look.ToSkia(), Enumerable.Range(-10, 21).Select(y => picture.GetPixel((int)beside.X, (int)beside.Y + y)));
        Assert.Contains(Palette.Look.ToSkia(), picture.Pixels);
    }

    [Fact]
    public void All_nodes_arrive_together()
    {
        Node.Arrange(new Dictionary<Node, Vector3> { [root] = (0, 1), [left] = (4, 4), [right] = right.Position })(Note("arrived"));
        while (Log.Count == 0)
        {
            Assert.Equal(root.Position == (0, 1), left.Position == (4, 4));
            Ticks(1);
        }
        Assert.Equal([(0, 1), (4, 4)], new[] { root.Position, left.Position });
    }

    [Theory]
    [InlineData(0, 0, "root")]
    [InlineData(-31, 31, "root")] // on the ring that says it is chosen
    [InlineData(35, 35, "")] // within the box of the ring, but beside it
    [InlineData(40, -40, "root")] // on its badge
    [InlineData(0, 52, "root")] // on its mark
    [InlineData(-150, 75, "weight")]
    [InlineData(300, 150, "")] // a node without a task
    public void A_click_reaches_only_what_is_drawn_and_has_a_task(float x, float y, string reached)
    {
        (root.Clicked, root.Look) = (Note("root"), NodeLook.Plain with { Badge = Badge.Delete, IsChosen = true });
        Play(root.Mark("2"));
        link.Tag.Clicked = Note("weight");
        var point = new Vector2(Stage.Width / 2 + x, Stage.Height / 2 + y);
        World.Pointer.Press(point);
        World.Pointer.Release(point);
        Assert.Equal(reached, string.Concat(Log));
    }

    private string Look() => string.Join('\n', World.SeenLooks().Select(static seen => $"{seen.Look.Name} {seen.Look.WorldPosition} {seen.Alpha} {seen.Look.Describe()}"));
}
