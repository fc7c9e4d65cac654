namespace Merovane.App.Topics.Sorting;

/// <summary>The scene of each of the four sorts on bars: a row above the dock, with room for a place beyond either end.</summary>
public static class BarScene
{
    private const float Nearness = 1.18f;
    private static readonly Vector3 RowPlace = Stage.ToWorld((667, 300));

    public static SceneObject Create(BarSort sort)
    {
        var board = new BarBoard(sort.PointerShift)
        {
            Position = RowPlace,
            Scale = Vector3.One * Nearness,
            SortedBracket = { Text = TextLookup.Get("sort_caption_sorted") },
            ItemLabel = { Text = TextLookup.Get(sort.MarkCaption) },
        };
        return new SceneObject
        {
            Children =
            [
                board,
                new BarActivity(sort, board) { InitialMessage = sort.InitialMessage },
                new TopicPages(() => [new("", CheckTheCodeContent.InDialog(null, PanelElement.Text(sort.Info)))], sort.CreateCode()),
            ],
        };
    }
}
