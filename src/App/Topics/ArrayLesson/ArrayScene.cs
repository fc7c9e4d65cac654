using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.ArrayLesson;

/// <summary>The scene of the array lesson: one picture at a time above the dock.</summary>
public static class ArrayScene
{
    // The note on memory belongs to the dial that says how fast an access is.
    private const int DialStep = 16;

    public static SceneObject Create()
    {
        var board = new ArrayBoard();
        return new SceneObject
        {
            Children =
            [
                board,
                new Lesson
                {
                    InitialMessage = "array_ds_initial_message",
                    Start = steps => ArrayScript.Write(steps, board),
                    Notes = [LessonNote.Page(DialStep, DialStep, ArrayPages.CreateMemoryNote)],
                },
                new TopicPages(ArrayPages.CreateInfo, ArrayPages.CreateCode()),
                new Canvas { Children = [new ExerciseButtons()] },
            ],
        };
    }
}
