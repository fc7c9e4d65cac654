namespace Merovane.App;

/// <summary>One undoable step; each play calls back exactly once, at once or when its animations have ended.</summary>
public interface IStepAction
{
    void StepBack(Action done);

    void StepForward(Action done);
}
