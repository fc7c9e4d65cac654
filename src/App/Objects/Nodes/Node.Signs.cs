using SkiaSharp;

namespace Merovane.App;

/// <summary>The mark and the badge. They do not shrink with the node, or they could not be read.</summary>
public partial class Node
{
    private NodeMark? mark;
    private float marked;

    /// <summary>The letter or number of the mark with which the node comes.</summary>
    public string MarkText { init => (mark, marked) = (new NodeMark(value, Palette.Shelf), 1); }

    /// <summary>Where the mark has its middle, from that of the node; without a place of its own it lies on the lower rim.</summary>
    public Vector2? MarkPlace { get; init; }

    /// <summary>The room of the mark on the stage, from the middle of the node, if it has one.</summary>
    public Box? MarkRoom => ShownMark?.GetRoom(MarkMiddle, SignSize);

    /// <summary>The room of the badge on the stage, from the middle of the node, if it has one.</summary>
    public Box? BadgeRoom => RoomOf(look.Badge);

    private protected NodeMark? ShownMark => marked > 0 ? mark : null;

    /// <summary>The diameter of both.</summary>
    protected virtual float SignSize => NodeMark.Size;

    protected virtual Vector2 MarkMiddle => MarkPlace ?? (0, Radius);

    /// <summary>Half of the height that is seen on the stage.</summary>
    protected float Radius => Bounds.Height / 2 * Scale.X;

    /// <summary>Puts a letter or a small number on the node in place of the one before, or takes it away.</summary>
    public Animation Mark(string? letter, Color? color = null) => done =>
    {
        if (letter is not null)
            this.Change(static at => ref at.mark, new NodeMark(letter, color ?? Palette.Shelf));
        this.Go(static at => ref at.marked, letter is null ? 0 : 1, TurnTime)(done);
    };

    protected virtual Vector2 MiddleOf(Badge badge) => badge.PlaceOn(Radius);

    /// <summary>A sign belongs to its node: whoever wants to delete that clicks the cross on it. The point is seen from the middle of the node, in its own units.</summary>
    private bool IsOnSign(Vector2 point) => IsIn(BadgeRoom, point * Scale.X) || IsIn(MarkRoom, point * Scale.X);

    /// <summary>Signs are round at both ends.</summary>
    private static bool IsIn(Box? sign, Vector2 point) => sign is { } room
        && new Vector2(MathF.Max(0, MathF.Abs(point.X - room.Middle.X) - (room.Width - room.Height) / 2), point.Y - room.Middle.Y).Length <= room.Height / 2;

    private Box? RoomOf(Badge badge) => badge == Badge.None ? null : new Box(MiddleOf(badge).X, MiddleOf(badge).Y, 0, 0).Grown(SignSize / 2);

    /// <summary>The smallest box around another one and all signs, in the node's own units.</summary>
    private Box AroundSigns(Box box)
    {
        foreach (var sign in (ReadOnlySpan<Box?>)[MarkRoom, BadgeRoom, RoomOf(lookBefore.Badge)])
            if (sign is { } room)
                box = box.Around(new Box(room.X / Scale.X, room.Y / Scale.X, room.Width / Scale.X, room.Height / Scale.X).Moved(Bounds.Middle.X, Bounds.Middle.Y).Grown(1));
        return box;
    }

    private void DrawSigns(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(Bounds.Middle.X, Bounds.Middle.Y);
        canvas.Scale(1 / Scale.X);
        if (look.Badge != lookBefore.Badge)
            DrawBadge(lookBefore.Badge, 1 - turned);
        DrawBadge(look.Badge, look.Badge == lookBefore.Badge ? 1 : turned);
        ShownMark?.Draw(canvas, MarkMiddle, marked, SignSize);
        canvas.Restore();

        void DrawBadge(Badge badge, float scale) => badge.Draw(canvas, MiddleOf(badge), scale * SignSize / NodeMark.Size);
    }
}
