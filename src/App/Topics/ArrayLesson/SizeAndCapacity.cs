using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.ArrayLesson;

/// <summary>A dynamic array with four values and room for seven.</summary>
public sealed class SizeAndCapacity : LessonPicture
{
    private readonly Bracket capacity;

    public SizeAndCapacity()
    {
        var row = Rows.Seven(["8", "5", "0", "1", "", "", ""]);
        capacity = Rows.Embrace(row, 0, 6, TextLookup.FormatPlain("array_ds_capacity", 7), y: 476);
        capacity.Alpha = 0;
        Object.AddAll([row, Rows.Embrace(row, 0, 3, TextLookup.FormatPlain("array_ds_size", 4)), capacity]);
    }

    public Animation ShowCapacity() => capacity.FadeTo(1);
}
