namespace Merovane.App.Topics.Demo;

/// <summary>The first step: to the right.</summary>
public sealed class DemoMoveRightAction(DemoView view) : DemoStepAction(view)
{
    protected override string GetMessage(BaseAlgoView _) => TextLookup.Get("demo_action_1");

    protected override void Do(BaseAlgoView _, Action done) => Send(6, 2, "A", done);
}
