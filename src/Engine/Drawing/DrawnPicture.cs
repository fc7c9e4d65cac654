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

    /// <summary>The rooms of all that differs from the last time: where it is seen now, and where it was.</summary>
    public ReadOnlySpan<Box> FindChanges(ReadOnlySpan<SeenObject> things)
    {
        (looks, looksBefore) = (looksBefore, looks);
        (number, highest) = (number + 1, -1);
        changes.Clear();
        foreach (var thing in things)
            foreach (var look in thing.Object.Looks)
                if (look.IsSeen)
                    See(look, look.Alpha * thing.Alpha, thing.Clip);
        foreach (var look in looksBefore)
            if (look.Drawn.Picture != number)
                Add(look.Drawn.Room);
        looksBefore.Clear();
        return CollectionsMarshal.AsSpan(changes);
    }

    private void See(Renderer look, float alpha, Box clip)
    {
        try
        {
            look.Drawn = Compare(look, alpha, clip) with { Picture = number, Order = looks.Count };
            looks.Add(look);
        }
        catch (Exception failure)
        {
            look.Fail(failure);
        }
    }

    private DrawnLook Compare(Renderer look, float alpha, Box clip)
    {
        var before = look.Drawn;
        var now = before with { Place = look.Object.StageMatrix, Alpha = alpha, Version = look.Object.Version, Surroundings = look.Surroundings, Clip = clip };
        var wasSeen = before.Picture == number - 1;
        // One that lay below another and is above it now has changed, too, unless the other one is drawn again anyway.
        if (wasSeen && now == before && before.Order > highest)
        {
            highest = before.Order;
            return now;
        }
        now = now with { Room = look.Reach.Transformed(now.Place).Within(clip) };
        if (wasSeen)
            Add(before.Room);
        Add(now.Room);
        return now;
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
