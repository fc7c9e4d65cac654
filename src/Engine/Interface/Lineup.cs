namespace Merovane.Engine;

/// <summary>Puts the active children of its object in a line, on a canvas. A label without a size takes the room of its text.</summary>
public abstract class Lineup : Component, IArranging
{
    /// <summary>The room between two neighbours.</summary>
    public float Spacing { get; init; }

    public Padding Padding { get; init; }

    /// <summary>Where the children stand in a box that is wider than they need.</summary>
    public HorizontalAlign Align { get; init; }

    /// <summary>Where the children stand in a box that is higher than they need: at its top, its middle or its bottom.</summary>
    public VerticalAlign VerticalAlign { get; init; }

    /// <summary>Makes the object as wide as its children need.</summary>
    public bool FitsWidth { get; init; }

    /// <summary>Makes the object as high as its children need.</summary>
    public bool FitsHeight { get; init; }

    public void Arrange()
    {
        var children = Object.Children.Where(child => child.IsActive).ToList();
        var rooms = children.ConvertAll(Room);
        var needed = Turn((
            rooms.Sum(room => Turn((room.Width, room.Height)).X) + Math.Max(0, rooms.Count - 1) * Spacing,
            rooms.Select(room => Turn((room.Width, room.Height)).Y).DefaultIfEmpty().Max()));
        Vector2 around = (Padding.Left + Padding.Right, Padding.Top + Padding.Bottom);
        Vector2 fitted = (FitsWidth ? needed.X + around.X : Size.X, FitsHeight ? needed.Y + around.Y : Size.Y);
        if (fitted != Size)
        {
            // The new size has everything arranged again.
            Size = fitted;
            return;
        }
        var (start, free, shares) = (Turn((Padding.Left, Padding.Top)), Turn(Size - around), Turn((Align.Share(), VerticalAlign.Share())));
        var along = start.X + (free.X - Turn(needed).X) * shares.X;
        for (var i = 0; i < children.Count; i++)
        {
            var size = Turn((rooms[i].Width, rooms[i].Height));
            var corner = Turn((along, start.Y + (free.Y - size.Y) * shares.Y));
            children[i].Position = (corner.X - rooms[i].X, corner.Y - rooms[i].Y);
            along += size.X + Spacing;
        }
    }

    protected override void OnEnable() => Arrange();

    /// <summary>Swaps the two directions for a line that runs downwards, and back.</summary>
    protected abstract Vector2 Turn(Vector2 size);

    /// <summary>The box that a child takes, seen from its own origin.</summary>
    private static Box Room(SceneObject child)
    {
        var (width, height) = child.Size;
        if (child.Get<Label>() is not { } label || (width > 0 && height > 0))
            return new(0, 0, width, height);
        // By its capitals, and not by its lines, a text looks centred.
        var text = label.Bounds;
        var top = label.Style.VerticalAlign == VerticalAlign.CapHeight ? -text.Height / 2 : text.Y;
        return new(width > 0 ? 0 : text.X, height > 0 ? 0 : top, width > 0 ? width : text.Width, height > 0 ? height : text.Height);
    }
}
