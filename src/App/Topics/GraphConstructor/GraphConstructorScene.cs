namespace Merovane.App.Topics.GraphConstructor;

/// <summary>The scene in which learners draw graphs of their own.</summary>
public static class GraphConstructorScene
{
    public static SceneObject Create() => new() { Children = [new GraphConstructorViewModel()] };
}
