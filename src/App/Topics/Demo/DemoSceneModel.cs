namespace Merovane.App.Topics.Demo;

/// <summary>Plays the demonstration's steps.</summary>
public sealed class DemoSceneModel(DemoView view, IAlgorithmInput input) : StepViewModel(view, input)
{
    protected override IStepGenerator<IAlgorithmInput> CreateGenerator(BaseAlgoView _) => new DemoStepGenerator(view);
}
