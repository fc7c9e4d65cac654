namespace Merovane.App;

/// <summary>A step whose parts play at the same time.</summary>
public sealed class ParallelGroupAction : GroupAction
{
    public ParallelGroupAction(BaseAlgoView view, IMessageBuilder messageBuilder, params IStepAction[] actions)
        : base(view, messageBuilder, actions, typeof(SequentialGroupAction))
    {
    }

    public ParallelGroupAction(BaseAlgoView view, string? message, params IStepAction[] actions)
        : base(view, message is null ? null : new ReadyMessage(message), actions, typeof(SequentialGroupAction))
    {
    }

    /// <summary>The message of the step before stays.</summary>
    public ParallelGroupAction(BaseAlgoView view, params IStepAction[] actions)
        : base(view, null, actions, typeof(SequentialGroupAction))
    {
    }

    /// <summary>Runs when the whole step has been played and saved.</summary>
    public Action? AfterForwardCallback { get; set; }

    public Action? AfterBackCallback { get; set; }

    protected override void PlayForward(Action done) =>
        Animations.Together(Actions.Select(action => (Animation)action.StepForward))(done);

    protected override void PlayBack(Action done) =>
        Animations.Together(Actions.Select(action => (Animation)action.StepBack))(done);

    protected override void AfterForward() => AfterForwardCallback?.Invoke();

    protected override void AfterBack() => AfterBackCallback?.Invoke();
}
