using Merovane.App.Topics.Lessons;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.StackLesson;

/// <summary>A stack beside what holds it: first an array, then a list.</summary>
internal sealed class StackStorage : LessonPicture
{
    private static readonly string[] Values = ["5", "0", "7", "9"];

    private readonly Storage array = new(6) { Position = Stage.ToWorld((318, 315)) };
    private readonly StackList list = new(Values[1], Values[0]) { Position = Stage.ToWorld((250, 330)), Components = [new CanvasGroup { Alpha = 0 }] };
    private readonly StackDs stack = new() { Position = Stage.ToWorld((1090, 506)), Pitch = StackBoard.Pitch, WayIn = StackBoard.WayIn };

    public StackStorage() => Object.AddAll([array, list, stack]);

    private int Count => stack.Boxes.Order.Count;

    /// <summary>The cell lights up first, then the box comes.</summary>
    public Animation PushOnArray() => done => Together(array.Fill(Count, Values[Count]), stack.Push(Values[Count]).After(this, 0.1f))(done);

    public Animation PopFromArray() => done => Together(array.Clear(Count - 1), stack.Pop().After(this, 0.2f))(done);

    public Animation ShowList() => Moves.Switch(array, list);

    public Animation PushOnList() => done => list.Push(Values[Count], stack.Push(Values[Count]).After(this, 0.1f))(done);

    public Animation PopFromList() => list.Pop().Then(stack.Pop().After(this, 0.2f));
}
