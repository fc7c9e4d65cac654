namespace Merovane.App.Topics.Demo;

/// <summary>The smallest list of steps there is.</summary>
public sealed class DemoStepGenerator(DemoView view) : IStepGenerator<IAlgorithmInput>
{
    public void Generate(IAlgorithmInput input, ICursorList<IStepAction> steps)
    {
        steps.Add(new DemoMoveRightAction(view));
        steps.Add(new DemoMoveLeftAction(view));
    }
}
