namespace Merovane.App.Tests;

/// <summary>A topic with one card on the board and the steps that a test gives it.</summary>
internal sealed class StepLesson : IDisposable
{
    private readonly Func<BaseAlgoView, SceneObject, IStepAction>[] steps;

    public StepLesson(params Func<BaseAlgoView, SceneObject, IStepAction>[] steps)
    {
        this.steps = steps;
        Driver = new AppDriver(adjust: options => options with
        {
            Topics = options.Topics.Select(topic => topic.Kind == AlgorithmKind.Demo ? topic with { Build = Create } : topic),
        });
        GameManager.Instance.StartDemoScene();
        Driver.Settle();
        Log.Clear();
    }

    public AppDriver Driver { get; }

    /// <summary>What the steps note, and when the view saves its state.</summary>
    public List<string> Log { get; } = [];

    public void Dispose() => Driver.Dispose();

    /// <summary>A step that sends the card to a place and back to another, and says where it goes.</summary>
    public static IStepAction Move(BaseAlgoView view, SceneObject card, float from, float to) => new DelegateStepAction(view,
        AppUtils.MoveToRoutine(card, (to, 0), 1), AppUtils.MoveToRoutine(card, (from, 0), 1), $"To {to}");

    /// <summary>Presses a button, waits and gives what has been noted meanwhile.</summary>
    public string Press(string button)
    {
        Log.Clear();
        Driver.Press(button);
        Driver.Settle();
        return string.Join(", ", Log);
    }

    private SceneObject Create()
    {
        var (card, dock) = (new Shape { Name = "Card", Size = (100, 100) }, new Dock());
        var view = new View(Log) { Dock = dock };
        var activity = new Activity { View = view, CreateGenerator = () => new Generator(steps.Select(step => step(view, card))) };
        return new SceneObject { Children = [card, view, activity, new Canvas { Children = [dock] }] };
    }

    private sealed class View(List<string> log) : BaseAlgoView
    {
        public override SavedViewState GetStateToSave()
        {
            log.Add("save");
            return base.GetStateToSave();
        }

        protected override void BuildInitialScene(IAlgorithmInput input, Action done) => done();

        protected override string GetInitialMessage() => "Start";
    }

    private sealed class Activity : BaseAlgoActivity, IAlgorithmInput
    {
        protected override IAlgorithmInput CreateInput() => this;
    }

    private sealed class Generator(IEnumerable<IStepAction> steps) : IStepGenerator<IAlgorithmInput>
    {
        public void Generate(IAlgorithmInput input, ICursorList<IStepAction> list)
        {
            foreach (var step in steps)
                list.Add(step);
        }
    }
}
