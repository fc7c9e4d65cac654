namespace Merovane.App;

/// <summary>One step made of several: the group says the message, saves and restores, its children only change the picture.</summary>
public abstract class GroupAction : IStepAction
{
    private readonly BaseAlgoView view;
    private readonly IMessageBuilder? message;

    protected GroupAction(BaseAlgoView view, IMessageBuilder? message, IStepAction[] actions, Type nestedGroup)
    {
        this.view = view;
        this.message = message;
        Actions = actions;
        foreach (var action in actions)
            if (action.GetType() != nestedGroup)
                Silence((StepAction)action);
    }

    protected IStepAction[] Actions { get; }

    public void StepForward(Action done)
    {
        if (message is not null)
            view.PublishMessage(message.BuildMessage());
        PlayForward(() =>
        {
            view.SaveState();
            AfterForward();
            done();
        });
    }

    public void StepBack(Action done)
    {
        view.RestoreState();
        PlayBack(() =>
        {
            AfterBack();
            done();
        });
    }

    protected abstract void PlayForward(Action done);

    protected abstract void PlayBack(Action done);

    protected virtual void AfterForward() { }

    protected virtual void AfterBack() { }

    private static void Silence(StepAction action)
    {
        action.SetRestoreState(false);
        action.SetPublishMessage(false);
    }
}
