using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ArrayLesson;

/// <summary>The rows of this lesson, seen as soon as their picture is. All rows of seven stand at the same spot, so brackets and signs fit them all.</summary>
internal static class Rows
{
    public const int Count = 7;
    public const float Middle = 300;
    public const float SmallPitch = 108;

    private const float Pitch = 120;

    /// <summary>Where a value waits or comes from, above its place.</summary>
    public const float Above = 216;

    public static Vector2 At(int index, float y = Middle) => (307 + Pitch * index, y);

    /// <param name="letterScale">Words are smaller than numbers.</param>
    public static CellRow Seven(IReadOnlyList<string> values, float letterScale = 1)
    {
        var row = Create(new CellRow(Count, Pitch / Stage.UnitsPerWorldUnit, (108, 100)), At(Count / 2), values);
        for (var i = 0; i < Count; i++)
            row.Values[i].Scale = Vector3.One * letterScale;
        return row;
    }

    /// <summary>A row of any length in smaller places.</summary>
    /// <param name="first">The middle of its first place.</param>
    public static CellRow Small(int count, Vector2 first, params IReadOnlyList<string> values) =>
        Create(new CellRow(count, SmallPitch / Stage.UnitsPerWorldUnit, (96, 100)), first + ((count - 1) / 2f * SmallPitch, 0),
            values);

    public static Bracket Embrace(CellRow row, int first, int last, string text, float y = 396) => new()
    {
        Position = Stage.ToWorld(((At(first).X + At(last).X) / 2, y)),
        Length = row.LengthOf(first, last),
        Text = text,
    };

    public static ValueLabel NewValue(string text, Vector2 place, Color? color = null) => new()
    {
        Text = text, Position = Stage.ToWorld(place).WithZ(-0.01f), Color = color ?? Palette.Ink, Alpha = 0,
    };

    /// <summary>The values fade out one after another, change all at once and fade in the same way.</summary>
    public static Animation Rewrite(this CellRow row, IReadOnlyList<string> values, float seconds) => InTurn(
        InTurn(Enumerable.Range(0, Count).Select(i => row.Values.At(i, value => value.FadeText(0, seconds)))),
        AtOnce(() => row.Values.Set(values)),
        InTurn(Enumerable.Range(0, Count).Select(i => row.Values.At(i, value => value.FadeText(1, seconds)))));

    private static CellRow Create(CellRow row, Vector2 middle, IReadOnlyList<string> values)
    {
        row.Position = Stage.ToWorld(middle);
        row.Values.Set(values);
        row.Show().Play();
        return row;
    }
}
