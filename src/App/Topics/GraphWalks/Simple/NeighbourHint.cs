namespace Merovane.App.Topics.GraphWalks;

/// <summary>Tells how the next vertex is chosen: once each time the scene is opened, until it has stayed for a few steps in two visits.</summary>
public sealed class NeighbourHint : UiEventListener
{
    private const string Key = "DfsHintChooseAdjVertex";
    private const int EnoughVisits = 2;
    private const int StepsToRead = 3;

    private int? stepsLeft;

    private static HintPanel HintPanel => GameController.Instance.HintPanel;

    public void Show()
    {
        if (stepsLeft is not null || AppPrefs.GetInt(Key) >= EnoughVisits)
            return;
        stepsLeft = StepsToRead;
        HintPanel.ShowHint(TextLookup.Get("dfs_graph_traversal_hint_how_we_chose_adj_vertex"));
    }

    protected override void OnNext() => CountStep();

    protected override void OnUndo() => CountStep();

    private void CountStep()
    {
        // A menu or a page that was opened meanwhile has taken it away: nobody could read it to the end.
        if (stepsLeft is null or 0 || --stepsLeft > 0 || !HintPanel.IsVisible())
            return;
        HintPanel.HideHint();
        AppPrefs.SetInt(Key, AppPrefs.GetInt(Key) + 1);
    }
}
