using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.ArrayLesson;

/// <summary>The pictures of the lesson in which nothing moves.</summary>
internal static class ArrayPictures
{
    /// <summary>The colour of a value that has just come.</summary>
    public static readonly Color NewColor = Color.FromBytes(17, 150, 44);

    private static readonly Vector2 Middle = (667, 332);

    /// <summary>One of two sheets beside each other: structures in which one value follows another, or those that branch.</summary>
    public static LessonPicture Structures(bool areLinear)
    {
        var x = Middle.X + (areLinear ? -231 : 231);
        return new()
        {
            Children =
            [
                new Sheet { Position = Stage.ToWorld((x, Middle.Y)), Size = (438, 440) },
                Title(areLinear ? "array_picture_linear" : "array_picture_non_linear", x, 400),
                Drawing(areLinear ? "Linear" : "Not linear", (x, 370), (374, 280)),
            ],
        };
    }

    /// <summary>How fast an element is reached; the needle begins at O(1).</summary>
    public static LessonPicture Dial() => new() { Position = Stage.ToWorld((Middle.X, 394)), Children = [new SpeedometerWidget()] };

    public static LessonPicture Purpose() => new()
    {
        Children =
        [
            new Sheet { Position = Stage.ToWorld(Middle), Size = (900, 440) },
            Title("array_picture_purpose", Middle.X, 860),
            new ValuesFigure("H e l l o", "w o r l d") { Position = Stage.ToWorld((367 - 115, 320 - 41)), Scale = Vector3.One * 0.6f },
            Drawing("Dots", (Middle.X, 320), (200, 178)),
            Drawing("Sound", (967, 320), (206, 160)),
            Caption("array_picture_text", 367), Caption("array_picture_image", Middle.X), Caption("array_picture_sound", 967),
        ],
    };

    /// <summary>A row that ends and one that goes on.</summary>
    public static LessonPicture StaticAndDynamic()
    {
        var (fixedRow, growingRow) = (Rows.Small(5, (181, 220)), Rows.Small(10, (181, 440)));
        growingRow.Focus(static i => i < 5).Play();
        return new()
        {
            Children =
            [
                fixedRow, growingRow,
                new Tag { Text = TextLookup.Get("array_picture_static"), Position = Stage.ToWorld((397, 136)) },
                new Tag { Text = TextLookup.Get("array_picture_dynamic"), Position = Stage.ToWorld((397, 356)) },
                new DrawnLine((690, 356), (1190, 356)) { Width = 5, Arrow = 24 },
            ],
        };
    }

    public static LessonPicture Planets() => new()
    {
        Children = [Rows.Small(8, (Middle.X - 3.5f * Rows.SmallPitch, Rows.Middle)), Drawing("Planets", (Middle.X, Rows.Middle), (864, 96), z: -0.01f)],
    };

    /// <summary>Few values are left, and they move into an array half as long.</summary>
    public static LessonPicture Halving()
    {
        var (longer, shorter) = (Rows.Small(8, (289, 276), "A", "B"), Rows.Small(4, (289, 466), "A", "B"));
        longer.Focus(static _ => false).Play();
        return new()
        {
            Children =
            [
                longer, shorter, new LessonSign(isDelete: true, (505, 170)) { Alpha = 1 },
                .. new[] { 289, 397 }.Select(static x => new DrawnLine((x, 364), (x, 408)) { Width = 5, Arrow = 20 }),
            ],
        };
    }

    /// <summary>Only the last value goes.</summary>
    public static LessonPicture DeletingLast()
    {
        var row = Rows.Seven(["8", "5", "0", "1", "4", "9", ""]);
        row.Values[5].Alpha = 0.25f;
        return new() { Children = [row, new LessonSign(isDelete: true, Rows.At(5, 196)) { Alpha = 1 }] };
    }

    /// <summary>A value has come in the middle, and those behind it have moved on.</summary>
    public static LessonPicture Anywhere()
    {
        var row = Rows.Seven(["8", "5", "0", "7", "1", "4", "9"]);
        row.Values[3].Color = NewColor;
        return new()
        {
            Children =
            [
                row, new LessonSign(isDelete: false, (635, 158)) { Alpha = 1 }, new LessonSign(isDelete: true, (699, 158)) { Alpha = 1 },
                .. Enumerable.Range(3, 3).Select(static i => new DrawnLine(DrawnLine.Hop(Rows.At(i, 240) + (14, 0), Rows.At(i + 1, 240) + (-14, 0), 33)) { Arrow = 20 }),
                Rows.Embrace(row, 4, 6, TextLookup.Get("array_picture_moving")),
            ],
        };
    }

    /// <summary>A static array that is full, and a value that finds no place.</summary>
    public static LessonPicture Full()
    {
        var row = Rows.Seven(["8", "5", "0", "1", "4", "9", "3"]);
        var (value, question) = (Rows.NewValue("7", Rows.At(7)), Rows.NewValue("?", Rows.At(7) + (50, 0)));
        value.Alpha = question.Alpha = 1;
        return new() { Children = [row, value, question, new Tag { Text = TextLookup.Get("array_picture_static"), Position = Stage.ToWorld((Middle.X, 209)) }] };
    }

    private static Label Title(string key, float x, float width) => new()
    {
        Text = TextLookup.Get(key), Style = TextRoles.SheetTitle, Position = Stage.ToWorld((x, 162)), Size = (width, 44),
    };

    private static Label Caption(string key, float x) => new()
    {
        Text = TextLookup.Get(key), Style = TextRoles.ChartCaption with { Align = HorizontalAlign.Center }, Color = Palette.Label,
        Position = Stage.ToWorld((x, 470)), Size = (280, 64),
    };

    private static Picture Drawing(string name, Vector2 middle, Vector2 size, float z = 0) => new()
    {
        Source = $"Images/Array/{name}", Position = Stage.ToWorld(middle).WithZ(z), Size = size,
    };
}
