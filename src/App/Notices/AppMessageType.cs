namespace Merovane.App;

/// <summary>What a notice of the program is about.</summary>
public enum AppMessageType
{
    Info,
    Success,
    Error,

    /// <summary>This version can no longer be used: the program ends when the notice is closed.</summary>
    Unsupported,
}
