namespace Merovane.App.Tests.Topics;

/// <summary>The strongest single check of a topic: on the way back every picture is the one that was seen on the way there.</summary>
internal static class ThereAndBack
{
    /// <summary>Plays an open topic to its last step and back; returns the number of its steps.</summary>
    /// <param name="overlook">Takes out of a look's description what may differ on the way back.</param>
    public static int Play(AppDriver driver, Func<string, string>? overlook = null)
    {
        var seen = new List<IReadOnlyList<string>> { Look(driver) };
        while (driver.IsEnabled("NextButton"))
        {
            driver.Press("NextButton");
            seen.Add(Look(driver));
        }
        for (var position = seen.Count - 2; position >= 0; position--)
        {
            driver.Press("UndoButton");
            AssertSame(seen[position], Look(driver), position, overlook ?? (static text => text));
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

    private static void AssertSame(IReadOnlyList<string> before, IReadOnlyList<string> now, int position, Func<string, string> overlook)
    {
        var lost = before.ExceptBy(now.Select(overlook), overlook).ToList();
        var added = now.ExceptBy(before.Select(overlook), overlook).ToList();
        Assert.True(lost.Count == 0 && added.Count == 0,
            $"The picture at position {position} differs on the way back.\nThere:\n  {string.Join("\n  ", lost)}\nBack:\n  {string.Join("\n  ", added)}");
    }
}
