using Merovane.App.Topics.Lessons;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ArrayLesson;

/// <summary>An array with all that belongs to it: its elements, their indices, its name, and how to reach an element.</summary>
public sealed class ArrayFigure : LessonPicture
{
    private const float WaveTime = 0.04f;
    private const float JumpTime = 0.832f;
    private const float JumpHeight = 56;
    private const float LabelLine = 242;

    // From the first cell to another, and on from there.
    private static readonly int[] Reached = [0, 4, 6, 2];

    private readonly CellRow row = Rows.Seven(["8", "5", "0", "1", "4", "9", "3"], letterScale: 0.8f);
    private readonly LessonPicture elements = Frame("array_picture_elements", new Box(243, 240, 848, 116), tagY: 209);
    private readonly LessonPicture indices = Frame("array_picture_indices", new Box(243, 344, 848, 46), tagY: 421);
    private readonly Label name = new() { Text = "domains", Style = TextRoles.BoardCode with { Align = HorizontalAlign.Right }, Position = Stage.ToWorld((237, 300)), Alpha = 0 };
    private readonly PointerPill nameCaption = new() { Text = TextLookup.Get("array_picture_name"), Position = Stage.ToWorld((174, 328)), Alpha = 0 };
    private readonly Label[] expressions = [.. Enumerable.Range(0, Rows.Count).Select(CreateExpression)];
    private readonly DrawnLine[] jumps = [.. Reached.Zip(Reached.Skip(1), CreateJump)];

    public ArrayFigure() => Object.AddAll([row, elements, indices, name, nameCaption, .. expressions, .. jumps]);

    public Animation ShowElements() => Together(row.FocusIndices(false), elements.FadeTo(1, 0.1f));

    public Animation ShowIndices() => Together(elements.FadeTo(0, 0.1f), indices.FadeTo(1, 0.1f), row.FocusIndices(true), row.FocusFields(static _ => false));

    public Animation HideIndices() => Together(indices.FadeTo(0, 0.1f), row.FocusFields(static _ => true));

    public Animation Rewrite(params string[] values) => row.Rewrite(values, WaveTime);

    public Animation ShowName() => Together(name.FadeTo(1, 0.1f), nameCaption.FadeTo(1, 0.1f));

    /// <summary>Reaches one element by its index; all others recede.</summary>
    public Animation Access(int index) => Together(
        nameCaption.FadeTo(0, 0.1f),
        row.FocusFields(i => i == index),
        Together(expressions.Select((expression, i) => expression.FadeTo(i == index ? 1 : 0, 1 / 6f))));

    /// <summary>Jumps from element to element. Each one flashes when it is reached; only the last flash is waited for.</summary>
    public Animation Jump() => Together(
        name.FadeTo(0, 0.1f),
        row.FocusFields(static _ => true),
        Together(expressions.Select(static expression => expression.FadeTo(0, 1 / 6f))),
        InTurn(
            jumps[0].Grow(JumpTime), AtOnce(() => Flash(Reached[1]).Play()),
            jumps[1].Grow(JumpTime), AtOnce(() => Flash(Reached[2]).Play()),
            jumps[2].Grow(JumpTime), Flash(Reached[3])));

    private Animation Flash(int index) => row.Tint(index, Palette.Look, 1 / 30f).Then(row.Tint(index, Palette.Paper, 0.25f));

    private static LessonPicture Frame(string captionKey, Box box, float tagY) => new()
    {
        Children =
        [
            new Shape { Position = Stage.ToWorld(box.Middle), Size = (box.Width, box.Height), Radius = 18, Color = Color.Transparent, Outline = Palette.Paper, OutlineWidth = 5 },
            new Tag { Position = Stage.ToWorld((box.Middle.X, tagY)), Text = TextLookup.Get(captionKey) },
        ],
    };

    private static Label CreateExpression(int index) => new()
    {
        Text = TextLookup.FormatPlain("array_value_at_position_equals", index),
        Style = TextRoles.BoardCode,
        Position = Stage.ToWorld(Rows.At(index, 206)),
        Alpha = 0,
    };

    private static DrawnLine CreateJump(int from, int to) =>
        new(DrawnLine.Hop(Rows.At(from, LabelLine), Rows.At(to, LabelLine), JumpHeight)) { Arrow = 20, IsDrawn = false };
}
