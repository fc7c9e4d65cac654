namespace Merovane.App;

/// <summary>A box with a text that is shown and hidden as a whole.</summary>
public sealed class LetteringHolder : FadeInOutComponent
{
    private readonly ValueLabel lettering = new() { Style = TextRoles.TreeKey };

    public LetteringHolder() => Object.AddAll([new Shape { Size = (108, 50), Radius = 14, Shadow = Shadows.Lip }, lettering]);

    public Label GetText() => lettering;
}
