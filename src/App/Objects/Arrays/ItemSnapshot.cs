namespace Merovane.App;

/// <summary>Which item stood at a place of an array, and with which value.</summary>
public sealed record ItemSnapshot(Vector3 Position, int Id, int Index, int Value)
{
    public ItemSnapshot(ArrayItem item, int index)
        : this(item.GetPosition(), item.GetId(), index, item.GetValue())
    {
    }

    public override string ToString() => $"(id = {Id}, pos = {Position.X}) ";
}
