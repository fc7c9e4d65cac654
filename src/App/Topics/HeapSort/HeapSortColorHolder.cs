namespace Merovane.App.Topics.HeapSort;

/// <summary>Gives the children of a node one colour, in the array as in the tree, so that everybody sees which cell is which node.</summary>
public static class HeapSortColorHolder
{
    // Who does not tell red from green sees yellow and green as one, and blue, pink and violet too. Such colours never stand side by side.
    private static readonly Color[] SiblingColors =
    [
        Color.FromHex("#EC9AE5"), Color.FromHex("#FFED90"), Color.FromHex("#FA9191"),
        Color.FromHex("#A2DAEF"), Color.FromHex("#ADF39A"), Color.FromHex("#BFB3FF"),
    ];

    public static Color GetSiblingColor(int index) => SiblingColors[(index + 1) / 2];
}
