using System.Runtime.CompilerServices;

namespace Merovane.App.Tests;

public sealed class StepTests
{
    [Fact]
    public void A_step_without_a_text_leaves_the_one_before_and_an_empty_key_none()
    {
        using var lesson = new StepLesson((card, steps) =>
        {
            steps.Add(card.MoveTo((1, 0)));
            steps.Add("demo_action_1", card.MoveTo((2, 0)));
            steps.Add(card.MoveTo((3, 0)));
            steps.Add("", card.MoveTo((4, 0)));
            steps.Add("demo_action_2", card.MoveTo((5, 0)));
        });
        var said = new List<string?> { lesson.Driver.Message };
        for (var i = 0; i < 5; i++, lesson.Driver.Settle(), said.Add(lesson.Driver.Message))
            lesson.Driver.Press("NextButton");
        var (start, first) = (TextLookup.Get("demo_initial_message"), TextLookup.Get("demo_action_1"));
        // At both ends the learner hears how to go on.
        Assert.Equal([$"{start} Press Next to begin.", start, first, first, "", $"{TextLookup.Get("demo_action_2")} Choose Restart in the menu to see it again."], said);
        Assert.Equal(5, Back());

        int Back()
        {
            var count = 0;
            for (; lesson.Driver.IsEnabled("UndoButton"); lesson.Driver.Settle(), count++)
                lesson.Driver.Press("UndoButton");
            Assert.Equal(said[0], lesson.Driver.Message);
            return count;
        }
    }

    [Fact]
    public void Nobody_waits_for_a_motion_that_a_step_leaves_behind()
    {
        using var lesson = new StepLesson((card, steps) =>
        {
            steps.Add("demo_action_1", Animations.AtOnce(() => card.MoveTo((9, 0), 0.1f).Play()));
            steps.Add("demo_action_2", Animations.Nothing);
        });
        lesson.Driver.Press("NextButton");
        lesson.Driver.Tick(2);
        lesson.Driver.Press("NextButton");
        Assert.Equal(9, lesson.Driver.Find("Card").Position.X);
        lesson.Driver.PressToTheEnd("UndoButton");
        Assert.Equal(0, lesson.Driver.Find("Card").Position.X);
    }

    [Fact]
    public void A_scene_that_is_left_in_the_middle_of_a_step_is_forgotten()
    {
        using var lesson = new StepLesson((card, steps) => steps.Add("demo_action_1", card.MoveTo((6, 0))));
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
