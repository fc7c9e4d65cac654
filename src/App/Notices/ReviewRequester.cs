using System.Globalization;

namespace Merovane.App;

/// <summary>Remembers what has been learnt, and asks for a review now and then once that is more than one topic.</summary>
public static class ReviewRequester
{
    private const string LastRequestKey = "LastRequestReviewTimestamp";
    private const long TwoDays = 2 * 24 * 60 * 60 * 1000;
    private const float Delay = 1;

    public static void MarkCurrentAlgorithmCompleted() => AppPrefs.SetBool(GameManager.Instance.Scene.ToString(), true);

    /// <summary>Asks a moment later, unless the host has gone by then.</summary>
    public static void RequestReview(Component host)
    {
        if (ShouldRequestReview())
            host.StartRoutine(Wait.AndCall(Delay, DoRequestReview));
    }

    public static bool ShouldRequestReview() => CountCompletedTopics() > 1
        && (GetLastRequestReviewTimestamp() is not { } last || AppUtils.GetUnixTimeMillis() - last > TwoDays);

    private static int CountCompletedTopics() => Enum.GetNames<AlgorithmKind>().Count(AppPrefs.HasKey);

    private static long? GetLastRequestReviewTimestamp() =>
        long.TryParse(AppPrefs.GetString(LastRequestKey), CultureInfo.InvariantCulture, out var time) ? time : null;

    private static void DoRequestReview()
    {
        AppPrefs.SetString(LastRequestKey, AppUtils.GetUnixTimeMillisText());
        InAppReview.RequestInAppReview();
    }
}
