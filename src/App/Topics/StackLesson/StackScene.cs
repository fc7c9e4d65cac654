using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.StackLesson;

/// <summary>The scene of the stack lesson: one picture at a time above the dock.</summary>
public static class StackScene
{
    private static readonly (int First, string Key)[] Chapters =
    [
        (2, "stack_name_browser"), (9, "stack_name_brackets"), (37, ""),
        (38, "stack_name_array"), (45, "stack_name_list"), (50, ""),
    ];

    public static SceneObject Create()
    {
        var board = new StackBoard();
        return new SceneObject
        {
            Children =
            [
                board,
                new Lesson
                {
                    InitialMessage = "stack_try",
                    Start = steps => StackScript.Write(steps, board),
                    Chapters = Chapters,
                    HasProgress = static position => position > 0,
                    Parts = [(0, 0, board.Toy.Buttons)],
                    Notes = [LessonNote.Page(45, 49, StackPages.CreateHeadNote)],
                },
                new TopicPages(StackPages.CreateInfo, StackPages.CreateCode()),
            ],
        };
    }
}
