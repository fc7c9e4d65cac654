using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.StackLesson;

/// <summary>The stack to play with, beside the sentence that says what it is. Two quick pushes send two boxes on their way.</summary>
internal sealed class StackToy : PlayGround
{
    private readonly StackDs stack = new()
    {
        Position = Stage.ToWorld((960, 506)),
        Pitch = StackBoard.Pitch,
        WayIn = StackBoard.WayIn,
        MarkerText = TextLookup.Get("stack_caption_top"),
    };

    public StackToy() : base(("stack_button_push", new(132, 454, 250, 64)), ("stack_button_pop", new(402, 454, 250, 64)))
    {
        stack.Set("7", "4", "2");
        Toys.Add(stack);
        Object.Add(new DefinitionSheet("stack_lifo_title", "stack_lifo", new(132, 220, 520, 206)));
    }

    protected override bool IsFull => stack.IsFull;

    protected override bool IsEmpty => stack.IsEmpty;

    protected override Animation Add(string value) => stack.Push(value);

    protected override Animation Take() => stack.Pop();
}
