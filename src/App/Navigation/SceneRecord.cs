namespace Merovane.App;

/// <summary>A scene on the home screen or on another scene, from its opening to its closing, with all its new starts.</summary>
public sealed class SceneRecord(Topic topic)
{
    /// <summary>Tells the scene what the learner does.</summary>
    public event Action<UiEventType>? UiEvent;

    public Topic Topic { get; } = topic;

    /// <summary>The scene has started and was not told to end yet: it hears what the learner does.</summary>
    public bool IsListening { get; private set; }

    /// <summary>What was said last since the scene came.</summary>
    public UiEventType LastUiEvent { get; private set; }

    /// <summary>The scene decides itself what Back does.</summary>
    public bool InterceptsBack { get; set; }

    /// <summary>The scene can explain its topic.</summary>
    public bool HasInfo { get; set; }

    /// <summary>What the scene leaves to its own next start.</summary>
    public object? LeftForNextStart { get; set; }

    /// <summary>Tells the scene to begin.</summary>
    public void Begin(UiEventType how)
    {
        IsListening = true;
        Tell(how);
    }

    public void Tell(UiEventType kind)
    {
        if (!IsListening)
            return;
        LastUiEvent = kind;
        UiEvent?.Invoke(kind);
    }

    /// <summary>The scene hears nothing more, until it begins anew.</summary>
    public void End()
    {
        (IsListening, InterceptsBack) = (false, false);
        LastUiEvent = UiEventType.Null;
    }
}
