namespace Merovane.App.Topics.Demo;

/// <summary>Moves the card and remembers where it was.</summary>
public sealed class DemoView : BaseAlgoView
{
    public required DemoSceneObject SceneObject { get; init; }

    public void MoveTo(float x, float y, Action done) => AppUtils.MoveTo(SceneObject, (x, y, 0), 1, done);

    public override SavedViewState GetStateToSave() => new DemoViewState
    {
        Message = MessagePanel.GetShownText(),
        X = SceneObject.WorldPosition.X,
        Y = SceneObject.WorldPosition.Y,
        ObjectText = SceneObject.Text,
    };

    protected override void BuildInitialScene(IAlgorithmInput input, Action done)
    {
        SceneObject.Text = $"{DemoInput.Values[0]}";
        done();
    }

    protected override string GetInitialMessage() => TextLookup.Get("demo_initial_message");
}
