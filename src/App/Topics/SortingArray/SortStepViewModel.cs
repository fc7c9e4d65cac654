namespace Merovane.App.Topics.SortingArray;

/// <summary>Plays the steps of the scene's sort.</summary>
public sealed class SortStepViewModel(SortView view, SortInput input) : StepViewModel(view, input)
{
    protected override IStepGenerator<IAlgorithmInput> CreateGenerator(BaseAlgoView _) => view.AlgorithmType.CreateSteps(view);
}
