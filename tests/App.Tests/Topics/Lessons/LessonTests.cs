using Merovane.App.Topics.Lessons;
using SkiaSharp;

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

    [Fact]
    public void Words_and_picture_follow_a_programming_language_that_is_chosen_in_the_middle()
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.LinkedList);
        driver.PressAndSettle(Enumerable.Repeat("NextButton", 8));
        Assert.Equal((2, 0), (Count("null"), Count("None")));
        Choose("python");
        Assert.Equal((0, 2), (Count("null"), Count("None")));
        driver.PressAndSettle("NextButton");
        Choose("java");
        driver.PressAndSettle("UndoButton");
        Assert.Equal((2, 0), (Count("null"), Count("None")));

        int Count(string word) => driver.Describe().Count(look => look.Contains(word));

        void Choose(string language)
        {
            driver.PressAndSettle("Menu", "game_menu_code", "Programming language", $"programming_language_{language}");
            driver.Escape();
            driver.Settle();
        }
    }

    [Fact]
    public void Names_and_the_note_of_the_stack_come_and_go_with_what_they_speak_of()
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.Stack);
        for (; driver.IsEnabled("NextButton"); driver.World.WithoutMotion(GameController.Instance.OnNextClicked), driver.Settle())
        {
            var name = IsSeen("StackList") ? "Stack on a linked list" : IsSeen("StackStorage") ? "Stack on an array"
                : IsSeen("BracketCheck") ? "Matching brackets" : IsSeen("Browser") ? "Back button of a browser" : null;
            Assert.Equal((name, IsSeen("StackList")), (driver.TryFind("Context")?.Get<Tag>()!.Text, Beside(driver).EndsWith("note")));
        }

        bool IsSeen(string part) => driver.Describe().Any(look => look.Contains($"/{part}/"));
    }

    /// <summary>Whoever sees nothing move believes that the step is over, and clicks in vain.</summary>
    [Theory]
    [InlineData(AlgorithmKind.Array)]
    [InlineData(AlgorithmKind.LinkedList)]
    [InlineData(AlgorithmKind.Stack)]
    [InlineData(AlgorithmKind.Queue)]
    public void No_step_pauses_in_its_middle(AlgorithmKind kind)
    {
        using var driver = new AppDriver();
        using var picture = StagePicture.Draw(driver.World);
        using var canvas = new SKCanvas(picture);
        driver.Open(kind);
        for (var step = 1; driver.IsEnabled("NextButton"); step++)
        {
            driver.Press("NextButton");
            for (var rest = 0; driver.World.IsMoving; driver.Tick())
            {
                rest = driver.World.Redraw(canvas, SKMatrix.Identity, isKept: true).IsEmpty ? rest + 1 : 0;
                Assert.True(rest < 20, $"Step {step} pauses");
            }
        }
    }

    private static string Beside(AppDriver driver)
    {
        driver.Settle();
        var tags = driver.World.Seen<Tag>().ToDictionary(static tag => tag.Name, static tag => tag.Text);
        return string.Join(' ', new[]
        {
            tags.GetValueOrDefault("Progress"),
            tags.ContainsKey("Context") ? "chapter" : null,
            driver.World.Seen<Renderer>().Any(static look => look.Object.Parent?.Name == "Note") ? "note" : null,
        }.OfType<string>());
    }
}
