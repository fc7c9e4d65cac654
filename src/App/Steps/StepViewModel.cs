namespace Merovane.App;

/// <summary>Stands between the controls of a scene and its steps: one step at a time, and buttons that tell the truth.</summary>
public abstract class StepViewModel(BaseAlgoView view, IAlgorithmInput input) : IIdleAware, IStepRunner
{
    private readonly StepHistory history = new();
    private IStepGenerator<IAlgorithmInput>? generator;
    private int play;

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
        play++;
        history.Clear();
        IsIdle = true;
    }

    public void Start()
    {
        generator ??= CreateGenerator(view);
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
        if (history.HasNext && !Play(history.StepForward, UnblockNext))
            return;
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
        if (history.CanStepBack && !Play(history.StepBack, UnblockUndo))
            return;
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

    protected abstract IStepGenerator<IAlgorithmInput> CreateGenerator(BaseAlgoView view);

    /// <summary>
    /// Plays a step. One that fails, at once or in the middle of its motion, is reported and does not count:
    /// the scene stands at its last saved state and can be used.
    /// </summary>
    private bool Play(Action<Action> step, Action whenDone)
    {
        var (before, current) = (history.Position, ++play);
        IsIdle = false;
        view.SetIsStepRunning(true);
        World.Current.Failed += TakeBack;
        try
        {
            step(() =>
            {
                if (current != play || IsIdle)
                    return;
                End();
                whenDone();
                IsIdle = true;
            });
            return true;
        }
        catch (Exception failure)
        {
            World.Current.Report(failure);
            return false;
        }

        void End()
        {
            World.Current.Failed -= TakeBack;
            view.SetIsStepRunning(false);
        }

        void TakeBack(Exception failure)
        {
            End();
            if (current != play)
                return;
            play++;
            // A step that failed on its way back has already given up its state: it stays undone.
            history.MoveTo(Math.Min(before, history.Position));
            view.ShowSavedMessage();
            IsIdle = true;
            UnblockNext();
            UnblockUndo();
        }
    }

    private void UnblockNext()
    {
        if (history.HasNext)
            view.UnblockNextButton();
    }

    private void UnblockUndo()
    {
        if (history.CanStepBack)
            view.UnblockUndoButton();
        else
            view.BlockUndoButton();
    }
}
