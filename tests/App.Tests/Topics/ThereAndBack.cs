using System.Text.RegularExpressions;

namespace Merovane.App.Tests.Topics;

/// <summary>The strongest single check of a topic: on the way back every picture is the one that was seen on the way there.</summary>
internal static partial class ThereAndBack
{
    /// <summary>Takes out of a look's description what may differ on the way back.</summary>
    private static readonly Dictionary<AlgorithmKind, Func<string, string>> Overlooked = new() { [AlgorithmKind.QuickSort] = WithoutFocus };

    /// <summary>Plays an open topic to its last step and back; returns the number of its steps.</summary>
    public static int Play(AppDriver driver)
    {
        var overlook = Overlooked.GetValueOrDefault(GameManager.Instance.Scene, static text => text);
        var seen = new List<IReadOnlyList<string>> { Look(driver) };
        while (driver.IsEnabled("NextButton"))
        {
            driver.Press("NextButton");
            seen.Add(Look(driver));
        }
        for (var position = seen.Count - 2; position >= 0; position--)
        {
            driver.Press("UndoButton");
            AssertSame(seen[position], Look(driver), position, overlook);
        }
        Assert.False(driver.IsEnabled("UndoButton"));
        return seen.Count - 1;
    }

    /// <summary>What is seen when all has come to rest and the pointer has left the stage.</summary>
    public static IReadOnlyList<string> Look(AppDriver driver)
    {
        driver.World.Pointer.Leave();
        driver.Settle();
        // At its end a topic offers its code, once.
        return driver.Describe().Where(look => !look.Contains("/CheckTheCodeHint/")).ToList();
    }

    /// <summary>Going back, quick sort shows the range that a part came from, not the part that was sorted before it.</summary>
    private static string WithoutFocus(string look) => look.Contains("/SortArray/") ? Alpha().Replace(look, "") : look;

    private static void AssertSame(IReadOnlyList<string> before, IReadOnlyList<string> now, int position, Func<string, string> overlook)
    {
        var lost = before.ExceptBy(now.Select(overlook), overlook).ToList();
        var added = now.ExceptBy(before.Select(overlook), overlook).ToList();
        Assert.True(lost.Count == 0 && added.Count == 0,
            $"The picture at position {position} differs on the way back.\nThere:\n  {string.Join("\n  ", lost)}\nBack:\n  {string.Join("\n  ", added)}");
    }

    [GeneratedRegex("alpha (0.25|1.00)")]
    private static partial Regex Alpha();
}
