namespace Merovane.App;

/// <summary>A vertex as its edges see it.</summary>
public interface IVertex
{
    /// <summary>What is written on it, for example its letter.</summary>
    string Label { get; }

    Vector3 GetPosition();
}
