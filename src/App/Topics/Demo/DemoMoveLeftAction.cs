namespace Merovane.App.Topics.Demo;

/// <summary>The second step: all the way to the left.</summary>
public sealed class DemoMoveLeftAction(DemoView view) : DemoStepAction(view)
{
    protected override string GetMessage(BaseAlgoView _) => TextLookup.Get("demo_action_2");

    protected override void Do(BaseAlgoView _, Action done) => Send(-6, 2, "B", done);
}
