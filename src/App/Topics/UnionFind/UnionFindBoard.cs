using Merovane.App.Topics.Graphs;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.UnionFind;

/// <summary>The forest of the lesson, with all that a union or a find says about its elements: who is a root, of which rank, and which way leads there.</summary>
public sealed class UnionFindBoard : Component
{
    private const float WayWidth = 15;
    private const float WaySpeed = 45;
    private const float WayTime = 0.125f;
    private const float RootTagHeight = 68;

    private readonly SetForest forest;
    private readonly Tag[] rootTags;

    public UnionFindBoard(DisjointSets sets)
    {
        // It comes when the scene has started.
        Object.Attach(new CanvasGroup { Alpha = 0 });
        forest = new SetForest(sets) { Position = (0, 1.7f) };
        Object.Add(forest);
        rootTags = [.. forest.Nodes.Select(static _ => new Tag
        {
            Text = TextLookup.GetPlain("uf_root_label"), TextSize = 22, Position = (0, RootTagHeight / Stage.UnitsPerWorldUnit, -0.1f), Alpha = 0,
        })];
        for (var element = 0; element < sets.Count; element++)
        {
            var clicked = element;
            forest.Nodes[element].Clicked = () => NodeClicked?.Invoke(clicked);
            forest.Nodes[element].Object.Add(rootTags[element]);
            if (sets.IsRoot(element))
                ShowRank(element, sets.Ranks[element]).Play();
        }
    }

    /// <summary>Hears an element whose node is clicked.</summary>
    public Action<int>? NodeClicked { get; set; }

    public string NameOf(int element) => forest.Nodes[element].Text;

    /// <summary>Puts a ring around these elements and around no others.</summary>
    public void Choose(params int?[] elements)
    {
        for (var element = 0; element < forest.Nodes.Count; element++)
            forest.Nodes[element].Look = forest.Nodes[element].Look with { IsChosen = elements.Contains(element) };
    }

    public Animation ShowRoot(int element) => rootTags[element].FadeTo(1);

    public Animation HideRoots() => Together(rootTags.Select(static tag => tag.FadeTo(0)));

    /// <summary>Leads the way from the element before, if there is one, to this one.</summary>
    public Animation Visit(int element, int? from) => InTurn(
        from is { } start ? forest.LineOf(start).Cover(Palette.Way, WayWidth, WaySpeed, isArrow: true) : Nothing,
        Ring(element, NodeRing.Way));

    /// <summary>Takes all ways away.</summary>
    public Animation Leave(IEnumerable<int> path) => Together(path.Select(element =>
        Together(Ring(element, NodeRing.None), forest.LineOf(element).Uncover(WayTime))));

    /// <summary>Hangs an element directly under its root.</summary>
    public Animation Compress(int element, int root) => forest.Hang(element, root);

    /// <summary>Hangs the tree of one root under another one, which has this rank from then on.</summary>
    public Animation Unite(int root, int below, int rank) =>
        Together(ShowRank(root, rank), forest.Nodes[below].Mark(null), HideRoots(), forest.Hang(below, root));

    private Animation ShowRank(int root, int rank) => forest.Nodes[root].Mark(AppUtils.NumberText(rank));

    private Animation Ring(int element, NodeRing ring) =>
        done => forest.Nodes[element].ChangeLook(forest.Nodes[element].Look with { Ring = ring }, WayTime)(done);
}
