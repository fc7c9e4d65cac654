namespace Merovane.App;

/// <summary>The numbered list of all that the learner has done, on a panel that the button in the frame opens.</summary>
public sealed class OperationLog : Component
{
    private static readonly Color BookmarkColor = Color.FromHex("#A0E2FF");

    private readonly CheckTheCodeContent list = new() { PanelStyle = PanelStyle.InfoDialogNarrow };
    private readonly SimpleScrollableDialog panel;

    public OperationLog()
    {
        panel = new SimpleScrollableDialog(list);
        // The newest entry is the one that the learner looks for.
        list.AdjustedCallback = panel.ScrollToBottom;
        Object.Add(panel);
    }

    /// <summary>The key of the panel's name.</summary>
    public required string TitleKey { get; init; }

    /// <summary>The key of what an empty list says.</summary>
    public required string EmptyKey { get; init; }

    /// <summary>Reads what has been done, the newest last.</summary>
    public required Func<IReadOnlyList<Operation>> Operations { get; init; }

    protected override void OnCreate() => GameController.Instance.ActivityButton.Callback = Open;

    private void Open()
    {
        var operations = Operations();
        list.SetPanelElements([.. operations.Select(static (operation, index) => PanelElement.Literal(operation.Describe(index + 1)))]);
        panel.Show(DialogWidth.Narrow, new BookmarkStyle(BookmarkColor, TextLookup.GetPlain(TitleKey)));
        if (operations.Count == 0)
            panel.ShowEmptyState(TextLookup.GetPlain(EmptyKey));
        else
            panel.HideEmptyState();
    }
}
