namespace Merovane.Engine;

/// <summary>A scene on the stage, with all that it has put elsewhere, on a shared canvas for example.</summary>
internal sealed class LoadedScene(World world, SceneObject root)
{
    private Film? film;

    public SceneObject Root => root;

    private List<SceneObject> Parts => [.. PartsBelow(world.Root)];

    /// <summary>Switches everything off for a scene on top. The step that is running comes to its end first.</summary>
    public void Cover()
    {
        world.FinishMotions();
        film = world.Film;
        world.Film = null;
        foreach (var part in Parts)
            part.IsCovered = true;
    }

    /// <summary>Brings everything back as it was.</summary>
    public void Uncover()
    {
        foreach (var part in Parts)
            part.IsCovered = false;
        world.Film = film;
    }

    public void Destroy()
    {
        world.Film = null;
        foreach (var part in Parts)
            part.Destroy();
    }

    private IEnumerable<SceneObject> PartsBelow(SceneObject at) => at.Children
        .SelectMany(child => child.Scene == root ? [child] : PartsBelow(child));
}
