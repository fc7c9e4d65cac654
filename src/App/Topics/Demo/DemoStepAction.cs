namespace Merovane.App.Topics.Demo;

/// <summary>A step that sends the card somewhere with a new text, and back to where it was with the old one.</summary>
public abstract class DemoStepAction(DemoView view) : StepAction(view)
{
    protected override void UndoStep(BaseAlgoView _, Action done)
    {
        var before = (DemoViewState)GetCurrentState();
        view.MoveTo(before.X, before.Y, done);
        view.SceneObject.Text = before.ObjectText;
    }

    protected void Send(float x, float y, string text, Action done)
    {
        view.MoveTo(x, y, done);
        view.SceneObject.Text = text;
    }
}
