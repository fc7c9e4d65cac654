namespace Merovane.App;

/// <summary>Measures what is drawn, in world units on a scene and in stage units on a canvas, and places texts by it.</summary>
public static class RendererUtils
{
    public static float GetWidth(Renderer renderer) => renderer.StageBounds.Width / UnitsOf(renderer);

    public static float GetWidth(SceneObject target) => GetWidth(LookOf(target));

    public static float GetHeight(SceneObject target) => LookOf(target).StageBounds.Height / UnitsOf(LookOf(target));

    /// <summary>Sets the label's text, if there is a new one, and puts it on the middle line of the anchor.</summary>
    public static void PlaceLabelLeftOf(SceneObject anchor, SceneObject label, string? text)
    {
        if (text is not null)
            label.Get<Label>()!.Text = text;
        label.WorldPosition = label.WorldPosition with { X = GetLabelTopLeft(anchor, label).X };
    }

    /// <summary>Where the label has to stand to be seen in the middle of the anchor, whatever side its text is aligned to.</summary>
    public static Vector3 GetLabelTopLeft(SceneObject anchor, SceneObject label)
    {
        var seenAt = Stage.ToWorld(LookOf(label).StageBounds.Middle);
        return (anchor.WorldPosition + label.WorldPosition - seenAt).WithZ(label.WorldPosition.Z);
    }

    private static Renderer LookOf(SceneObject target) =>
        target.Get<Renderer>() ?? throw new InvalidOperationException($"Nothing is drawn on {target}");

    private static float UnitsOf(Renderer renderer) => renderer.Object.IsInterface ? 1 : Stage.UnitsPerWorldUnit;
}
