using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.HashTable;

/// <summary>A slot with its chain. Items are put in front and taken out anywhere, and at every moment arrows lead to all that are there.</summary>
public sealed class HashRow : Component
{
    private const float SlotPlace = -5.227f;
    private const float Speed = 1.25f;

    private static readonly float[] Columns = [-2.852f, -0.16f, 2.53f, 5.22f];
    private static readonly Vector3 HeadPlace = Stage.ToWorldWay((-63, -33)) + (0, 0, -0.1f);

    private readonly HashSlot slot;
    private readonly Tag nothing = new() { Text = "null", Position = (SlotPlace + 1, 0) };
    private readonly Tag head = new() { Text = "head", TextSize = 18, MaxWidth = 62, Color = Palette.Ink, TextColor = Palette.Paper, Alpha = 0 };

    // One after another: the next item starts when the one before has arrived.
    private readonly Line chain = new(static (index, _) => (Columns[index], 0))
    {
        Speed = Speed, StartsFarthest = true, Delay = (Columns[1] - Columns[0]) / (Speed * Moves.UnitSpeed),
    };

    public HashRow(int number)
    {
        slot = new HashSlot(number) { Position = (SlotPlace, 0) };
        head.Position = (Columns[0], 0, 0) + HeadPlace;
        Object.AddAll([slot, nothing, chain, head]);
    }

    public IReadOnlyList<HashItem> Items => [.. chain.Order.Cast<HashItem>()];

    /// <summary>The items make room, the last one first. Then the new one appears at the head; in an empty slot at once.</summary>
    public Animation PutAtStart(HashItem item) => done =>
    {
        item.Alpha = 0;
        item.Next.Set(Items.FirstOrDefault());
        var makeRoom = Together(head.FadeTo(0), chain.Insert(0, item), AtOnce(() => item.Position = chain.PlaceOf(0)));
        Together(ShowChain(true), makeRoom.Then(Together(item.FadeTo(1).Then(slot.LeadTo(item)), head.FadeTo(1))))(done);
    };

    /// <summary>What led to the item leads behind it to the next one. Then the item goes, and the others close up.</summary>
    public Animation Remove(HashItem item) => done =>
    {
        List<HashItem> items = [.. Items];
        var index = items.IndexOf(item);
        var (before, next) = (items.ElementAtOrDefault(index - 1), items.ElementAtOrDefault(index + 1));
        var leadPast = before is null ? Together(slot.LeadTo(next), head.FadeTo(0))
            : next is null ? before.Next.Shrink()
            : AtOnce(() => before.Next.Set(next));
        item.Position = item.Position.WithZ(-0.01f);
        InTurn(
            Together(item.FadeTo(0), leadPast),
            chain.Remove(item),
            AtOnce(item.Object.Leave),
            items.Count == 1 ? ShowChain(false) : head.FadeTo(1))(done);
    };

    /// <summary>The word goes twice as fast as the arrow and an item come to its place, or they would run through it.</summary>
    private Animation ShowChain(bool isThere) => Together(slot.ShowArrow(isThere), isThere ? nothing.FadeTo(0, 0.125f) : nothing.FadeTo(1));
}
