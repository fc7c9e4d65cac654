namespace Merovane.App.Tests;

/// <summary>A topic with one card on the board and the steps that a test gives it.</summary>
internal sealed class StepLesson : IDisposable
{
    private readonly Action<Shape, StepTable> writeSteps;

    public StepLesson(Action<Shape, StepTable> writeSteps)
    {
        this.writeSteps = writeSteps;
        Driver = new AppDriver(adjust: options => options with
        {
            Topics = options.Topics.Select(topic => topic.Kind == AlgorithmKind.Demo ? topic with { Build = Create } : topic),
        });
        GameManager.Instance.StartDemoScene();
        Driver.Settle();
    }

    public AppDriver Driver { get; }

    public void Dispose() => Driver.Dispose();

    private SceneObject Create()
    {
        var (card, dock) = (new Shape { Name = "Card", Size = (100, 100) }, new Dock());
        var activity = new Activity { Start = steps => writeSteps(card, steps), Dock = dock, InitialMessage = "demo_initial_message" };
        return new SceneObject { Children = [card, activity, new Canvas { Children = [dock] }] };
    }

    private sealed class Activity : BaseAlgoActivity
    {
        public required Action<StepTable> Start { get; init; }

        protected override Animation Begin(StepTable steps, bool isRandom)
        {
            Start(steps);
            return Animations.Nothing;
        }
    }
}
