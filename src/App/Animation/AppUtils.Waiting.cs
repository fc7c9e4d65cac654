namespace Merovane.App;

public static partial class AppUtils
{
    /// <summary>A routine for a host that may have to stop it; a stopped one never calls.</summary>
    public static IEnumerator<Wait> WaitAndCall(float seconds, Action done)
    {
        yield return Wait.Seconds(seconds);
        done();
    }
}
