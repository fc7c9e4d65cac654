namespace Merovane.App.Topics.Lessons;

/// <summary>The cells of an array in which a stack or a queue is kept. An empty cell recedes. Its object lies on the first cell.</summary>
public sealed class Storage : Component
{
    private const float EmptyAlpha = 0.35f;
    private const float Pitch = 120;

    private readonly StorageCell[] cells;

    public Storage(int count)
    {
        cells = [.. Enumerable.Range(0, count).Select(index => new StorageCell(index) { Position = PlaceOf(index), Alpha = EmptyAlpha })];
        Object.AddAll(cells.Select(static cell => cell.Object));
    }

    public static Vector3 PlaceOf(int index) => Stage.ToWorldWay((index * Pitch, 0));

    /// <summary>Writes a value into an empty cell and lights it up.</summary>
    public Animation Fill(int index, string text) => Animations.AtOnce(() => cells[index].Text = text).Then(cells[index].FadeTo(1));

    public Animation Clear(int index) => Animations.AtOnce(() => cells[index].Text = "").Then(cells[index].FadeTo(EmptyAlpha));
}
