using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.QueueLesson;

/// <summary>The scene of the queue lesson: one picture at a time above the dock.</summary>
public static class QueueScene
{
    private const int RingStep = 13;

    public static SceneObject Create()
    {
        var board = new QueueBoard();
        return new SceneObject
        {
            Children =
            [
                board,
                new Lesson
                {
                    InitialMessage = "queue_try",
                    Start = steps => QueueScript.Write(steps, board),
                    Chapters = [(RingStep, "queue_name_array"), (RingStep + 1, "")],
                    HasProgress = static position => position is not (0 or RingStep),
                    Parts = [(0, 0, board.Toy.Buttons), (RingStep, RingStep, board.Ring.Buttons)],
                    Notes = [LessonNote.Page(RingStep, RingStep, QueuePages.CreateRingNote)],
                },
                new TopicPages(QueuePages.CreateInfo, QueuePages.CreateCode()),
            ],
        };
    }
}
