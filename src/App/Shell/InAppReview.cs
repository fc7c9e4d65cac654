namespace Merovane.App;

/// <summary>Leads to the page on which the program can be reviewed.</summary>
public static class InAppReview
{
    public static void RequestInAppReview() => WebLink.Open(World.Current.Service<AppSettings>().ReviewPage);
}
