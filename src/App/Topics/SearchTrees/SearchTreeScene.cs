namespace Merovane.App.Topics.SearchTrees;

/// <summary>The scene of all search trees. The kind says how the tree keeps its shape, how it looks and what the pages explain.</summary>
public static class SearchTreeScene
{
    public static SceneObject Create()
    {
        (TreeModel Tree, Func<IReadOnlyList<InfoTab>> CreateInfo, Func<CheckTheCodeContent> CreateCode) topic = GameManager.Instance.CurrentTopic.Tree switch
        {
            TreeKind.Bst => (new SearchTreeModel(IsSelfBalancing: false), BstPages.CreateInfo, BstPages.CreateCode),
            TreeKind.Avl => (new SearchTreeModel(IsSelfBalancing: true), AvlPages.CreateInfo, AvlPages.CreateCode),
            _ => (new RedBlackTreeModel(), RedBlackPages.CreateInfo, RedBlackPages.CreateCode),
        };
        var board = new BstTree(topic.Tree is RedBlackTreeModel ? RedBlackLook.Of : static _ => NodeLook.Plain);
        return new SceneObject
        {
            Children =
            [
                board,
                new TreeActivity(topic.Tree, board),
                new RedBlackSettings(),
                new TopicPages(topic.CreateInfo, topic.CreateCode()),
            ],
        };
    }
}
