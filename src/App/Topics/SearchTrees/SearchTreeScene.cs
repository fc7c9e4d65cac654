namespace Merovane.App.Topics.SearchTrees;

/// <summary>The scene of all search trees. The kind says how the tree keeps its shape, and what the pages explain.</summary>
public static class SearchTreeScene
{
    public static SceneObject Create()
    {
        var kind = GameManager.Instance.CurrentTopic.Tree;
        var board = new BstTree(static _ => NodeLook.Plain);
        return new SceneObject
        {
            Children =
            [
                board,
                new TreeActivity(new SearchTreeModel(IsSelfBalancing: kind == TreeKind.Avl), board),
                new InfoPages(kind == TreeKind.Avl ? AvlPages.CreateInfo : BstPages.CreateInfo),
                new CheckTheCodeCanvasInjector { Content = kind == TreeKind.Avl ? AvlPages.CreateCode() : BstPages.CreateCode() },
            ],
        };
    }
}
