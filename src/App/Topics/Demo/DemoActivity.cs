namespace Merovane.App.Topics.Demo;

/// <summary>Sends the card to the right and then all the way to the left.</summary>
public sealed class DemoActivity : BaseAlgoActivity
{
    public required DemoCard Card { get; init; }

    protected override Animation Begin(StepTable steps, bool isRandom)
    {
        steps.Add("demo_action_1", Send("A", 6));
        steps.Add("demo_action_2", Send("B", -6));
        return Animations.Nothing;
    }

    private Animation Send(string text, float x) => Animations.AtOnce(() => Card.Text = text).Then(Card.MoveTo((x, 2)));
}
