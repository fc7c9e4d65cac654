namespace Merovane.App;

/// <summary>Makes the parts of one page, for the programming language and the syntax theme that are chosen now.</summary>
internal sealed class PageBuilder(PanelStyle style, CodeListing? listing, PseudoCodeListing? pseudoListing)
{
    private const float Radius = 18;
    private const float StripeWidth = 30;

    private readonly PanelStyleMetrics metrics = PanelStyleMetrics.Of(style);
    private int nextSnippet = 1;

    public ProgrammingLanguage Language { get; } = AppPrefs.GetProgrammingLanguage();

    public SyntaxTheme Theme { get; } = AppPrefs.GetSyntaxTheme();

    public static SceneObject Image(string source) => new Picture
    {
        Source = source,
        Size = World.Current.Service<PictureLibrary>().SizeOf(source),
    };

    public string NextSnippet() => Snippet(nextSnippet++);

    public string Snippet(int number) => Require(listing).GetLine(number - 1) ?? "";

    /// <summary>Python knows by the indent that a method belongs to its class, and learners copy both.</summary>
    public string Method(int number) => Language == ProgrammingLanguage.Python ? "    " + Snippet(number).Replace("\n", "\n    ") : Snippet(number);

    public string PseudoSnippet(int number) => Require(pseudoListing).GetLine(number - 1);

    public SceneObject Title(string text) => Lettering(text, metrics.Title, Palette.Blue, metrics.TextWidth);

    public SceneObject Text(string text) => Lettering(text, metrics.Text, Palette.Ink, metrics.TextWidth);

    public SceneObject Caption(string text) => Lettering(text, TextRoles.PageCaption, Palette.Ink, metrics.PanelWidth - 100);

    public SceneObject SectionTitle(string text)
    {
        var title = Lettering(text, metrics.SectionTitle, Palette.Ink, metrics.PanelWidth);
        return metrics.SectionTitleGround is { } ground ? Box(title, ground, 5) : title;
    }

    public SceneObject Code(string markup)
    {
        var colors = SyntaxThemes.GetColorSet(Theme);
        var text = Lettering(colors.ApplyColors(markup), metrics.Code, colors.Text, metrics.PanelWidth);
        var box = Box(text, colors.Background, PanelStyleMetrics.BoxOverhang);
        box.Object.Attach(new CopyToClipboard(text));
        if (metrics.CodeOutline is { } outline)
            (box.Outline, box.OutlineWidth) = (outline, 2);
        return box;
    }

    public SceneObject Note(string text)
    {
        var note = Box(Lettering(text, metrics.Text, Palette.Ink, metrics.PanelWidth - 2 * metrics.NoteInset), metrics.NoteGround, PanelStyleMetrics.BoxOverhang);
        if (metrics.NoteStripe is { } color)
            note.Object.Add(new SceneObject("Stripe")
            {
                Size = (StripeWidth, note.Size.Y),
                Components = [new Mask()],
                Children = [new Shape { Size = note.Size, Radius = Radius, Color = color }],
            });
        return note;
    }

    private static Label Lettering(string text, TextStyle style, Color color, float width) =>
        new() { Text = text.TrimEnd(), Style = style, Color = color, Size = (width, 0) };

    /// <summary>Puts a text in the middle of a box as wide as the page's boxes are.</summary>
    private Shape Box(Label text, Color ground, float padding)
    {
        text.Position = ((metrics.BoxWidth - text.Size.X) / 2, padding);
        return new Shape { Color = ground, Radius = Radius, Size = (metrics.BoxWidth, text.Layout.Height + 2 * padding), Children = [text] };
    }

    private static T Require<T>(T? source) where T : class =>
        source ?? throw new InvalidOperationException($"The page shows code but names no {typeof(T).Name}");
}
