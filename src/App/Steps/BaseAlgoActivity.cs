namespace Merovane.App;

/// <summary>Turns the commands of a step scene into steps: starts it when it is ready, then forwards Next and Undo.</summary>
public abstract class BaseAlgoActivity : UiEventListener
{
    private IStepRunner? runner;

    public required BaseAlgoView View { get; init; }

    /// <summary>Makes what turns the input into steps.</summary>
    public required Func<IStepGenerator<IAlgorithmInput>> CreateGenerator { get; init; }

    protected virtual bool AutoStart => true;

    protected virtual bool UnblockNextAtStart => true;

    protected abstract IAlgorithmInput CreateInput();

    /// <summary>New values, for scenes whose menu offers them.</summary>
    protected virtual IAlgorithmInput CreateRandomInput() => throw new NotImplementedException($"{GetType().Name} has no random values");

    protected virtual IStepRunner CreateRunner(IAlgorithmInput input) => new StepViewModel(View, input, CreateGenerator);

    protected override void OnReady()
    {
        if (GameController.Instance.StepsToRepeat > 0)
            World.Current.WithoutMotion(RepeatSteps);
        else
            StartWithInput(CreateInput());
    }

    protected override void OnRandom() => StartWithInput(CreateRandomInput());

    protected override void OnNext() => runner?.Next();

    protected override void OnUndo() => runner?.Undo();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        runner?.Reset();
    }

    private void RepeatSteps()
    {
        StartWithInput(CreateInput());
        for (var i = 0; i < GameController.Instance.StepsToRepeat; i++)
            runner!.Next();
    }

    private void StartWithInput(IAlgorithmInput input)
    {
        runner = CreateRunner(input);
        View.ShowInitSceneView(input, static () => { });
        if (AutoStart)
            runner.Start();
        if (UnblockNextAtStart)
            View.UnblockNextButton();
        View.SetIsNextWaiting(false);
    }
}
