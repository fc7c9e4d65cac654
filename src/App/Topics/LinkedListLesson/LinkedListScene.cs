using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.LinkedListLesson;

/// <summary>The scene of the linked list: one list after another above the dock.</summary>
public static class LinkedListScene
{
    public static SceneObject Create()
    {
        var board = new LinkedListBoard();
        var operations = new List<(int First, string Key)>();
        return new SceneObject
        {
            Children =
            [
                board,
                new Lesson
                {
                    InitialMessage = "linked_list_ds_initial_message",
                    Start = steps =>
                    {
                        new LinkedListScript(steps, board, operations).Write();
                        return board.Explained.FadeTo(1);
                    },
                    Chapters = operations,
                    Notes = [LessonNote.Text(4, 8, "linked_list_tip_reference"), LessonNote.Text(11, 16, "linked_list_tip_head_crucial")],
                },
                new TopicPages(LinkedListPages.CreateInfo, LinkedListPages.CreateCode()),
            ],
        };
    }
}
