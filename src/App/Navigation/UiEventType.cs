namespace Merovane.App;

/// <summary>What the learner does inside a topic, and the moment at which a scene may start.</summary>
public enum UiEventType
{
    Null,
    Back,
    Undo,
    Next,

    /// <summary>The scene is there and starts with its stored or usual values.</summary>
    Ready,
    CheckCodeOpen,
    CheckCodeClose,
    Manual,
    Examples,

    /// <summary>The scene is there again and starts with new random values.</summary>
    Random,
    CodeClicked,
    Restart,
    Info,
    Settings,
}
