namespace Merovane.Engine;

/// <summary>Remembers how each look was drawn last, and so finds the room of all that has changed since.</summary>
internal sealed class DrawnPicture
{
    // Scenes and interface count by themselves: a new message in the dock is no reason to draw what lies between it and the board.
    private readonly Box?[] changes = new Box?[2];
    private List<Renderer> looks = [];
    private List<Renderer> looksBefore = [];
    private int number;

    public void Begin()
    {
        (looks, looksBefore) = (looksBefore, looks);
        looks.Clear();
        number++;
        Array.Clear(changes);
    }

    /// <summary>Sees every look in its order; what is clipped away counts for nothing.</summary>
    public void See(Renderer look, float alpha, Box clip)
    {
        var place = look.StageMatrix;
        var before = look.Drawn;
        var now = new DrawnLook(place, alpha, look.Object.Version, look.Reach.Transformed(place).Within(clip),
            looks.Count > 0 ? looks[^1] : null, look.Object.IsInterface, number);
        look.Drawn = now;
        looks.Add(look);
        if (before with { Picture = number } == now && before.Picture == number - 1)
            return;
        if (before.Picture == number - 1)
            Add(before);
        Add(now);
    }

    /// <summary>The room of all changes, with that of looks that are not seen any more; none where all is as it was.</summary>
    public ReadOnlySpan<Box?> End()
    {
        foreach (var look in looksBefore)
            if (look.Drawn.Picture != number)
                Add(look.Drawn);
        looksBefore.Clear();
        return changes;
    }

    private void Add(in DrawnLook look)
    {
        if (look.Room is not { Width: > 0, Height: > 0 })
            return;
        ref var changed = ref changes[look.IsInterface ? 1 : 0];
        changed = changed?.Around(look.Room) ?? look.Room;
    }
}
