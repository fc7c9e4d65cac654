namespace Merovane.App.Topics.SearchTrees;

/// <summary>Explains the case that is being repaired in a red-black tree.</summary>
public sealed class FixCaseDialog : Component
{
    private static readonly Color InsertionColor = Color.FromHex("#ACD4A1");
    private static readonly Color DeletionColor = Color.FromHex("#FFC178");

    private SimpleScrollableDialog? panel;

    public void Show(bool isInsertion, int number)
    {
        panel?.Destroy();
        panel = new SimpleScrollableDialog(RedBlackPages.CreateFixCase(isInsertion, number));
        Object.Add(panel);
        panel.Show(DialogWidth.Normal, isInsertion
            ? new(InsertionColor, TextLookup.GetPlain("tree_fix_insertion"))
            : new(DeletionColor, TextLookup.GetPlain("tree_fix_deletion")));
    }
}
