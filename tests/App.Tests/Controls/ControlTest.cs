namespace Merovane.App.Tests;

/// <summary>A test of controls on a canvas that has fonts, pictures, texts and a pointer.</summary>
public abstract class ControlTest : StageTest
{
    protected ControlTest()
    {
        var resources = Path.Combine(AppContext.BaseDirectory, "Resources");
        World.Provide(new FontLibrary(Path.Combine(resources, "Fonts"), "Symbols-Regular SDF"));
        World.Provide(new PictureLibrary(Path.Combine(resources, "Pictures")));
        AppPrefs.Open();
        World.Root.AddAll([new LocalizationManager(), new StringXmlLoader()]);
        // Texts that arrive later would set a resting world in motion.
        World.TickUntil(static () => StringXmlLoader.Instance.AllStringsLoaded);
    }

    protected void Place(params SceneObject[] controls) => World.Root.Add(new Canvas { Children = controls });

    protected void Click(SceneObject at)
    {
        World.Pointer.Press(Middle(at));
        World.Pointer.Release(Middle(at));
    }

    protected static Vector2 Middle(SceneObject at) => (at.WorldPosition.X + at.Size.X / 2, at.WorldPosition.Y + at.Size.Y / 2);
}
