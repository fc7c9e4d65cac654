using Merovane.App.Topics.Sorting;

namespace Merovane.App.Topics.SortingArray;

/// <summary>Runs a sort and makes one step of everything it tells.</summary>
public abstract class SortStepGenerator(SortView view) : IStepGenerator<IAlgorithmInput>
{
    public void Generate(IAlgorithmInput input, ICursorList<IStepAction> steps) =>
        Generate(((SortInput)input).Values, view.Array, new StepTable(view, steps));

    protected abstract void Generate(List<int> values, SortArray array, StepTable steps);
}
