namespace Merovane.App;

/// <summary>What a scene's activity asks of its steps.</summary>
public interface IStepRunner
{
    void Reset();

    void Next();

    void Start();

    void Undo();
}
