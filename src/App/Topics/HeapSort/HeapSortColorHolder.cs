namespace Merovane.App.Topics.HeapSort;

/// <summary>Gives the children of a node one colour, in the array as in the tree, so that everybody sees which cell is which node.</summary>
public static class HeapSortColorHolder
{
    private static readonly Color[] SiblingColors =
    [
        Color.FromHex("#FA9191"), Color.FromHex("#FFED90"), Color.FromHex("#ADF39A"),
        Color.FromHex("#A2DAEF"), Color.FromHex("#EC9AE5"), Color.FromHex("#BFB3FF"),
    ];

    public static Color GetSiblingColor(int index) => SiblingColors[(index + 1) / 2];
}
