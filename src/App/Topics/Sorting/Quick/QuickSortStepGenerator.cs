namespace Merovane.App.Topics.Sorting;

/// <summary>The steps of quick sort, with the partition that the learner has chosen.</summary>
public static class QuickSortStepGenerator
{
    public static void Generate(List<int> values, SortBoard board, StepTable steps)
    {
        var isHoare = PartitionSchemeChoice.Current() == PartitionScheme.Hoare;
        board.PutItemLabelAbove();
        board.ItemLabel.Text = TextLookup.Get("sort_caption_pivot");
        board.SortedBracket.Text = TextLookup.Get(isHoare ? "bracket_less_or_equal_pivot" : "bracket_less_than_pivot");
        board.GreaterBracket.Text = TextLookup.Get("bracket_greater_than_pivot_or_equal");
        if (isHoare)
            HoareQuickSortStepGenerator.Generate(values, board, steps);
        else
            LomutoQuickSortStepGenerator.Generate(values, board, steps);
    }
}
