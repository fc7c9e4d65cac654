namespace Merovane.App.Topics.SortingArray;

/// <summary>Plays the steps of the scene's sort.</summary>
public sealed class SortStepViewModel(BaseAlgoView view, IAlgorithmInput input, Func<IStepGenerator<IAlgorithmInput>> createSteps) : StepViewModel(view, input)
{
    protected override IStepGenerator<IAlgorithmInput> CreateGenerator(BaseAlgoView _) => createSteps();
}
