using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.LinkedListLesson;

/// <summary>All pictures of the lesson, in the order in which they come; titles come between them.</summary>
internal sealed class LinkedListBoard : UiEventListener
{
    private const string O1 = "time_complexity_o1";
    private const string On = "time_complexity_oN";
    private const string Unknown = "question_mark";

    public LinkedListBoard()
    {
        AccessTime = new() { Position = Stage.ToWorld((667, 394)), Children = [Dial] };
        Object.AddAll([Explained, AccessTime, AccessCosts, Changed, Costs, DoubleEnded, Summary]);
    }

    public ExplainedList Explained { get; } = new();

    public LessonPicture AccessTime { get; }

    public SpeedometerWidget Dial { get; } = new();

    public CostTable AccessCosts { get; } = new([450, 275], "linked_list_cost_access", ("", O1, On));

    public ChangedList Changed { get; } = new(hasTail: false);

    public CostTable Costs { get; } = new([250, 283, 283, 284], "linked_list_cost_change",
        ("linked_list_cost_beginning", On, Unknown), ("linked_list_cost_middle", On, Unknown), ("linked_list_cost_end", O1, Unknown));

    public ChangedList DoubleEnded { get; } = new(hasTail: true);

    public LessonSummary Summary { get; } = new("lesson_summary_title",
        (TextLookup.Get("linked_list_summary_access"), "O(n)"),
        (TextLookup.Get("linked_list_summary_beginning"), "O(1)"),
        (TextLookup.Get("linked_list_summary_elsewhere"), "O(n)"),
        (TextLookup.Get("linked_list_summary_tail"), "O(1)"));

    protected override void OnCodeClosed() => Explained.NameEnd();
}
