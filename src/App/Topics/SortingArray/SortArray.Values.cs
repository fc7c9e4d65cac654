namespace Merovane.App.Topics.SortingArray;

public sealed partial class SortArray
{
    private const float HeldY = -0.5f;
    private const float Speed = 0.75f;

    /// <summary>The value that was taken out of the row.</summary>
    private ValueLabel? tempValue;

    /// <summary>Two values trade places; the longer the way, the faster they are.</summary>
    public Animation Swap(int a, int b) => done =>
    {
        var (valueA, valueB) = (values[a], values[b]);
        var speed = Speed + 0.1f * (Math.Abs(a - b) - 1);
        Animations.Together(Move(valueA, b, RowY, speed), Move(valueB, a, RowY, speed))
            .Then(() => (values[a], values[b]) = (valueB, valueA))(done);
    };

    public Animation MoveValueDown(int index) => done =>
    {
        var value = values[index];
        Move(value, index, HeldY).Then(() => tempValue = value)(done);
    };

    public Animation MoveValueUp(int index) => done => Move(tempValue!, index, RowY).Then(() => values[index] = tempValue!)(done);

    public Animation MoveTempValueLeft() => MoveTempValueBy(-1);

    public Animation MoveTempValueRight() => MoveTempValueBy(1);

    public Animation OverwriteValueAtRightFor(int index) => OverwriteValue(index, index + 1);

    public Animation OverwriteValueAtLeftFor(int index) => OverwriteValue(index, index - 1);

    private Animation OverwriteValue(int from, int to) => done =>
    {
        var value = values[from];
        Move(value, to, RowY).Then(() => values[to] = value)(done);
    };

    private Animation MoveTempValueBy(int places) => done =>
    {
        var index = (int)MathF.Round(tempValue!.WorldPosition.X / Pitch) + Middle;
        Move(tempValue, index + places, HeldY)(done);
    };

    private static Animation Move(ValueLabel value, int index, float y, float speed = Speed) =>
        AppUtils.MoveToRoutine(value, (GetItemX(index), y, value.WorldPosition.Z), speed);
}
