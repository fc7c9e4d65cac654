namespace Merovane.App;

/// <summary>All steps of a scene and how many of them have been played.</summary>
public sealed class StepHistory
{
    private readonly ICursorList<IStepAction> steps = new CursorList<IStepAction>();

    public int Count => steps.Count;
    public int Position => steps.Position;
    public bool CanStepBack => Position > 0;
    public bool HasNext => Position < Count;
    public bool IsLastStepNext => Count == Position + 1;
    public bool IsAtFirstStep => Position == 1;

    /// <summary>Appends the steps for an input behind those that are there.</summary>
    public void Load(IAlgorithmInput input, IStepGenerator<IAlgorithmInput> generator) => generator.Generate(input, steps);

    /// <summary>The cursor moves first: while a step plays it already counts as played.</summary>
    public void StepForward(Action done) => steps.Next().StepForward(done);

    public void StepBack(Action done) => steps.Previous().StepBack(done);

    public void Clear() => steps.Clear();

    /// <summary>Moves the cursor without playing anything, to where it was before a step that failed.</summary>
    public void MoveTo(int position)
    {
        while (steps.Position > position)
            steps.Previous();
        while (steps.Position < position)
            steps.Next();
    }

    /// <summary>Keeps the first step as played and the second as the next one; plays nothing.</summary>
    public void TrimToFirstTwoSteps()
    {
        MoveTo(0);
        IStepAction first = steps.Next(), second = steps.Next();
        steps.Clear();
        steps.Add(first);
        steps.Add(second);
        steps.Next();
    }
}
