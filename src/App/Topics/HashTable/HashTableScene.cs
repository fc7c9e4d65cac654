namespace Merovane.App.Topics.HashTable;

/// <summary>The two scenes of the hash table: one fills it, one empties it.</summary>
public static class HashTableScene
{
    public static SceneObject CreateInsertion() => new()
    {
        Children =
        [
            new HashTableInsertionAlgorithm(),
            new InfoPages(InsertionPages.CreateInfo),
            new CheckTheCodeCanvasInjector { Content = InsertionPages.CreateCode() },
        ],
    };

    public static SceneObject CreateRemoval() => new()
    {
        Children =
        [
            new HashTableRemovingAlgorithm(),
            new InfoPages(RemovalPages.CreateInfo),
            new CheckTheCodeCanvasInjector { Content = RemovalPages.CreateCode() },
        ],
    };
}
