using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ShortestPaths;

/// <summary>
/// Reads the shortest path out of the table: a ring goes from a vertex to the one before it, again and again,
/// and on a sheet below the table the path grows backwards. Its object lies in the middle of the sheet.
/// </summary>
public sealed class PathReader : Component
{
    public const float Height = 96;

    private const float Speed = 0.5f;
    private const float Pause = 0.25f;
    private const float FadeTime = 0.2f;

    private readonly DistanceTable table;
    private readonly string letters;
    private readonly Shape ring = new() { Name = "Ring", Size = (48, 48), Radius = 24, Color = Color.Transparent, Outline = Palette.Ink, OutlineWidth = 4, Alpha = 0 };
    private readonly CanvasGroup sheet;

    // They take turns, so that the new text comes while the old one goes.
    private readonly Label[] texts;
    private int shown;

    public PathReader(DistanceTable table, string letters, string caption)
    {
        (this.table, this.letters) = (table, letters);
        texts = [CreateText("? → " + letters[^1], TextRoles.PathText, -17), CreateText("", TextRoles.PathText, -17)];
        texts[1].Alpha = 0;
        sheet = new CanvasGroup
        {
            Name = "Path",
            Alpha = 0,
            Children =
            [
                new Shape { Size = (DistanceTable.Width, Height), Radius = 18, Shadow = Shadows.Lip },
                CreateText(caption, TextRoles.TableName with { Size = 22 }, 22), .. texts,
            ],
        };
        Object.AddAll([sheet, ring]);
    }

    public Animation Show() => sheet.FadeTo(1, FadeTime);

    /// <summary>Goes one step back on a path, from the vertex at an index to the one before.</summary>
    public Animation Read(IReadOnlyList<int> path, int index) => done =>
    {
        var (vertex, isAtStart) = (path[index], index == 1);
        InTurn(
            ring.Alpha > 0 ? ring.MoveTo(OverTable(table.HeadingOf(vertex)), Speed) : AtOnce(() => ring.Position = OverTable(table.HeadingOf(vertex))),
            ring.FadeTo(1, FadeTime),
            ring.MoveTo(OverTable(table.PredecessorOf(vertex)), Speed).After(this, Pause),
            ring.FadeTo(isAtStart ? 0 : 1, FadeTime),
            Write((isAtStart ? "" : "? → ") + string.Join(" → ", path.Skip(index - 1).Select(at => letters[at]))))(done);
    };

    private Vector3 OverTable(Vector3 place) => (place - Position).WithZ(-0.1f);

    private Animation Write(string text) => done =>
    {
        var (old, now) = (texts[shown], texts[1 - shown]);
        this.Change(static at => ref at.shown, 1 - shown);
        now.Text = text;
        Together(old.FadeTo(0, FadeTime), now.FadeTo(1, FadeTime))(done);
    };

    private static Label CreateText(string text, TextStyle style, float y) => new()
    {
        Text = text,
        Style = style,
        Color = Palette.Ink,
        Position = (0, y / Stage.UnitsPerWorldUnit),
        Size = (DistanceTable.Width - 40, 40),
    };
}
