using Merovane.App.Tests.Topics;

namespace Merovane.App.Tests;

public sealed class FailingStepTests : IDisposable
{
    private readonly List<string> failures = [];
    private readonly StepLesson lesson;
    private string? broken;

    public FailingStepTests()
    {
        lesson = new StepLesson((card, steps) =>
        {
            steps.Add("demo_action_1", card.MoveTo((2, 0)));
            steps.Add("demo_action_2", done =>
            {
                Fail("at once");
                card.MoveTo((3, 0)).Then(() => Fail("halfway")).Then(card.MoveTo((4, 0))).Then(() => Fail("at its end"))(done);
            });
            steps.Add("demo_action_1", card.MoveTo((6, 0)));
        });
        lesson.Driver.World.RaisesFailures = false;
        lesson.Driver.World.Failed += failure => failures.Add(failure.Message);
    }

    public void Dispose() => lesson.Dispose();

    [Theory]
    [InlineData("at once")]
    [InlineData("halfway")]
    [InlineData("at its end")]
    [InlineData("on the way back")]
    public void A_step_that_fails_leaves_the_picture_before_it_and_the_lesson_goes_on(string moment)
    {
        var driver = lesson.Driver;
        driver.Press("NextButton");
        var before = ThereAndBack.Look(driver);
        broken = moment;
        driver.Press("NextButton");
        if (moment == "on the way back")
        {
            driver.Settle();
            driver.Press("UndoButton");
            driver.Tick(3);
            driver.World.Report(new InvalidOperationException(moment));
            Assert.Equal(2, driver.Find("Card").Position.X);
        }
        Assert.Equal(before, ThereAndBack.Look(driver));
        Assert.Equal([moment], failures);

        broken = null;
        driver.PressToTheEnd("UndoButton");
        Assert.Equal(3, ThereAndBack.Play(driver));
    }

    /// <summary>A step that destroys something has no whole way back.</summary>
    [Fact]
    public void A_step_that_cannot_be_taken_back_is_told_and_the_lesson_goes_on()
    {
        var driver = lesson.Driver;
        driver.PressAndSettle("NextButton");
        var guest = new Shape();
        driver.Find("Card").Add(guest);
        guest.Object.Leave();
        guest.Destroy();
        driver.PressAndSettle("UndoButton");
        Assert.Equal((1, 0f, false), (failures.Count, driver.Find("Card").Position.X, driver.IsEnabled("UndoButton")));
        Assert.Equal(3, ThereAndBack.Play(driver));
    }

    private void Fail(string moment)
    {
        if (moment == broken)
            throw new InvalidOperationException(moment);
    }
}
