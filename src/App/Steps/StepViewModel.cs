namespace Merovane.App;

/// <summary>Stands between the controls of a scene and its steps: one step at a time, and buttons that tell the truth.</summary>
public class StepViewModel(BaseAlgoView view, IAlgorithmInput input, Func<IStepGenerator<IAlgorithmInput>> createGenerator) : IIdleAware, IStepRunner
{
    private readonly StepHistory history = new();
    private IStepGenerator<IAlgorithmInput>? generator;
    private int play;
    private Action<Exception>? takeBack;

    public bool IsIdle { get; private set; } = true;

    public int StepCount => history.Count;
    public int PlayedCount => history.Position;
    public bool HasNext => history.HasNext;
    public bool CanUndo => history.CanStepBack;
    public bool IsAtFirstStep => history.IsAtFirstStep;

    protected Action? AfterNextCallback { get; init; }
    protected Action? FinishedCallback { get; init; }
    protected Action? AfterUndoCallback { get; init; }
    protected Action? AfterStartCallback { get; init; }

    /// <summary>Whether Next plays before the scene's first state is saved.</summary>
    protected virtual bool MayStepWithEmptyStack => false;

    public void Reset()
    {
        EndPlay();
        history.Clear();
    }

    public void Start()
    {
        generator ??= createGenerator();
        history.Load(input, generator);
        AfterStartCallback?.Invoke();
    }

    public void Next()
    {
        if (!IsIdle)
            return;
        if (!MayStepWithEmptyStack && view.IsStackEmpty)
        {
            AppLog.Info("Stack is empty.");
            return;
        }
        view.BlockNextButton();
        view.UnblockUndoButton();
        if (history.HasNext)
            Play(history.StepForward, UnblockPossible, canRestart: true);
        if (!history.HasNext)
        {
            view.BlockNextButton();
            view.AlgorithmFinished();
            FinishedCallback?.Invoke();
        }
        AfterNextCallback?.Invoke();
    }

    public void Undo()
    {
        if (!IsIdle)
            return;
        view.BlockUndoButton();
        view.UnblockNextButton();
        if (history.CanStepBack)
            Play(history.StepBack, UnblockPossible, canRestart: true);
        if (!history.CanStepBack)
            view.BlockUndoButton();
        AfterUndoCallback?.Invoke();
    }

    /// <summary>One step forward for a scene that manages its own controls: <paramref name="before"/> hears whether it is the last one, <paramref name="unblockUi"/> whether another follows.</summary>
    public void NextWithCallbacks(Action<bool> before, Action<bool> unblockUi)
    {
        if (!IsIdle)
            return;
        before(history.IsLastStepNext);
        if (history.HasNext)
            Play(history.StepForward, () => unblockUi(history.HasNext));
    }

    /// <summary>One step back for a scene that manages its own controls.</summary>
    public void UndoWithCallbacks(Action before, Action<bool> unblockUi)
    {
        if (!IsIdle)
            return;
        before();
        if (history.CanStepBack)
            Play(history.StepBack, () => unblockUi(history.CanStepBack));
    }

    public void TrimToFirstTwoSteps() => history.TrimToFirstTwoSteps();

    /// <summary>Plays a step. One that fails, at once or in the middle of its motion, does not count.</summary>
    /// <param name="canRestart">Half a step leaves a picture that nobody knows. A scene that is nothing but its steps is built anew and led to where it was.</param>
    private void Play(Action<Action> step, Action whenDone, bool canRestart = false)
    {
        var (before, current) = (history.Position, ++play);
        IsIdle = false;
        view.SetIsStepRunning(true);
        // Nothing tells whose motion has failed: whatever fails meanwhile is taken for the step's own.
        takeBack = _ =>
        {
            // One that failed on its way back has already given up its state: it stays undone.
            history.MoveTo(Math.Min(before, history.Position));
            EndPlay(whenDone);
            if (!canRestart || !GameController.Instance.RestartAtStep(history.Position))
                view.ShowSavedMessage();
        };
        World.Current.Failed += takeBack;
        try
        {
            step(() =>
            {
                // Nobody waits any more for a step that was given up, or for one that reports twice.
                if (current == play)
                    EndPlay(whenDone);
            });
        }
        catch (Exception failure)
        {
            World.Current.Report(failure);
        }
    }

    private void EndPlay(Action? unblock = null)
    {
        if (IsIdle)
            return;
        play++;
        World.Current.Failed -= takeBack;
        unblock?.Invoke();
        view.SetIsStepRunning(false);
        IsIdle = true;
    }

    private void UnblockPossible()
    {
        if (history.HasNext)
            view.UnblockNextButton();
        if (history.CanStepBack)
            view.UnblockUndoButton();
        else
            view.BlockUndoButton();
    }
}
