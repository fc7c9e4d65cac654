using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.StackLesson;

/// <summary>The scene of the stack lesson: one picture at a time above the dock.</summary>
public static class StackScene
{
    public static SceneObject Create()
    {
        var board = new StackBoard();
        var chapters = new List<(int First, string Key)>();
        var notes = new List<LessonNote>();
        return new SceneObject
        {
            Children =
            [
                board,
                new Lesson
                {
                    InitialMessage = "stack_try",
                    Start = steps => new StackScript(steps, board, chapters, notes).Write(),
                    Chapters = chapters,
                    HasProgress = static position => position > 0,
                    Parts = [(0, 0, board.Toy.Buttons)],
                    Notes = notes,
                },
                new TopicPages(StackPages.CreateInfo, StackPages.CreateCode()),
            ],
        };
    }
}
