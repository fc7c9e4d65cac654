using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.GraphConstructor;

/// <summary>Shows a graph as the table that algorithms read.</summary>
public sealed class GcMatrixDialog : BaseDialog
{
    private const float HeadingMiddle = 54;
    private const float TableTop = 98;
    private const float LeastWidth = 420;

    private static readonly Vector2 Borders = (88, 132);

    private readonly DialogFrame frame = new();
    private readonly Label heading = new() { Style = TextRoles.DialogHeading, Color = Palette.Ink };
    private readonly SmallActionButton closeButton;
    private MatrixTable? table;

    public GcMatrixDialog()
    {
        closeButton = FrameButton.Create("Close", "close", 0, Hide);
        frame.Object.Add(heading);
        Object.AddAll([frame, closeButton]);
        SetBlurPanelClickable(true);
    }

    /// <param name="isWeighted">Cells hold the weights of edges, or else say only whether there is one.</param>
    public void Show(Graph graph, bool isWeighted)
    {
        if (!TryOpen())
            return;
        table?.Destroy();
        frame.Object.Add(table = new MatrixTable(graph, isWeighted));
        frame.Centre((MathF.Max(LeastWidth, table.Size.X + Borders.X), table.Size.Y + Borders.Y));
        table.Position = ((frame.Size.X - table.Size.X) / 2, TableTop);
        heading.Text = TextLookup.GetPlain("constructor_matrix_title");
        heading.Position = (frame.Size.X / 2, HeadingMiddle);
        closeButton.Position = (frame.Position.X + frame.Size.X + 12, frame.Position.Y);
    }
}
