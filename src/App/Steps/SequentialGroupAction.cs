namespace Merovane.App;

/// <summary>A step whose parts play one after another, and back in the opposite order.</summary>
public sealed class SequentialGroupAction : GroupAction
{
    public SequentialGroupAction(BaseAlgoView view, IMessageBuilder messageBuilder, params IStepAction[] actions)
        : base(view, messageBuilder, actions, typeof(ParallelGroupAction))
    {
    }

    public SequentialGroupAction(BaseAlgoView view, string? message, params IStepAction[] actions)
        : base(view, message is null ? null : new ReadyMessage(message), actions, typeof(ParallelGroupAction))
    {
    }

    /// <summary>The message of the step before stays.</summary>
    public SequentialGroupAction(BaseAlgoView view, params IStepAction[] actions)
        : base(view, null, actions, typeof(ParallelGroupAction))
    {
    }

    protected override void PlayForward(Action done) =>
        Animations.InTurn(Actions.Select(action => (Animation)action.StepForward).ToArray())(done);

    protected override void PlayBack(Action done) =>
        Animations.InTurn(Actions.Reverse().Select(action => (Animation)action.StepBack).ToArray())(done);
}
