namespace Merovane.Engine;

/// <summary>The one way to change a thing on a board, also of what is not seen. Undo takes back whatever was changed so.</summary>
public static class Changes
{
    /// <summary>Gives a field a new value; false when it has it already. Lists are replaced, never changed in place.</summary>
    public static bool Change<TOwner, T>(this TOwner owner, Field<TOwner, T> field, T value) where TOwner : class, IFilmed
    {
        ref var place = ref field(owner);
        if (EqualityComparer<T>.Default.Equals(place, value))
            return false;
        owner.Film?.Note(owner, field, place);
        place = value;
        owner.OnChanged();
        return true;
    }
}
