namespace Merovane.App.Topics.HeapSort;

/// <summary>One node of the tree with its index and the edge to its parent. Its state lies over its own colour.</summary>
public sealed class HeapSortNode : FadeInOutComponent
{
    private static readonly Color WrongColor = Color.FromHex("#FF7156");

    private readonly NodeDisc ground = new();
    private readonly Dictionary<HeapNodeState, ItemSprite> looks = new()
    {
        [HeapNodeState.Checking] = CreateLook(new() { Color = Palette.Look, HasRing = true, HasLip = false }),
        [HeapNodeState.Verified] = CreateLook(new() { Color = Palette.Done, Badge = Badge.Settled, HasLip = false }),
        [HeapNodeState.Wrong] = CreateLook(new() { Color = WrongColor, Badge = Badge.NotAllowed, HasLip = false }),
    };

    private ItemSprite? look;

    public HeapSortNode(int index, Vector3 place, Vector3? parent)
    {
        Name = $"Node {index}";
        Position = place;
        IsActive = false;
        if (parent is { } start)
            Object.Add(CreateEdge(start, place));
        Object.AddAll([ground, .. looks.Values.Select(look => look.Object), .. CreateIndex(index)]);
    }

    /// <summary>The colour while nothing is known about the node.</summary>
    public Color Color { set => Tweens.TintSpriteAtSpeed(ground, null, ground.Color, value, 10); }

    public Animation ChangeState(HeapNodeState state) => done =>
    {
        var old = look;
        look = looks.GetValueOrDefault(state);
        Animations.Together(Hide(old), Show(look))(done);
    };

    private static Animation Hide(ItemSprite? look) => look is null ? Animations.Nothing : done => look.Hide(2, done);

    private static Animation Show(ItemSprite? look) => look is null ? Animations.Nothing : done => look.Show(2, done);

    private static ItemSprite CreateLook(NodeDisc disc)
    {
        disc.IsActive = false;
        return disc.Object.Attach(new ItemSprite());
    }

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
