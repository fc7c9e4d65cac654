using Merovane.App.Topics.Lessons;

namespace Merovane.App.Tests;

/// <summary>A topic with one card on the board and the steps that a test gives it.</summary>
internal sealed class StepLesson : IDisposable
{
    private readonly Action<Shape, StepTable> writeSteps;
    private readonly IReadOnlyList<LessonNote>? notes;
    private readonly IReadOnlyList<(int, string)>? chapters;
    private readonly Func<int, bool>? hasProgress;

    public StepLesson(Action<Shape, StepTable> writeSteps, IReadOnlyList<LessonNote>? notes = null, IReadOnlyList<(int, string)>? chapters = null, Func<int, bool>? hasProgress = null)
    {
        (this.writeSteps, this.notes, this.chapters, this.hasProgress) = (writeSteps, notes, chapters, hasProgress);
        Driver = new AppDriver(adjust: options => options with
        {
            Topics = options.Topics.Select(topic => topic.Kind == AlgorithmKind.Demo ? topic with { Build = Create } : topic),
        });
        Driver.Open(AlgorithmKind.Demo);
    }

    public AppDriver Driver { get; }

    public void Dispose() => Driver.Dispose();

    private SceneObject Create()
    {
        var card = new Shape { Name = "Card", Size = (100, 100) };
        var lesson = new Lesson
        {
            InitialMessage = "demo_initial_message",
            Start = steps =>
            {
                writeSteps(card, steps);
                return Animations.Nothing;
            },
            Notes = notes ?? [],
            Chapters = chapters ?? [],
            HasProgress = hasProgress ?? (static _ => true),
        };
        return new SceneObject { Children = [card, lesson] };
    }
}
