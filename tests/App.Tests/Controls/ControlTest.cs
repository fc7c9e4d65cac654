namespace Merovane.App.Tests;

/// <summary>A test of controls on a canvas that has fonts, pictures, texts and a pointer.</summary>
public abstract class ControlTest : StageTest
{
    protected ControlTest()
    {
        World.Provide(new FontLibrary(FontFolder, "Symbols-Regular SDF"));
        World.Provide(new PictureLibrary(Path.Combine(AppContext.BaseDirectory, "Resources", "Pictures")));
        AppPrefs.Open();
        World.Root.AddAll([new LocalizationManager(), new StringXmlLoader()]);
        // Texts that arrive later would set a resting world in motion.
        World.TickUntil(static () => StringXmlLoader.Instance.AllStringsLoaded);
    }

    protected void Place(params SceneObject[] controls) => World.Root.Add(new Canvas { Children = controls });

    protected void Click(SceneObject at) => ClickAt(Middle(at));

    protected void ClickAt(Vector2 point)
    {
        World.Pointer.Press(point);
        World.Pointer.Release(point);
    }

    protected static Vector2 Middle(SceneObject at) => AppDriver.MiddleOf(at);
}
