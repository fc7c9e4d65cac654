namespace Merovane.Engine;

/// <summary>The keys that the program listens to.</summary>
public enum Key
{
    Escape,
}
