namespace Merovane.App;

/// <summary>Tells whether it is in the middle of an animated operation.</summary>
public interface IIdleAware
{
    bool IsIdle { get; }
}
