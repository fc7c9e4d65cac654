using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.LinkedListLesson;

/// <summary>A few lines of code below the nodes. One of them can be marked.</summary>
internal sealed class CodeSheet : LessonPicture
{
    private const float LineHeight = 41;
    private const float MarkSpeed = 0.25f;

    // From here it comes, and to the other side it goes.
    private static readonly Vector3 Aside = (4, 0);
    private static readonly Vector2 Room = (560, 178);

    private readonly int lineCount;
    private readonly Shape mark = new() { Size = (Room.X - 48, LineHeight), Radius = 10, Color = Palette.Look, Alpha = 0 };

    public CodeSheet(params IReadOnlyList<string> lines)
    {
        lineCount = lines.Count;
        Position = Middle;
        Size = Room;
        Object.AddAll([new Sheet { Size = Room }, mark]);
        Object.AddAll(lines.Select((line, i) => new Label
        {
            Text = line, Style = TextRoles.BoardCode with { Align = HorizontalAlign.Left }, Size = (Room.X - 80, LineHeight), Position = PlaceOf(i),
        }.Object));
    }

    public static Vector3 Middle { get; } = Stage.ToWorld((667, 493));

    /// <summary>Marks a line, or lets the mark glide there from another one.</summary>
    public Animation Mark(int line) => done =>
    {
        if (mark.Alpha > 0)
        {
            mark.MoveTo(PlaceOf(line), MarkSpeed)(done);
            return;
        }
        mark.Position = PlaceOf(line);
        mark.FadeTo(1)(done);
    };

    public Animation Come() => done =>
    {
        Position = Middle + Aside;
        Animations.Together(this.FadeTo(1), this.MoveTo(Middle))(done);
    };

    public Animation Go() => Animations.Together(this.FadeTo(0), this.MoveTo(Middle - Aside));

    private Vector3 PlaceOf(int line) => (0, ((lineCount - 1) / 2f - line) * LineHeight / Stage.UnitsPerWorldUnit);
}
