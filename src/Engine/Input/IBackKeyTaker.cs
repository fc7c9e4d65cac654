namespace Merovane.Engine;

/// <summary>A component that may answer a release of Escape while it is active.</summary>
public interface IBackKeyTaker
{
    /// <summary>True when the release has done its one thing here.</summary>
    bool TakeBackKey();
}
