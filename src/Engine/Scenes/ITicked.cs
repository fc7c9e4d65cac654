namespace Merovane.Engine;

/// <summary>A component that acts in every tick while it is active. An idle program has none of these.</summary>
public interface ITicked
{
    void OnTick();
}
