namespace Merovane.App.Topics.HeapSort;

/// <summary>One node of the tree with its index and the edge to its parent. Its state lies over its own colour.</summary>
public sealed class HeapSortNode : Component
{
    private static readonly Color WrongColor = Color.FromHex("#FF7156");

    private readonly NodeDisc ground = new();
    private readonly Dictionary<HeapNodeState, NodeDisc> looks = new()
    {
        [HeapNodeState.Checking] = new() { Color = Palette.Look, HasRing = true, HasLip = false, Alpha = 0 },
        [HeapNodeState.Verified] = new() { Color = Palette.Done, Badge = Badge.Settled, HasLip = false, Alpha = 0 },
        [HeapNodeState.Wrong] = new() { Color = WrongColor, Badge = Badge.NotAllowed, HasLip = false, Alpha = 0 },
    };

    private HeapNodeState state;

    public HeapSortNode(int index, Vector3 place, Vector3? parent)
    {
        Name = $"Node {index}";
        Position = place;
        Object.Attach(new CanvasGroup { Alpha = 0 });
        if (parent is { } start)
            Object.Add(CreateEdge(start, place));
        Object.AddAll([ground, .. looks.Values.Select(look => look.Object), .. CreateIndex(index)]);
    }

    /// <summary>The colour while nothing is known about the node.</summary>
    public Color Color { set => ground.TintTo(value)(static () => { }); }

    public Animation ChangeState(HeapNodeState next) => done =>
    {
        var before = state;
        this.Change(static at => ref at.state, next);
        Animations.Together(Fade(before, 0), Fade(next, 1))(done);
    };

    private Animation Fade(HeapNodeState look, float alpha) => looks.TryGetValue(look, out var disc) ? disc.FadeTo(alpha, 0.17f) : Animations.Nothing;

    /// <summary>From rim to rim, so that it does not shine through a node that fades.</summary>
    private static Edge CreateEdge(Vector3 parent, Vector3 child)
    {
        var rim = (child - parent) * (0.48f / Vector3.Distance(parent, child));
        return new() { [0] = (parent + rim).WithZ(0.1f), [1] = (child - rim).WithZ(0.1f), StartWidth = 0.08f, EndWidth = 0.08f };
    }

    private static SceneObject[] CreateIndex(int index)
    {
        Vector3 place = (-0.6f, 0);
        return
        [
            new NodeDisc { Position = place, Size = (33, 33), RimWidth = 3, Color = Palette.Shelf, HasLip = false },
            new Label { Position = place, Text = $"{index}", Style = TextRoles.SmallLabel, Color = Palette.Index },
        ];
    }
}
