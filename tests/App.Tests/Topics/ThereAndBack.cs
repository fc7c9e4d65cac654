namespace Merovane.App.Tests.Topics;

/// <summary>The strongest single check of a topic: on the way back every picture is the one that was seen on the way there.</summary>
internal static class ThereAndBack
{
    /// <summary>Plays an open topic to its last step and back; returns the number of its steps.</summary>
    public static int Play(AppDriver driver)
    {
        var seen = new List<IReadOnlyList<string>> { Look(driver) };
        while (CanPress("NextButton"))
        {
            seen.Add(Press("NextButton"));
            // Once more after its Undo: a change that nobody noted shows itself at once.
            AssertSame(seen[^2], Press("UndoButton"), $"{seen.Count - 2} after one step back");
            AssertSame(seen[^1], Press("NextButton"), $"{seen.Count - 1} played once more");
        }
        for (var position = seen.Count - 2; position >= 0; position--)
            AssertSame(seen[position], Press("UndoButton"), $"{position} on the way back");
        Assert.False(CanPress("UndoButton"));
        return seen.Count - 1;

        // Where a learner ends each operation, another button takes the place of Next.
        bool CanPress(string button) => driver.TryFind(button) is not null && driver.IsEnabled(button);

        IReadOnlyList<string> Press(string button)
        {
            driver.Press(button);
            return Look(driver);
        }
    }

    /// <summary>What is seen when all has come to rest and the pointer has left the stage.</summary>
    public static IReadOnlyList<string> Look(AppDriver driver)
    {
        driver.World.Pointer.Leave();
        driver.Settle();
        // Hints come once and go by themselves: that for the code at the end of a topic, others on the way.
        return driver.Describe().Where(static look => !look.Contains("/CheckTheCodeHint/") && !look.Contains("/HintPanel")).ToList();
    }

    private static void AssertSame(IReadOnlyList<string> before, IReadOnlyList<string> now, string position)
    {
        if (before.SequenceEqual(now))
            return;
        Assert.Fail($"The picture at position {position} differs. Undo only takes back what changed by this.Change.\nThen:\n  {string.Join("\n  ", before.Except(now))}\nNow:\n  {string.Join("\n  ", now.Except(before))}");
    }
}
