namespace Merovane.App.Tests.Topics;

/// <summary>A learner who does not wait: presses Next and Undo at any moment, and leaves in the middle of a step. Even a step that fails spoils nothing.</summary>
internal static class ImpatientClicks
{
    /// <summary>Ends with an open topic left; <paramref name="check"/> sees it at its last step.</summary>
    public static void Play(AppDriver driver, Action? check = null)
    {
        var random = new Random(3);
        var start = ThereAndBack.Look(driver);
        for (var click = 0; click < 400; click++)
        {
            driver.Press(random.Next(3) > 0 ? "NextButton" : "UndoButton");
            driver.Tick(random.Next(12));
        }
        driver.PressToTheEnd("UndoButton");
        Assert.Equal(start, ThereAndBack.Look(driver));

        var beforeLastStep = start;
        for (var now = start; driver.IsEnabled("NextButton"); now = ThereAndBack.Look(driver))
        {
            beforeLastStep = now;
            driver.Press("NextButton");
        }
        check?.Invoke();

        FailHalfway(driver);
        Assert.Equal(beforeLastStep, ThereAndBack.Look(driver));

        driver.Press("UndoButton");
        driver.Tick(3);
        driver.Escape();
        driver.Settle();
        Assert.Null(driver.TryFind("NextButton"));
    }

    /// <summary>The board has to be at once what it was before the step.</summary>
    private static void FailHalfway(AppDriver driver)
    {
        driver.Press("UndoButton");
        driver.World.RaisesFailures = false;
        driver.World.Report(new InvalidOperationException("Something failed halfway"));
        driver.World.RaisesFailures = true;
    }
}
