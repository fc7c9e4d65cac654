namespace Merovane.App.Topics.Demo;

/// <summary>A card on the board and a dock below it.</summary>
public static class DemoScene
{
    public static SceneObject Create()
    {
        var card = new DemoSceneObject { Name = "Card", Position = (0, 0.5f) };
        var dock = new Dock();
        var view = new DemoView { SceneObject = card, Dock = dock };
        return new SceneObject
        {
            Children =
            [
                card, view,
                new DemoActivity { View = view, CreateGenerator = () => new DemoStepGenerator(view) },
                new Canvas { Children = [dock] },
            ],
        };
    }
}
