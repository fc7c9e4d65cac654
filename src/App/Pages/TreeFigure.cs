using SkiaSharp;

namespace Merovane.App;

/// <summary>
/// Rows of values as the trees that they are, side by side: the children of value i are the values 2i + 1 and 2i + 2.
/// They are written as for a <see cref="ValuesFigure"/>.
/// </summary>
public sealed class TreeFigure : Figure
{
    private const float NodeSize = 56;
    private const float LevelHeight = 80;
    private const float TreeWidth = 256;
    private const float Gap = 48;

    private readonly string description;
    private readonly (string Value, char Mark)[][] trees;
    private readonly Vector2[][] places;

    public TreeFigure(params string[] trees)
    {
        description = string.Join(", ", trees);
        this.trees = Array.ConvertAll(trees, ValuesFigure.Read);
        places = [.. this.trees.Select(static (tree, index) => Place(tree.Length, index * (TreeWidth + Gap)))];
        var levels = this.trees.Max(static tree => LevelOrder.Locate(tree.Length - 1).Level);
        Size = (trees.Length * (TreeWidth + Gap) - Gap, levels * LevelHeight + NodeSize);
    }

    public override string Describe() => description;

    protected override void Draw(SKCanvas canvas)
    {
        for (var i = 0; i < trees.Length; i++)
            Draw(canvas, trees[i], places[i]);
    }

    private static Vector2[] Place(int count, float left) => [.. Enumerable.Range(0, count).Select(LevelOrder.Locate)
        .Select(place => new Vector2(left + place.Share * TreeWidth, place.Level * LevelHeight + NodeSize / 2))];

    private static void Draw(SKCanvas canvas, (string Value, char Mark)[] tree, Vector2[] places)
    {
        for (var i = 1; i < tree.Length; i++)
        {
            var parent = places[LevelOrder.ParentOf(i)];
            canvas.DrawLine(parent.X, parent.Y, places[i].X, places[i].Y, Paints.Stroke(Palette.SliderDot, 1, 4));
        }
        for (var i = 0; i < tree.Length; i++)
            ValuesFigure.DrawCell(canvas, new Box(places[i].X, places[i].Y, 0, 0).Grown(NodeSize / 2), tree[i], NodeSize / 2);
    }
}
