using Merovane.App.Topics.Graphs;

namespace Merovane.App.Tests;

/// <summary>Nodes and links in all their states; for the eye only.</summary>
internal static class NodesPage
{
    public static SceneObject Build()
    {
        var page = new SceneObject("Nodes page") { Components = [new Backdrop { Color = Palette.Board }] };
        AddStates(page);
        AddLinks(page);
        AddDimmed(page);
        return page;
    }

    private static void AddStates(SceneObject page)
    {
        NodeLook[] looks =
        [
            NodeLook.Plain, new(Color.FromHex("#B5E77B")), new(Color.FromHex("#FF7156"), Badge: Badge.NotAllowed),
            new(Color.FromHex("#414141")), new(Color.FromHex("#C35450"), NodeRing.Paper),
            new(Palette.Paper, Badge: Badge.Delete, IsChosen: true), NodeLook.Considered, NodeLook.VisitedDepthFirst,
            NodeLook.VisitedBreadthFirst, NodeLook.Visited, new(Palette.Paper, Badge: Badge.Settled), new(Palette.Paper, Badge: Badge.Attention),
        ];
        for (var i = 0; i < looks.Length; i++)
            page.Add(new Node { Position = At(62 + 110 * i, 80), Text = $"{17 + i}", Look = looks[i] });

        var marked = new Node { Position = At(62, 200), Text = "30" };
        var ranked = new Node { Position = At(172, 200), Text = "A", Size = (60, 60), RimWidth = 3, MarkPlace = (30, -30), Look = new(Color.FromHex("#FA9191")) };
        page.AddAll([marked, ranked, new Node { Position = At(282, 200), Text = "NIL", Size = (66, 44), Corner = 12, Style = TextRoles.SmallLabel, Look = new(Color.FromHex("#414141")) }]);
        marked.Mark("−2", Palette.Paper).Play();
        ranked.Mark("2").Play();
    }

    private static void AddLinks(SceneObject page)
    {
        Join(page, 420, 200, static (from, to) => new Link(from, to));
        Join(page, 720, 200, static (from, to) => new Link(from, to) { HasArrow = true, Tag = { Text = "4" } });
        Join(page, 1020, 200, static (from, to) => new Link(from, to) { HasArrow = true, Tag = { Text = "12" } }).Highlight(true).Play();
        Join(page, 62, 330, static (from, to) => new Link(from, to) { IsDotted = true });
        var edge = Join(page, 362, 330, static (from, to) => new Link(from, to));
        var walk = new WalkedPath(NodeLook.Plain);
        page.Add(walk);
        walk.GoTo((Node)edge.From).Then(walk.GoTo((Node)edge.To)).Play();
        var tree = Join(page, 662, 330, static (from, to) => new Link(from, to) { Tag = { Text = "30", Badge = Badge.Delete } });
        tree.JoinTree().Play();
        var way = Join(page, 962, 330, static (from, to) => new Link(from, to));
        way.Cover(Palette.Way, 15, 45, isArrow: true).Play();
    }

    /// <summary>Where much lies over each other nothing shines through.</summary>
    private static void AddDimmed(SceneObject page)
    {
        foreach (var (x, alpha) in ((float, float)[])[(200, 1), (600, 0.5f), (1000, 0.12f)])
        {
            Node[] nodes = [.. new[] { (0, 0), (200, 0), (100, 150) }.Select(place =>
                new Node { Position = At(x + place.Item1, 480 + place.Item2), Text = "A", Size = (66, 66), Style = TextRoles.Vertex, Look = NodeLook.Plain with { Badge = Badge.Settled } })];
            Link[] links = [new(nodes[0], nodes[1]) { Tag = { Text = "50" } }, new(nodes[1], nodes[2]) { HasArrow = true }, new(nodes[0], nodes[2])];
            page.AddAll([.. links, .. nodes]);
            foreach (Renderer part in (Renderer[])[.. nodes, .. links])
                part.Alpha = alpha;
            links[0].JoinTree().Play();
            links[1].Highlight(true).Play();
        }
    }

    private static Link Join(SceneObject page, float x, float y, Func<Node, Node, Link> join)
    {
        Node from = new() { Position = At(x, y), Text = "G" }, to = new() { Position = At(x + 200, y), Text = "H" };
        var link = join(from, to);
        page.AddAll([link, from, to]);
        return link;
    }

    private static Vector3 At(float x, float y) => Stage.ToWorld((x, y));
}
