using SkiaSharp;

namespace Merovane.App;

/// <summary>
/// Rows of values as the trees that they are, side by side: the children of value i are the values 2i + 1 and 2i + 2.
/// They are written as for a <see cref="ValuesFigure"/>; "-" stands where there is no node, and ":1" gives a node a small number.
/// </summary>
public sealed class TreeFigure : Figure
{
    private const float NodeSize = 56;
    private const float LevelHeight = 80;
    private const float TreeWidth = 256;
    private const float Gap = 48;
    private const string None = "-";

    private readonly string description;
    private readonly (string Value, char Mark)[][] trees;
    private readonly string?[][] numbers;
    private readonly Vector2[][] places;

    public TreeFigure(params string[] trees)
    {
        description = string.Join(", ", trees);
        this.trees = Array.ConvertAll(trees, ValuesFigure.Read);
        numbers = Array.ConvertAll(trees, static tree => Array.ConvertAll(tree.Split(' '), static part => part.Split(':').ElementAtOrDefault(1)));
        places = [.. this.trees.Select(static (tree, index) => Place(tree.Length, index * (TreeWidth + Gap)))];
        var levels = this.trees.Max(static tree => LevelOrder.Locate(tree.Length - 1).Level);
        Size = (trees.Length * (TreeWidth + Gap) - Gap, levels * LevelHeight + NodeSize + (description.Contains(':') ? NodeMark.Size / 2 : 0));
    }

    public override string Describe() => description;

    protected override void Draw(SKCanvas canvas)
    {
        for (var i = 0; i < trees.Length; i++)
            Draw(canvas, trees[i], numbers[i], places[i]);
    }

    private static Vector2[] Place(int count, float left) => [.. Enumerable.Range(0, count).Select(LevelOrder.Locate)
        .Select(place => new Vector2(left + place.Share * TreeWidth, place.Level * LevelHeight + NodeSize / 2))];

    private static void Draw(SKCanvas canvas, (string Value, char Mark)[] tree, string?[] numbers, Vector2[] places)
    {
        var nodes = Enumerable.Range(0, tree.Length).Where(i => tree[i].Value != None).ToList();
        foreach (var i in nodes.Skip(1))
        {
            var parent = places[LevelOrder.ParentOf(i)];
            canvas.DrawLine(parent.X, parent.Y, places[i].X, places[i].Y, Paints.Stroke(Palette.Pencil, 1, 4));
        }
        foreach (var i in nodes)
        {
            ValuesFigure.DrawCell(canvas, new Box(places[i].X, places[i].Y, 0, 0).Grown(NodeSize / 2), tree[i], NodeSize / 2);
            if (numbers[i] is { } number)
                new NodeMark(number, Palette.Slate).Draw(canvas, places[i] + (0, NodeSize / 2));
        }
    }
}
