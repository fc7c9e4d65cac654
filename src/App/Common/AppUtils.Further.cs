namespace Merovane.App;

public static partial class AppUtils
{
    /// <summary>How much of a scene is seen from left to right.</summary>
    public static float GetVisibleWorldWidth() => Stage.Width / Stage.UnitsPerWorldUnit;

    /// <summary>A height of the scene in units of the interface.</summary>
    public static float WorldHeightToRectUnits(float height) => height * Stage.UnitsPerWorldUnit;

    /// <summary>The components of this kind right below an object, by the numbers in its children's names.</summary>
    public static List<T> GetChildrenSortedByNumber<T>(SceneObject parent, string prefix) where T : Component =>
        [.. parent.Children.Select(child => child.Get<T>()).OfType<T>().OrderBy(component => NumberInName(component, prefix))];

    /// <summary>All active components of this kind, by the numbers in their names.</summary>
    public static List<T> FindAllSortedByNumber<T>(string prefix) where T : Component =>
        [.. World.Current.Root.FindAll<T>().OrderBy(component => NumberInName(component, prefix))];

    /// <summary>The number that is left of a name without its prefix.</summary>
    public static int NumberInName(SceneObject named, string prefix) => ParseInt(named.Name.Replace(prefix, ""));

    /// <summary>Writes a line at the end of a file, which is made if need be; false when that failed.</summary>
    public static bool AppendLineToFile(string directory, string fileName, string text)
    {
        try
        {
            Directory.CreateDirectory(directory);
            File.AppendAllText(Path.Combine(directory, fileName), $"{text}\n");
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or ArgumentException)
        {
            AppLog.Error($"File Write Error\n{failure.Message}");
            return false;
        }
    }
}
