namespace Merovane.App;

/// <summary>A step whose way back needs what only its way forward can tell, the place something had for example.</summary>
public sealed class ResultStepAction<T> : StepAction
{
    private readonly Action<Action<T>> forward;
    private readonly Action<T, Action> backward;
    private readonly IMessageBuilder message;
    private T result = default!;

    public ResultStepAction(BaseAlgoView view, Action<Action<T>> forward, Action<T, Action> backward, IMessageBuilder message, bool restoreState = true, bool publishMessage = true)
        : base(view, restoreState, publishMessage)
    {
        this.forward = forward;
        this.backward = backward;
        this.message = message;
    }

    /// <summary>The message of this key is looked up anew each time the step is played.</summary>
    public ResultStepAction(BaseAlgoView view, string messageKey, Action<Action<T>> forward, Action<T, Action> backward, bool restoreState = true, bool publishMessage = true)
        : this(view, forward, backward, new LocalizedMessage(messageKey), restoreState, publishMessage)
    {
    }

    public ResultStepAction(BaseAlgoView view, Action<Action<T>> forward, Action<T, Action> backward, string message = "", bool restoreState = true, bool publishMessage = true)
        : this(view, forward, backward, new ReadyMessage(message), restoreState, publishMessage)
    {
    }

    protected override string GetMessage(BaseAlgoView view) => message.BuildMessage();

    protected override void Do(BaseAlgoView view, Action done) => forward(value =>
    {
        result = value;
        done();
    });

    protected override void UndoStep(BaseAlgoView view, Action done) => backward(result, done);
}
