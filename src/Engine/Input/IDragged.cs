namespace Merovane.Engine;

/// <summary>A pointer target that is itself dragged, a slider or a dial: no list around it takes the press over.</summary>
public interface IDragged : IPointerTarget;
