namespace Merovane.App.Topics.Demo;

/// <summary>Starts the demonstration, which has no random values: both ways give the same.</summary>
public sealed class DemoActivity : BaseAlgoActivity
{
    protected override IAlgorithmInput CreateInput() => new DemoInput();

    protected override IAlgorithmInput CreateRandomInput() => new DemoInput();
}
