namespace Merovane.App.Tests.Topics;

public sealed class ArrayLessonTests
{
    /// <summary>The step that was running when the exercise came has to be finished when it goes.</summary>
    [Fact]
    public void An_exercise_can_be_opened_in_the_middle_of_every_step()
    {
        string[] exercises = ["array_exercise_insert_delete", "array_exercise_linear_search", "array_exercise_binary_search"];
        var expected = Play(static (_, _) => { });
        var actual = Play((driver, step) =>
        {
            driver.Tick(step % 20);
            var exercise = AppDriver.MiddleOf(driver.Find(exercises[step % exercises.Length]));
            driver.Click(exercise);
            driver.Click(exercise);
            driver.Settle();
            Assert.NotEqual(AlgorithmKind.Array, GameManager.Instance.Scene);
            driver.Escape();
            driver.Settle();
        });
        Assert.Equal(expected, actual);
    }

    /// <summary>The bar above is full here, so the hint stands between the buttons and the summary.</summary>
    [Fact]
    public void The_hint_at_the_code_touches_nothing()
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.Array);
        driver.PressToTheEnd("NextButton");
        var hint = driver.Find("CheckTheCodeHint");
        var box = new Box(hint.WorldPosition.X, hint.WorldPosition.Y, hint.Size.X, hint.Size.Y).Grown(4);
        Assert.DoesNotContain(driver.World.Seen<Sheet>(), sheet => sheet.StageBounds.Meets(box));
    }

    private static List<string> Play(Action<AppDriver, int> disturb)
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.Array);
        var pictures = new List<string>();
        while (driver.IsEnabled("NextButton"))
        {
            Assert.False(AppPrefs.HasKey(nameof(AlgorithmKind.Array)));
            driver.Press("NextButton");
            disturb(driver, pictures.Count);
            pictures.Add(string.Join('\n', ThereAndBack.Look(driver)));
        }
        Assert.Equal(59, pictures.Count);
        Assert.True(AppPrefs.HasKey(nameof(AlgorithmKind.Array)));
        return pictures;
    }
}
