namespace Merovane.App;

/// <summary>The entries of a topic's menu, from top to bottom.</summary>
[Flags]
public enum GameMenuMode
{
    Undefined = 0,
    Code = 1,
    Manual = 2,
    Examples = 4,
    Random = 8,
    Restart = 16,
    Clear = 32,
    Settings = 64,
    Close = 128,

    CodeRestartClose = Code | Restart | Close,
    CodeRandomRestartClose = Code | Random | Restart | Close,
    CodeRandomClearClose = Code | Random | Clear | Close,
    CodeManualRestartClose = Code | Manual | Restart | Close,
    CodeExamplesRestartClose = Code | Examples | Restart | Close,
    CodeManualRandomRestartClose = Code | Manual | Random | Restart | Close,
    CodeSettingsRandomClearClose = Code | Settings | Random | Clear | Close,
}
