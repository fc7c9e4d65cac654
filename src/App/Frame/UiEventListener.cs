namespace Merovane.App;

/// <summary>Hears what the learner does in a topic, from its scene's creation to its end. Scenes override what they answer.</summary>
public abstract class UiEventListener : Component
{
    /// <summary>What was said last, for those that start only after it.</summary>
    protected static UiEventType LastUiEvent => GameController.Instance.LastUiState;

    protected override void OnCreate() => GameController.Instance.UiEvent += DispatchUiEvent;

    protected override void OnDestroy()
    {
        if (GameController.IsInitialized)
            GameController.Instance.UiEvent -= DispatchUiEvent;
    }

    protected virtual void OnBack() { }

    protected virtual void OnUndo() { }

    protected virtual void OnNext() { }

    protected virtual void OnReady() { }

    protected virtual void OnManual() { }

    protected virtual void OnExamples() { }

    protected virtual void OnRandom() { }

    protected virtual void OnInfo() { }

    protected virtual void OnSettings() { }

    /// <summary>The learner comes back from the code, perhaps with another programming language.</summary>
    protected virtual void OnCodeClosed() { }

    private void DispatchUiEvent(UiEventType kind)
    {
        if (!IsActiveInHierarchy)
        {
            AppLog.Warning($"Not active: {Name}. Skip {kind}");
            return;
        }
        switch (kind)
        {
            case UiEventType.Back: OnBack(); break;
            case UiEventType.Undo: OnUndo(); break;
            case UiEventType.Next: OnNext(); break;
            case UiEventType.Ready: OnReady(); break;
            case UiEventType.Manual: OnManual(); break;
            case UiEventType.Examples: OnExamples(); break;
            case UiEventType.Random: OnRandom(); break;
            case UiEventType.Info: OnInfo(); break;
            case UiEventType.Settings: OnSettings(); break;
            case UiEventType.CheckCodeClose: OnCodeClosed(); break;
            // No scene answers the others.
            default: break;
        }
    }
}
