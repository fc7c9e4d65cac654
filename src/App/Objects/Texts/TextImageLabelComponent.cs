namespace Merovane.App;

/// <summary>A text at the right edge of the stage that comes and goes together with the picture beside it.</summary>
public sealed class TextImageLabelComponent : FadeInOutComponent
{
    public required TextScene TextScene { get; init; }

    protected override void OnCreate()
    {
        var rightEdge = Stage.ToWorld((Stage.Width, 0)).X;
        TextScene.WorldPosition = TextScene.WorldPosition.WithX(rightEdge - RendererUtils.GetWidth(TextScene) / 2);
    }
}
