using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ArrayExercises;

/// <summary>Seven places, and cells that slide from place to place when one comes or goes.</summary>
public sealed class InsertDeleteBoard : Component
{
    public const float Pitch = 120;

    // Cells cover 6 world units a second.
    private const float Speed = 6 / 9f;
    private const float RevealTime = 1 / 30f;

    private static readonly Vector2 CellSize = (108, 100);

    private readonly CellFrame chosen = new() { Size = CellSize };
    private readonly CellFrame refused = new() { Size = CellSize, IsWarning = true };
    private readonly Label[] questions = [.. Enumerable.Range(0, ArrayState.Capacity).Select(static i => new Label { Text = "?", Style = TextRoles.CellValue, Position = PlaceOf(i), Alpha = 0 })];
    private IReadOnlyList<ValueBox> cells = [];

    public InsertDeleteBoard()
    {
        Position = Stage.ToWorld((667, 300));
        Object.AddAll([
            .. Enumerable.Range(0, ArrayState.Capacity).Select(static i => new Shape { Name = "Place", Position = PlaceOf(i), Size = CellSize, Radius = 14, Alpha = 0.25f }),
            .. questions, chosen, refused]);
    }

    /// <summary>Frames the chosen or refused index, and asks what should stand in the places before the refused one.</summary>
    public void Mark(ArrayState state)
    {
        Mark(chosen, state.Chosen);
        Mark(refused, state.Refused);
        for (var i = 0; i < questions.Length; i++)
            questions[i].Alpha = state.IsInTheWay(i) ? 1 : 0;
    }

    /// <summary>The first values, one after another.</summary>
    public Animation Show(IReadOnlyList<int> values) => InTurn(values.Select((value, i) => Appear(i, value, RevealTime)));

    /// <summary>The values from the last one to the chosen place make room, then the new one appears.</summary>
    public Animation Insert(int index, int value) => done =>
        InTurn([.. cells.Index().Skip(index).Reverse().Select(static entry => Slide(entry.Item, entry.Index + 1)), AtOnce(Unmark), Appear(index, value, 0.25f)])(done);

    /// <summary>A value goes, then those behind it close up, the nearest one first.</summary>
    public Animation Delete(int index) => done =>
    {
        var (gone, others) = (cells[index], cells.Index().Skip(index + 1).ToList());
        this.Change(static at => ref at.cells, [.. cells.Where(cell => cell != gone)]);
        InTurn([gone.FadeTo(0).Then(gone.Object.Leave), AtOnce(Unmark), .. others.Select(static entry => Slide(entry.Item, entry.Index - 1))])(done);
    };

    public Animation Clear() => done =>
    {
        var gone = cells;
        this.Change(static at => ref at.cells, []);
        Together(gone.Select(static cell => cell.FadeTo(0).Then(cell.Object.Leave)))(done);
    };

    private Animation Appear(int index, int value, float seconds) => done =>
    {
        var cell = new ValueBox { Text = AppUtils.NumberText(value), TextSize = 50, Size = CellSize, Position = PlaceOf(index), Alpha = 0 };
        this.Change(static at => ref at.cells, [.. cells.Take(index), cell, .. cells.Skip(index)]);
        Object.Add(cell);
        cell.FadeTo(1, seconds)(done);
    };

    private void Unmark() => chosen.Alpha = 0;

    private static Animation Slide(ValueBox cell, int index) => cell.MoveTo(PlaceOf(index), Speed);

    private static void Mark(CellFrame frame, int index)
    {
        frame.Alpha = index < 0 ? 0 : 1;
        if (index >= 0)
            frame.Position = PlaceOf(index).WithZ(-0.01f);
    }

    private static Vector3 PlaceOf(int index) => ((index - (ArrayState.Capacity - 1) / 2f) * Pitch / Stage.UnitsPerWorldUnit, 0);
}
