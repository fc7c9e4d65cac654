using System.Numerics;
using System.Runtime.InteropServices;

namespace Merovane.Engine;

/// <summary>Remembers how each look was drawn last, and so finds the rooms of all that has changed since.</summary>
internal sealed class DrawnPicture
{
    // Looking through a picture for what meets a room costs as much as filling so many square units.
    private const float RoomCost = 10_000;
    private const int MostRooms = 8;

    private readonly List<Box> changes = [];
    private List<Renderer> looks = [];
    private List<Renderer> looksBefore = [];

    // All that were in the picture before, too, with their places in the order there.
    private readonly List<(int Place, Renderer Look)> stayed = [];
    private bool isReordered;
    private int number;
    private int freePixels;
    private float scale;

    /// <param name="pixels">How many the whole picture has.</param>
    /// <param name="pixelsPerUnit">How large it is drawn.</param>
    public void Begin(int pixels, float pixelsPerUnit)
    {
        (freePixels, scale) = (pixels, pixelsPerUnit);
        (looks, looksBefore) = (looksBefore, looks);
        looks.Clear();
        stayed.Clear();
        isReordered = false;
        number++;
        changes.Clear();
    }

    /// <summary>Sees every look in its order; what is clipped away counts for nothing.</summary>
    public void See(Renderer look, float alpha, Box clip)
    {
        var now = new DrawnLook(look.StageMatrix, alpha, look.Object.Version, look.Surroundings, clip);
        var before = look.Drawn;
        var wasSeen = look.DrawnIn.Picture == number - 1;
        if (wasSeen)
        {
            isReordered |= stayed.Count > 0 && look.DrawnIn.Order < stayed[^1].Place;
            stayed.Add((look.DrawnIn.Order, look));
        }
        (look.Drawn, look.DrawnIn) = (now, (number, looks.Count));
        looks.Add(look);

        var isSame = wasSeen && before with { Alpha = alpha, Place = now.Place } == now;
        Keep(look, isSteady: isSame && HasSamePixels(before.Place, now.Place));
        if (wasSeen && before == now)
            return;
        if (wasSeen)
            Add(look.Room);
        if (!isSame || before.Place != now.Place)
            look.Room = look.Reach.Transformed(now.Place).Within(clip);
        Add(look.Room);
    }

    /// <summary>The rooms of all changes, with those of looks that are not seen any more.</summary>
    public ReadOnlySpan<Box> End()
    {
        AddReordered();
        foreach (var look in looksBefore)
            if (look.DrawnIn.Picture != number)
            {
                Add(look.Room);
                look.Forget();
            }
        looksBefore.Clear();
        return CollectionsMarshal.AsSpan(changes);
    }

    /// <summary>One that lay below another and lies above it now has changed, too. As few as possible count as moved.</summary>
    private void AddReordered()
    {
        if (!isReordered)
            return;
        // The last one of the best row in order for each length, and for each look the one before it in its row.
        var (ends, previous) = (new List<int>(), new int[stayed.Count]);
        for (var i = 0; i < stayed.Count; i++)
        {
            var length = ends.Count;
            while (length > 0 && stayed[ends[length - 1]].Place > stayed[i].Place)
                length--;
            previous[i] = length > 0 ? ends[length - 1] : -1;
            if (length == ends.Count)
                ends.Add(i);
            else
                ends[length] = i;
        }
        for (int i = stayed.Count - 1, inOrder = ends[^1]; i >= 0; i--)
            if (i == inOrder)
                inOrder = previous[i];
            else
                Add(stayed[i].Look.Room);
    }

    private bool HasSamePixels(Matrix3x2 before, Matrix3x2 now) => before with { M31 = now.M31, M32 = now.M32 } == now
        && Sprite.IsWhole((now.M31 - before.M31) * scale) && Sprite.IsWhole((now.M32 - before.M32) * scale);

    /// <summary>All kept pixels together are no more than those of a whole picture.</summary>
    private void Keep(Renderer look, bool isSteady)
    {
        if (!isSteady)
            look.Forget();
        freePixels -= look.KeptPixels;
        look.IsSteady = isSteady && (look.KeptPixels > 0 || freePixels > 0);
    }

    /// <summary>Joins a room with others where both together are hardly larger: what lies between two changes is as it was.</summary>
    private void Add(Box room)
    {
        if (room is not { Width: > 0, Height: > 0 })
            return;
        while (FindNeighbour(room) is { } neighbour)
        {
            room = room.Around(changes[neighbour]);
            changes.RemoveAt(neighbour);
        }
        changes.Add(room);
    }

    private int? FindNeighbour(Box room)
    {
        var (nearest, least) = (-1, changes.Count < MostRooms ? RoomCost : float.MaxValue);
        for (var i = 0; i < changes.Count; i++)
        {
            var between = room.Around(changes[i]).Area - room.Area - changes[i].Area;
            if (between < least)
                (nearest, least) = (i, between);
        }
        return nearest < 0 ? null : nearest;
    }
}
