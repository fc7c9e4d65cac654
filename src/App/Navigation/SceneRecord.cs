namespace Merovane.App;

/// <summary>
/// A scene on the home screen or on another scene, from its opening to its closing, with all its new starts.
/// Each start goes the same way:
/// <code>
/// Arrive   GameManager has brought it onto the stage, and its frame comes in
/// Begin    GameController lets it hear what the learner does
/// End      GameManager takes it off the stage, for good or for its next start
/// </code>
/// </summary>
public sealed class SceneRecord(Topic topic)
{
    /// <summary>Tells the scene what the learner does.</summary>
    public event Action<UiEventType>? UiEvent;

    public Topic Topic { get; } = topic;

    /// <summary>Neither on its way in nor on its way out.</summary>
    public bool IsOnStage { get; private set; }

    /// <summary>The scene has begun and was not told to end yet.</summary>
    public bool IsListening => LastUiEvent != UiEventType.Null;

    /// <summary>What was said last since the scene has begun.</summary>
    public UiEventType LastUiEvent { get; private set; }

    /// <summary>How the scene is to begin anew, from the learner's wish until it has begun so.</summary>
    public UiEventType? NextStart { get; set; }

    /// <summary>What the scene leaves to its own next start.</summary>
    public object? LeftForNextStart { get; set; }

    /// <summary>The scene decides itself what Back does.</summary>
    public bool InterceptsBack { get; set; }

    /// <summary>The scene can explain its topic.</summary>
    public bool HasInfo { get; set; }

    public void Arrive() => IsOnStage = true;

    public void Begin()
    {
        LastUiEvent = NextStart ?? UiEventType.Ready;
        try
        {
            UiEvent?.Invoke(LastUiEvent);
        }
        finally
        {
            NextStart = null;
        }
    }

    public void Tell(UiEventType kind)
    {
        if (!IsListening)
            return;
        LastUiEvent = kind;
        UiEvent?.Invoke(kind);
    }

    public void End()
    {
        (IsOnStage, InterceptsBack) = (false, false);
        LastUiEvent = UiEventType.Null;
    }
}
