namespace Merovane.Listings;

/// <summary>Where the sources lie, those of the listings too, and where the files made from them go.</summary>
public static class Repository
{
    public static string Root { get; } = FindRoot(AppContext.BaseDirectory);

    public static string Sources => Path.Combine(Root, "listings");

    public static string Output => Path.Combine(Root, "src", "App", "Resources", "Codes");

    private static string FindRoot(string folder) =>
        File.Exists(Path.Combine(folder, "Merovane.slnx")) ? folder : FindRoot(Path.GetDirectoryName(folder)!);
}
