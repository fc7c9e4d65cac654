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
    private int number;
    private int highest;

    public void Begin()
    {
        (looks, looksBefore) = (looksBefore, looks);
        looks.Clear();
        number++;
        highest = -1;
        changes.Clear();
    }

    /// <summary>Sees every look in its order; what is clipped away counts for nothing.</summary>
    public void See(Renderer look, float alpha, Box clip)
    {
        var now = new DrawnLook(look.Object.StageMatrix, alpha, look.Object.Version, look.Surroundings, clip);
        var (before, order) = (look.Drawn, look.DrawnIn.Order);
        var wasSeen = look.DrawnIn.Picture == number - 1;
        (look.Drawn, look.DrawnIn) = (now, (number, looks.Count));
        looks.Add(look);

        // One that lay below another and is above it now has changed, too, unless the other one is drawn again anyway.
        if (wasSeen && before == now && order > highest)
        {
            highest = order;
            return;
        }
        if (wasSeen)
            Add(look.Room);
        look.Room = look.Reach.Transformed(now.Place).Within(clip);
        Add(look.Room);
    }

    /// <summary>The rooms of all changes, with those of looks that are not seen any more.</summary>
    public ReadOnlySpan<Box> End()
    {
        foreach (var look in looksBefore)
            if (look.DrawnIn.Picture != number)
                Add(look.Room);
        looksBefore.Clear();
        return CollectionsMarshal.AsSpan(changes);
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
