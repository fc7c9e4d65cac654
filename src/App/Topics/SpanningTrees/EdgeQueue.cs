using Merovane.App.Topics.Graphs;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.SpanningTrees;

/// <summary>The edges that may join the tree, the lightest on top. They come and go through the open top of a glass. Its object lies on the lowest one.</summary>
public sealed class EdgeQueue : Component
{
    private const float Pitch = 0.534f;
    private const float EntryHeight = 3.2f;
    private const float Speed = 0.7f;
    private const float FadeTime = 0.4f;

    private static readonly Vector3 Entry = (0, EntryHeight);

    private readonly Line items = new(static (index, _) => (0, index * Pitch)) { Speed = 0.5f, StartsFarthest = true };

    public EdgeQueue() => Object.AddAll(
    [
        new BoxFrame { IsGlass = true, Position = Stage.ToWorldWay((0, -99.5f)), Size = (184, 261) },
        items,
        new Tag { Text = TextLookup.Get("caption_queue"), TextSize = 22, MaxWidth = 184, Position = Stage.ToWorldWay((0, 60)) },
    ]);

    /// <summary>Lets an edge join at a place, counted from the heaviest one.</summary>
    public Animation Insert(GraphEdge edge, string name, int place) => done =>
    {
        var item = new EdgeItem(edge, name) { Position = Entry, Alpha = 0 };
        items.Insert(place, item).Then(Together(item.FadeTo(1, FadeTime), items.Settle(item, Speed)))(done);
    };

    public Animation Remove(GraphEdge edge) => done =>
    {
        var item = Find(edge);
        // From the top it is gone sooner.
        var fadeTime = FadeTime * Vector3.Distance(item.Position, Entry) / EntryHeight;
        Together(item.MoveTo(Entry, Speed), item.FadeTo(0, fadeTime).Then(items.Remove(item))).Then(item.Object.Leave)(done);
    };

    /// <summary>Draws the eye to an edge that stays. Nobody waits for that.</summary>
    public Animation Shake(GraphEdge edge) => AtOnce(() => Find(edge).Object.Get<ShakeComponent>()!.StartShaking());

    private EdgeItem Find(GraphEdge edge) => items.Order.OfType<EdgeItem>().First(item => item.Edge == edge);
}
