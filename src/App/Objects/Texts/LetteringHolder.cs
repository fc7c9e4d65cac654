namespace Merovane.App;

/// <summary>A box with a text that is shown and hidden as a whole.</summary>
public sealed class LetteringHolder : FadeInOutComponent
{
    private readonly ValueLabel lettering = new() { Style = TextRoles.TreeKey };

    public LetteringHolder() => Object.AddAll([new ArrayCell { Size = (108, 50), Strip = CellStrip.None }, lettering]);

    public Label GetText() => lettering;
}
