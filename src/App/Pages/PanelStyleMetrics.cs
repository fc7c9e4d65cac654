namespace Merovane.App;

/// <summary>The measures and text styles of a page in one place where it is read.</summary>
internal sealed record PanelStyleMetrics
{
    /// <summary>How far boxes reach beyond the column on both sides.</summary>
    public const float BoxOverhang = 25;

    private static readonly PanelStyleMetrics InCode = new()
    {
        PanelWidth = 1100, TextWidth = 1100, NoteInset = 50, Top = 28, Gap = 28,
        Title = TextRoles.CodePageTitle, SectionTitle = TextRoles.CodePageSectionTitle, Text = TextRoles.CodePageText, Code = TextRoles.CodePageCode,
        NoteGround = Palette.Paper.Faded(0.5f), NoteStripe = Palette.NoteStripe.Faded(0.5f),
    };

    private static readonly PanelStyleMetrics InDialog = new()
    {
        Top = 33, Gap = 20,
        Title = TextRoles.DialogPageTitle, SectionTitle = TextRoles.DialogSectionTitle, Text = TextRoles.DialogText, Code = TextRoles.DialogCode,
        NoteGround = Color.FromBytes(118, 84, 49).Faded(0.12f), SectionTitleGround = Palette.CodeTitleGround.Faded(0.2f), CodeOutline = Palette.Rule,
    };

    public float PanelWidth { get; private init; }
    public float TextWidth { get; private init; }

    /// <summary>The free room above the first element.</summary>
    public required float Top { get; init; }

    /// <summary>The room between two elements.</summary>
    public required float Gap { get; init; }

    /// <summary>How much further in than other boxed texts a note starts and ends.</summary>
    public float NoteInset { get; private init; }

    public required TextStyle Title { get; init; }
    public required TextStyle SectionTitle { get; init; }
    public required TextStyle Text { get; init; }
    public required TextStyle Code { get; init; }
    public required Color NoteGround { get; init; }
    public Color? NoteStripe { get; private init; }
    public Color? SectionTitleGround { get; private init; }
    public Color? CodeOutline { get; private init; }

    public float BoxWidth => PanelWidth + 2 * BoxOverhang;

    public static PanelStyleMetrics Of(PanelStyle style) => style switch
    {
        PanelStyle.CheckTheCode => InCode,
        PanelStyle.InfoDialog => Dialog(600),
        PanelStyle.InfoDialogWide => Dialog(880),
        PanelStyle.InfoDialogNarrow => Dialog(500),
        _ => throw new ArgumentOutOfRangeException(nameof(style), style, null),
    };

    private static PanelStyleMetrics Dialog(float width) => InDialog with { PanelWidth = width, TextWidth = width + 2 * BoxOverhang };
}
