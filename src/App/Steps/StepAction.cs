namespace Merovane.App;

/// <summary>
/// A step of a scene: forward it says its message, changes the picture and saves what the scene then shows;
/// back it restores what was saved before and changes the picture back.
/// </summary>
public abstract class StepAction(BaseAlgoView view, bool restoreState = true, bool publishMessage = true) : IStepAction
{
    public bool PublishesMessage { get; private set; } = publishMessage;

    public void SetPublishMessage(bool value) => PublishesMessage = value;

    public void SetRestoreState(bool value) => restoreState = value;

    public void StepForward(Action done)
    {
        if (PublishesMessage)
            view.PublishMessage(GetMessage(view));
        Do(view, () =>
        {
            if (restoreState)
                view.SaveState();
            done();
        });
    }

    public void StepBack(Action done)
    {
        if (restoreState)
            view.RestoreState();
        UndoStep(view, done);
    }

    protected abstract string GetMessage(BaseAlgoView view);

    protected abstract void Do(BaseAlgoView view, Action done);

    protected abstract void UndoStep(BaseAlgoView view, Action done);

    /// <summary>The state the scene is returning to, for steps that put things back from it.</summary>
    protected SavedViewState GetCurrentState() => (SavedViewState)view.GetCurrentState();
}
