namespace Merovane.Engine;

/// <summary>A thing whose changes a film can take back.</summary>
public interface IFilmed
{
    /// <summary>The film that notes what changes on this thing now, if it stands on a board and one is running.</summary>
    Film? Film { get; }

    /// <summary>Runs after every change, also when a film takes it back.</summary>
    void OnChanged();
}
