using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.QueueLesson;

/// <summary>Everything the lesson shows, one picture at a time.</summary>
internal sealed class QueueBoard : Component
{
    public QueueBoard() => Object.AddAll([Toy, Usage, UsageSheet, Printer, WebServer, OnArrayTitle, Ring, OnListTitle, OnList, SummaryTitle, Summary]);

    public QueueToy Toy { get; } = new();

    public LessonTitle Usage { get; } = new("queue_title_usage");

    /// <summary>Lies under both examples of how queues are used, and stays while one gives way to the other.</summary>
    public Sheet UsageSheet { get; } = new() { Position = Stage.ToWorld((667, 322)), Size = (1166, 436), Alpha = 0 };

    public SharedPrinter Printer { get; } = new();

    public WebServer WebServer { get; } = new();

    public LessonTitle OnArrayTitle { get; } = new("queue_name_array");

    public QueueRing Ring { get; } = new();

    public LessonTitle OnListTitle { get; } = new("queue_name_list");

    public QueueOnList OnList { get; } = new();

    public LessonTitle SummaryTitle { get; } = new("lesson_summary_title");

    public LessonSummary Summary { get; } = new("lesson_summary_title",
        (TextLookup.Get("queue_summary_enqueue_dequeue"), "O(1)"),
        (TextLookup.Get("queue_summary_front"), "O(1)"),
        (TextLookup.Get("queue_summary_find"), "O(n)"));

    /// <summary>The queue of six that stands between its two buttons.</summary>
    public static QueueDs CreateQueue(float y) => new() { Position = Stage.ToWorld((362, y)), Pitch = 122, WayIn = 102 };

    public static (string Key, Box Place) DequeueButton(float y) => ("queue_button_dequeue", new(32, y - 32, 168, 64));

    public static (string Key, Box Place) EnqueueButton(float y) => ("queue_button_enqueue", new(1134, y - 32, 168, 64));
}
