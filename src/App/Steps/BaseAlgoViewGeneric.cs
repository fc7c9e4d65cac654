namespace Merovane.App;

/// <summary>
/// Owns what every step scene has: the message, the two buttons and the saved states.
/// A scene adds its objects and says how its first picture is built.
/// </summary>
public abstract class BaseAlgoViewGeneric<T> : Component, IAlgoView, IStatefulView<T> where T : SavedViewState
{
    private readonly ViewStateStack<T> stateStack;

    protected BaseAlgoViewGeneric() => stateStack = new ViewStateStack<T>(this);

    public required Dock Dock { get; init; }

    public bool IsStackEmpty => stateStack.IsEmpty;

    protected MessagePanel MessagePanel => Dock.MessagePanel;

    // A scene with other commands in the place of a button has none.
    protected virtual UndoButton? UndoButton => Dock.UndoButton;
    protected virtual NextButton? NextButton => Dock.NextButton;

    protected virtual bool ShowCheckTheCodeHintOnFinish => true;

    protected virtual bool BlockNextAtCreation => true;

    public IViewState GetCurrentState() => stateStack.Current;

    public void SaveState() => stateStack.Save();

    public void RestoreState() => stateStack.Restore();

    public void ClearState() => stateStack.Clear();

    public void UnblockUndoButton() => UndoButton?.Enable();

    public void BlockUndoButton() => UndoButton?.Disable();

    public void UnblockNextButton() => NextButton?.Enable();

    public void BlockNextButton() => NextButton?.Disable();

    /// <summary>A button that only waits for the running step keeps its look, or it would blink at every step.</summary>
    public void SetIsStepRunning(bool isRunning)
    {
        if (UndoButton is not null)
            UndoButton.IsWaiting = isRunning;
        SetIsNextWaiting(isRunning);
    }

    /// <summary>The same for a scene that has yet to start: Undo has nothing to wait for then.</summary>
    public void SetIsNextWaiting(bool isWaiting)
    {
        if (NextButton is not null)
            NextButton.IsWaiting = isWaiting;
    }

    public void ShowInitSceneView(IAlgorithmInput input, Action callback) =>
        Animations.Together(done => BuildInitialScene(input, done), ShowInitialMessage).Then(SaveState)(callback);

    /// <summary>Shows a message unless it stands there already.</summary>
    public void PublishMessage(string? text)
    {
        if (text != MessagePanel.GetShownText())
            MessagePanel.SetText(text);
    }

    public void PublishMessage(string? text, Action callback)
    {
        if (text != MessagePanel.GetShownText())
            MessagePanel.SetTextWithCallback(text, callback);
        else
            callback();
    }

    /// <summary>Going back shows the message again; the step's own way back puts the picture right.</summary>
    public void OnPreviousState(T state) => PublishMessage(state.Message);

    public void ShowSavedMessage()
    {
        if (!IsStackEmpty)
            OnPreviousState(stateStack.Current);
    }

    public void AlgorithmFinished()
    {
        ReviewRequester.MarkCurrentAlgorithmCompleted();
        if (ShowCheckTheCodeHintOnFinish)
            AppUtils.ShowCheckTheCodeHint();
    }

    public abstract T GetStateToSave();

    protected abstract void BuildInitialScene(IAlgorithmInput input, Action done);

    protected abstract string GetInitialMessage();

    /// <summary>Removes what the scene made beyond the message and the buttons.</summary>
    protected virtual void ResetSceneObjects() { }

    protected override void OnCreate()
    {
        SetIsNextWaiting(true);
        if (BlockNextAtCreation)
            BlockNextButton();
        else
            UnblockNextButton();
    }

    protected override void OnDestroy()
    {
        ResetSceneObjects();
        NextButton?.Destroy();
        UndoButton?.Destroy();
        MessagePanel.Destroy();
        ClearState();
    }

    private void ShowInitialMessage(Action done) => MessagePanel.SetText(GetInitialMessage(), done);
}
