namespace Merovane.App;

/// <summary>The notice that stands on the board while there is nothing else to see; the last wish wins.</summary>
public sealed class EmptyState : FadeInOutComponent
{
    protected override float HideDuration => 0.25f;
}
