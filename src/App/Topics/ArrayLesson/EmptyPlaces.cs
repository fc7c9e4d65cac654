using Merovane.App.Topics.Lessons;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ArrayLesson;

/// <summary>An array that has no values yet: its places hold null, then zeros, then nothing, until five values come in.</summary>
public sealed class EmptyPlaces : LessonPicture
{
    private const float WaveTime = 0.05f;
    private const float Rhythm = 0.1f;
    private const float SunkLine = 340;

    private readonly CellRow row = Rows.Seven([.. Enumerable.Repeat("<i>null</i>", Rows.Count)], letterScale: 0.8f);
    private readonly ValueLabel[] values = [.. new[] { "8", "5", "0", "1", "4" }.Select(static (text, i) => Rows.NewValue(text, Rows.At(i, Rows.Above)))];
    private readonly Bracket size;

    public EmptyPlaces()
    {
        size = Rows.Embrace(row, 0, Rows.Count - 1, TextLookup.FormatPlain("array_ds_size", Rows.Count));
        size.Alpha = 0;
        Object.AddAll([row, .. values, size]);
    }

    public Animation ShowZeros() => row.Rewrite([.. Enumerable.Repeat("0", Rows.Count)], WaveTime);

    public Animation SinkZeros() => Together(Enumerable.Range(0, Rows.Count).Select(i => row.Values.At(i, zero => Together(
        zero.GlideTo(zero.Position - (0, (SunkLine - Rows.Middle) / Stage.UnitsPerWorldUnit), 0.25f), zero.FadeTo(0)).After(row, Rhythm * i))));

    public Animation FillPartly() => Together(values.Select((value, i) => Together(
        value.GlideTo(Stage.ToWorld(Rows.At(i)).WithZ(value.Position.Z), 0.25f), value.FadeTo(1)).After(row, Rhythm * i)));

    public Animation ShowSize() => size.FadeTo(1);
}
