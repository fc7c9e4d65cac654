namespace Merovane.App.Topics.Sorting;

/// <summary>The scene of each sort in <see cref="SortAlgorithmType"/>: a row of boxes above the dock.</summary>
public static class SortScene
{
    // Seen from nearer than the world is, so that it can be read from the last row of a classroom.
    private const float Nearness = 1.35f;
    private static readonly Vector3 RowPlace = Stage.ToWorld((667, 310));

    public static SceneObject Create(SortAlgorithmType type)
    {
        var board = new SortBoard
        {
            Position = RowPlace,
            Scale = Vector3.One * Nearness,
            SortedBracket = { Text = TextLookup.Get("sort_caption_sorted") },
            ItemLabel = { Text = TextLookup.Get("sort_caption_minimum") },
        };
        var panel = type == SortAlgorithmType.Quick ? new PartitionSelectPanel() : null;
        return new SceneObject
        {
            Children =
            [
                board,
                new SortActivity
                {
                    InitialMessage = type.InitialMessage,
                    Start = (values, steps) =>
                    {
                        var firstPicture = board.Show(values);
                        type.WriteSteps(values, board, steps);
                        panel?.Show();
                        return firstPicture;
                    },
                },
                new TopicPages(type.CreateInfo, type.CreateCode()),
                .. panel is null ? [] : new SceneObject[] { panel },
            ],
        };
    }
}
