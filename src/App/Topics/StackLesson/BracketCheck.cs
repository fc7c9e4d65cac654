using Merovane.App.Topics.Lessons;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.StackLesson;

/// <summary>An expression that is read sign by sign, the stack on which its open brackets wait, and the verdict.</summary>
internal sealed class BracketCheck : LessonPicture
{
    private const float Pitch = 57;
    private const float WalkSpeed = 0.25f;

    private static readonly Vector2 Middle = (535, 314);

    private readonly string expression;
    private readonly StackDs stack = new() { Position = Stage.ToWorld((1074, 478)), Capacity = 4, Pitch = StackBoard.Pitch, WayIn = StackBoard.WayIn };
    private readonly ReadingMark mark;
    private readonly Verdict verdict;

    public BracketCheck(string expression, bool isBalanced)
    {
        this.expression = expression;
        mark = new() { Position = PlaceOf(0), Alpha = 0 };
        verdict = new(isBalanced) { Position = Stage.ToWorld((Middle.X, 470)) };
        Object.AddAll([
            new Sheet { Position = Stage.ToWorld(Middle), Size = (Pitch * expression.Length + 48, 104) },
            mark,
            .. expression.Select((sign, index) => new Label { Text = $"{sign}", Style = TextRoles.ExpressionSign, Position = PlaceOf(index) }.Object),
            stack, verdict]);
    }

    /// <summary>What happens at each sign, from the first to the last. A box moves only when the sign has been reached.</summary>
    public IEnumerable<Animation> Read() => expression.Select((sign, index) =>
        index == 0 ? Together(mark.FadeTo(1), Answer(sign)) : mark.MoveTo(PlaceOf(index), WalkSpeed).Then(Answer(sign)));

    public Animation ShowVerdict() => Together(mark.FadeTo(0, 0.125f), verdict.FadeTo(1));

    private Animation Answer(char sign) => sign switch
    {
        '(' => stack.Push("("),
        ')' => stack.Pop(),
        _ => Nothing,
    };

    private Vector3 PlaceOf(int index) => Stage.ToWorld((Middle.X + (index - (expression.Length - 1) / 2f) * Pitch, Middle.Y));
}
