namespace Merovane.App.Topics.SearchTrees;

/// <summary>Something that an insertion or deletion does to a tree. Steps are written from events.</summary>
public abstract record TreeEvent
{
    /// <summary>Stands where there is no node.</summary>
    public const int NoKey = -1;
}
