namespace Merovane.App;

/// <summary>A step made of two animations and a message.</summary>
public sealed class DelegateStepAction : StepAction
{
    private readonly Animation forward;
    private readonly Animation backward;
    private readonly IMessageBuilder message;

    public DelegateStepAction(BaseAlgoView view, Animation forward, Animation backward, IMessageBuilder message, bool restoreState = true, bool publishMessage = true)
        : base(view, restoreState, publishMessage)
    {
        this.forward = forward;
        this.backward = backward;
        this.message = message;
    }

    /// <summary>The message of this key is looked up anew each time the step is played.</summary>
    public DelegateStepAction(BaseAlgoView view, string messageKey, Animation forward, Animation backward, bool restoreState = true, bool publishMessage = true)
        : this(view, forward, backward, new LocalizedMessage(messageKey), restoreState, publishMessage)
    {
    }

    public DelegateStepAction(BaseAlgoView view, Animation forward, Animation backward, string message = "", bool restoreState = true, bool publishMessage = true)
        : this(view, forward, backward, new ReadyMessage(message), restoreState, publishMessage)
    {
    }

    protected override string GetMessage(BaseAlgoView view) => message.BuildMessage();

    protected override void Do(BaseAlgoView view, Action done) => forward(done);

    protected override void UndoStep(BaseAlgoView view, Action done) => backward(done);
}
