using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.StackLesson;

/// <summary>Everything the lesson shows, one picture at a time.</summary>
internal sealed class StackBoard : Component
{
    /// <summary>From one box of a stack to the next, in stage units.</summary>
    public const float Pitch = 55.95f;

    /// <summary>From the highest box to where boxes come in.</summary>
    public const float WayIn = 69.675f;

    public StackBoard() => Object.AddAll([
        Toy, Usage, Browser, Balanced, Unbalanced, Building, Storage, SummaryTitle, Summary]);

    public StackToy Toy { get; } = new();

    public LessonTitle Usage { get; } = new("stack_title_usage");

    public Browser Browser { get; } = new();

    public BracketCheck Balanced { get; } = new("((a+b)*c)(d−e)", isBalanced: true);

    public BracketCheck Unbalanced { get; } = new("(((a+b)*c)", isBalanced: false);

    public LessonTitle Building { get; } = new("stack_title_implementations");

    public StackStorage Storage { get; } = new();

    public LessonTitle SummaryTitle { get; } = new("lesson_summary_title");

    public LessonSummary Summary { get; } = new("lesson_summary_title",
        (TextLookup.Get("stack_summary_push_pop"), "O(1)"),
        (TextLookup.Get("stack_summary_top"), "O(1)"),
        (TextLookup.Get("stack_summary_find"), "O(n)"));
}
