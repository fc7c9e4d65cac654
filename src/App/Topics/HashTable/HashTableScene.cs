namespace Merovane.App.Topics.HashTable;

/// <summary>The two scenes of the hash table: one fills it, one empties it.</summary>
public static class HashTableScene
{
    public static SceneObject CreateInsertion() => new()
    {
        Children =
        [
            new HashTableInsertionAlgorithm(),
            new TopicPages(InsertionPages.CreateInfo, InsertionPages.CreateCode()),
        ],
    };

    public static SceneObject CreateRemoval() => new()
    {
        Children =
        [
            new HashTableRemovingAlgorithm(),
            new TopicPages(RemovalPages.CreateInfo, RemovalPages.CreateCode()),
        ],
    };
}
