namespace Merovane.App;

/// <summary>An entry of the home screen's menu, which fades in and out by itself.</summary>
public sealed class OptionsMenuItem : AnimatedComponent
{
    private readonly MenuEntry entry;
    private readonly AlertDot dot = new() { Position = (398, -6), IsActive = false };

    public OptionsMenuItem(string icon, string textKey, Action callback)
    {
        entry = new() { Name = textKey, Icon = icon, TextKey = textKey, TextStyle = TextRoles.OptionsEntry, Callback = callback, Size = (420, 84) };
        Object.AddAll([entry, dot]);
        IsActive = false;
    }

    /// <summary>Whether there is anything behind it, an address for example.</summary>
    public Func<bool> IsOffered { get; init; } = static () => true;

    /// <summary>Whether a new version of the program changes what is behind it.</summary>
    public bool IsNews { get; init; }

    /// <summary>Whether this version is new to the learner.</summary>
    public bool IsHighlighted { set => dot.IsActive = entry.Pulses = value && IsNews; }

    public void LoadName() => entry.LoadName();
}
