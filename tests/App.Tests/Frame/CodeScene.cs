namespace Merovane.App.Tests;

/// <summary>A scene that has code to show.</summary>
internal sealed class CodeScene : Component
{
    private readonly SceneObject code = new("Listing");

    public CodeScene() => Object.Add(code);

    protected override void OnCreate() => code.MoveInto(GameController.Instance.ScrollableCodeHost, 0);
}
