namespace Merovane.App.Topics.SearchTrees;

/// <summary>What the log says about insertions and deletions.</summary>
public static class TreeOperation
{
    public static Operation Inserted(int key) => new("tree_operations_activity_inserted_item", key);

    public static Operation Deleted(int key) => new("tree_operations_activity_deleted_item", key);
}
