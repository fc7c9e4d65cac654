namespace Merovane.App.Topics.Demo;

/// <summary>The smallest topic there is: a card on the board, a dock below it, two steps.</summary>
public static class DemoScene
{
    public static SceneObject Create()
    {
        var card = new DemoCard { Name = "Card", Position = (0, 0.5f), Text = "100" };
        return new SceneObject
        {
            Children = [card, new DemoActivity { Card = card, InitialMessage = "demo_initial_message" }],
        };
    }
}
