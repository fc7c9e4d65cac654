using Merovane.App.Tests.Topics;

namespace Merovane.App.Tests;

public sealed class FailingStepTests : IDisposable
{
    private readonly List<string> failures = [];
    private readonly StepLesson lesson;
    private string? broken;

    public FailingStepTests()
    {
        lesson = new StepLesson((view, card) => StepLesson.Move(view, card, 0, 2), Break, (view, card) => StepLesson.Move(view, card, 4, 6));
        lesson.Driver.World.RaisesFailures = false;
        lesson.Driver.World.Failed += failure => failures.Add(failure.Message);
    }

    public void Dispose() => lesson.Dispose();

    [Theory]
    [InlineData("forward at once", 1)]
    [InlineData("forward halfway", 1)]
    [InlineData("forward at its end", 1)]
    [InlineData("back at once", 2)]
    [InlineData("back halfway", 2)]
    [InlineData("back at its end", 2)]
    public void A_step_that_fails_leaves_the_picture_before_it(string moment, int position)
    {
        var driver = lesson.Driver;
        var pictures = new List<IReadOnlyList<string>> { ThereAndBack.Look(driver) };
        for (var i = 0; i < position; i++)
        {
            driver.Press("NextButton");
            pictures.Add(ThereAndBack.Look(driver));
        }

        broken = moment;
        driver.Press(position == 1 ? "NextButton" : "UndoButton");
        driver.Settle();
        Assert.Equal([moment], failures);
        Assert.Equal(pictures[1], ThereAndBack.Look(driver));

        broken = null;
        driver.PressToTheEnd("UndoButton");
        Assert.Equal(pictures[0], ThereAndBack.Look(driver));
        Assert.Equal(3, ThereAndBack.Play(driver));
    }

    private IStepAction Break(BaseAlgoView view, SceneObject card) =>
        new DelegateStepAction(view, Break("forward", card, 4), Break("back", card, 2), "To 4");

    private Animation Break(string way, SceneObject card, float to) => done =>
    {
        Fail($"{way} at once");
        AppUtils.MoveToWithProgress(card, (to, 0), 1, () =>
        {
            if (card.WorldPosition.X is > 2.5f and < 3.5f)
                Fail($"{way} halfway");
        }, () =>
        {
            Fail($"{way} at its end");
            done();
        });
    };

    private void Fail(string moment)
    {
        if (moment == broken)
            throw new InvalidOperationException(moment);
    }
}
