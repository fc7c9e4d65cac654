using System.Runtime.CompilerServices;

namespace Merovane.App.Tests;

public sealed class StepTests
{
    [Fact]
    public void A_group_says_and_saves_once_for_all_its_parts()
    {
        StepLesson lesson = null!;
        using (lesson = new StepLesson(
            (view, _) => new ParallelGroupAction(view, "Together", Part(view, "a"), Part(view, "b")) { AfterForwardCallback = () => lesson.Log.Add("after") },
            (view, _) => new SequentialGroupAction(view, "In turn", Part(view, "a"), new ParallelGroupAction(view, Part(view, "b"), Part(view, "c"))),
            (view, _) => new SequentialGroupAction(view),
            (view, _) => new ParallelGroupAction(view, "")))
        {
            Assert.Equal("a there, b there, save, after", lesson.Press("NextButton"));
            Assert.Equal("Together", lesson.Driver.Message);
            // A group within the group saves for itself, and gives its state back on the way back.
            Assert.Equal("a there, b there, c there, save, save", lesson.Press("NextButton"));
            Assert.Equal("save", lesson.Press("NextButton"));
            Assert.Equal("In turn", lesson.Driver.Message);
            Assert.Equal("save", lesson.Press("NextButton"));
            Assert.Equal("", lesson.Driver.Message);

            lesson.Press("UndoButton");
            lesson.Press("UndoButton");
            Assert.Equal("In turn", lesson.Driver.Message);
            Assert.Equal("b back, c back, a back", lesson.Press("UndoButton"));
            Assert.Equal("Together", lesson.Driver.Message);
            Assert.Equal("a back, b back", lesson.Press("UndoButton"));
            Assert.Equal("Start", lesson.Driver.Message);
        }

        IStepAction Part(BaseAlgoView view, string name) =>
            new DelegateStepAction(view, Animations.AtOnce(() => lesson.Log.Add($"{name} there")), Animations.AtOnce(() => lesson.Log.Add($"{name} back")), name);
    }

    [Fact]
    public void A_group_takes_no_group_of_its_own_kind() => Assert.Throws<InvalidCastException>(() =>
        new SequentialGroupAction(null!, new SequentialGroupAction(null!)));

    [Fact]
    public void The_way_back_gets_what_the_last_way_there_has_told()
    {
        var told = 0;
        StepLesson lesson = null!;
        using (lesson = new StepLesson((view, _) =>
            new ResultStepAction<int>(view, found => found(told), (result, done) => Animations.AtOnce(() => lesson.Log.Add($"{result}"))(done))))
        {
            foreach (var value in new[] { 7, 9 })
            {
                told = value;
                lesson.Press("NextButton");
                Assert.Equal($"{value}", lesson.Press("UndoButton"));
            }
        }
    }

    [Fact]
    public void A_scene_that_is_left_in_the_middle_of_a_step_is_forgotten()
    {
        using var lesson = new StepLesson((view, card) => StepLesson.Move(view, card, 0, 6));
        var card = Leave(lesson.Driver);
        GC.Collect();
        Assert.False(card.IsAlive);

        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference Leave(AppDriver driver)
        {
            var card = new WeakReference(driver.Find("Card"));
            driver.Press("NextButton");
            driver.Tick(3);
            driver.Escape();
            driver.Settle();
            return card;
        }
    }
}
