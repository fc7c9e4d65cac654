using Merovane.App.Topics.Lessons;

namespace Merovane.App.Tests.Topics;

public sealed class LessonTests
{
    [Fact]
    public void Progress_chapter_and_note_depend_on_the_position_alone()
    {
        using var lesson = new StepLesson(
            (card, steps) =>
            {
                for (var i = 1; i <= 4; i++)
                    steps.Add("demo_action_1", card.MoveTo((i, 0)));
            },
            notes: [LessonNote.Text(1, 2, "demo_action_2")],
            chapters: [(2, "demo_action_1"), (3, "")],
            hasProgress: static position => position != 3);
        var driver = lesson.Driver;
        string[] expected = ["1 / 5", "2 / 5 note", "3 / 5 chapter note", "", ""];

        for (var position = 0; position < expected.Length; position++)
        {
            Assert.Equal(expected[position], Beside(driver));
            driver.Press("NextButton");
        }
        for (var position = expected.Length - 1; position >= 0; position--)
        {
            Assert.Equal(expected[position], Beside(driver));
            driver.Press("UndoButton");
        }
    }

    [Fact]
    public void A_note_opens_only_while_its_button_is_seen()
    {
        using var lesson = new StepLesson((card, steps) => steps.Add("demo_action_1", card.MoveTo((1, 0))), notes: [LessonNote.Text(1, 1, "demo_action_2")]);
        var dialog = GameManager.Instance.InfoDialog;
        lesson.Driver.Press("Note");
        Assert.False(dialog.IsActive);
        lesson.Driver.Press("NextButton");
        lesson.Driver.Settle();
        lesson.Driver.Press("Note");
        Assert.True(dialog.IsActive);
    }

    private static string Beside(AppDriver driver)
    {
        driver.Settle();
        var seen = driver.World.SeenLooks().Select(static seen => seen.Look).ToList();
        var tags = seen.OfType<Tag>().ToDictionary(static tag => tag.Name, static tag => tag.Text);
        return string.Join(' ', new[]
        {
            tags.GetValueOrDefault("Progress"),
            tags.ContainsKey("Context") ? "chapter" : null,
            seen.Any(static look => look.Object.Parent?.Name == "Note") ? "note" : null,
        }.OfType<string>());
    }
}
