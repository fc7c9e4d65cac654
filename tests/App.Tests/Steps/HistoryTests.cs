namespace Merovane.App.Tests;

public sealed class HistoryTests
{
    [Fact]
    public void Mementos_lead_back_to_the_first_one_and_no_further()
    {
        var counter = new Counter();
        var stack = new MementoStack<int>(counter);
        Assert.False(stack.IsInitial);
        Assert.Throws<InvalidOperationException>(stack.Pop);
        for (counter.State = 1; counter.State <= 3; counter.State++)
            stack.Save();

        Assert.Equal(3, stack.Peek().GetState());
        stack.Undo();
        Assert.Equal((2, false), (counter.State, stack.IsInitial));
        stack.Undo();
        stack.Undo();
        Assert.Equal((1, true), (counter.State, stack.IsInitial));

        counter.State = 7;
        stack.Save();
        Assert.Equal(7, stack.Pop().GetState());
        Assert.Equal((7, true), (counter.State, stack.IsInitial));
    }

    [Fact]
    public void A_history_can_be_cut_to_its_first_two_steps()
    {
        var history = new StepHistory();
        var log = new List<string>();
        history.Load(null!, new Generator(log));
        for (var i = 0; i < 3; i++)
            history.StepForward(() => { });
        history.TrimToFirstTwoSteps();
        Assert.Equal((2, 1, true, true), (history.Count, history.Position, history.IsAtFirstStep, history.IsLastStepNext));
        history.StepForward(() => { });
        Assert.Equal(["0 there", "1 there", "2 there", "1 there"], log);
        Assert.False(history.HasNext);
    }

    private sealed class Counter : IMementoOriginator<int>
    {
        public int State { get; set; }

        public IMemento<int> CreateMemento() => new Memento(State);

        public void SetMemento(IMemento<int> memento) => State = memento.GetState();

        private sealed record Memento(int State) : IMemento<int>
        {
            public int GetState() => State;
        }
    }

    private sealed class Generator(List<string> log) : IStepGenerator<IAlgorithmInput>
    {
        public void Generate(IAlgorithmInput input, ICursorList<IStepAction> steps)
        {
            for (var i = 0; i < 10; i++)
                steps.Add(new Step(log, i));
        }
    }

    private sealed class Step(List<string> log, int number) : IStepAction
    {
        public void StepForward(Action done) => log.Add($"{number} there");

        public void StepBack(Action done) => log.Add($"{number} back");
    }
}
