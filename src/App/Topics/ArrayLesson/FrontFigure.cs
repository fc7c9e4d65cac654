using Merovane.App.Topics.Lessons;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ArrayLesson;

/// <summary>Why the front is the worst place to insert and to delete: everything else has to move, value by value.</summary>
public sealed class FrontFigure : LessonPicture
{
    private const int Count = 6;
    private const float Speed = 0.75f;
    private const float DimAlpha = 0.15f;

    private readonly CellRow row = Rows.Seven(["8", "5", "0", "1", "4", "9", ""]);
    private readonly ValueLabel newValue = Rows.NewValue("7", Rows.At(0, Rows.Above), ArrayPictures.NewColor);

    public FrontFigure() => Object.AddAll([row, newValue]);

    // Beside the figure, not in it: they fade on their own.
    public LessonSign InsertSign { get; } = new(isDelete: false, (275, 158));

    public LessonSign DeleteSign { get; } = new(isDelete: true, (339, 158));

    /// <summary>The last value moves first; the new one comes when there is room.</summary>
    public Animation Insert() => Together(
        DeleteSign.FadeTo(DimAlpha),
        InTurn(Enumerable.Range(0, Count).Reverse().Select(i => row.Values.Fly(i, i + 1, Speed)))
            .Then(Together(newValue.FadeTo(1), newValue.MoveTo(Stage.ToWorld(Rows.At(0)).WithZ(newValue.Position.Z), 0.5f))));

    public Animation Delete() => Together(
        DeleteSign.FadeTo(1), InsertSign.FadeTo(DimAlpha),
        newValue.FadeTo(0).Then(InTurn(Enumerable.Range(0, Count).Select(i => row.Values.Fly(i + 1, i, Speed)))));
}
