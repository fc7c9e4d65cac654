namespace Merovane.App.Topics.HeapSort;

/// <summary>Gives the children of a node the same colour, on the cells and in the tree: that shows where each value of the array stands in the tree.</summary>
public static class HeapSortColorHolder
{
    private static readonly Color[] SiblingColors =
    [
        Color.FromBytes(250, 145, 145), Color.FromBytes(255, 237, 144), Color.FromBytes(173, 243, 154),
        Color.FromBytes(162, 218, 239), Color.FromBytes(236, 154, 229), Color.FromBytes(191, 179, 255),
    ];

    public static Color GetSiblingColor(int index) => SiblingColors[(index + 1) / 2];
}
