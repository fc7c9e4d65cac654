namespace Merovane.App;

/// <summary>One element of a page: a text by its key, a snippet of the topic's listing by its number, a picture or a figure.</summary>
public sealed class PanelElement
{
    private readonly Func<PageBuilder, SceneObject> build;

    private PanelElement(Func<PageBuilder, SceneObject> build) => this.build = build;

    public static PanelElement Title(string key) => new(page => page.Title(TextLookup.Get(key)));

    public static PanelElement SectionTitle(string key) => new(page => page.SectionTitle(TextLookup.Get(key)));

    /// <summary>A paragraph; its text may have a wording of its own for each programming language.</summary>
    public static PanelElement Text(string key) => new(page => page.Text(TextLookup.GetForLanguage(key, page.Language)));

    /// <summary>A paragraph with a whole text of its own for each programming language, under keys that end in its name.</summary>
    public static PanelElement TextLangDepend(string prefix) =>
        new(page => page.Text(TextLookup.Get($"{prefix}_{page.Language.ToString().ToLowerInvariant()}")));

    /// <summary>A paragraph with this very text.</summary>
    public static PanelElement Literal(string text) => new(page => page.Text(text));

    public static PanelElement Caption(string key) => new(page => page.Caption(TextLookup.Get(key)));

    public static PanelElement Note(string key) => new(page => page.Note(TextLookup.GetForLanguage(key, page.Language)));

    /// <summary>The next snippet of the topic's listing.</summary>
    public static PanelElement Code() => new(page => page.Code(page.NextSnippet()));

    /// <summary>A snippet of the topic's listing, the first is 1.</summary>
    public static PanelElement Snippet(int number) => new(page => page.Code(page.Snippet(number)));

    /// <summary>A snippet with methods of a class that stands above it, or in the lesson before.</summary>
    public static PanelElement Method(int number) => new(page => page.Code(page.Method(number)));

    /// <summary>The first snippet of another listing, which several topics share.</summary>
    public static PanelElement SharedCode(CodeTopic listing) => new(page => page.Code(new CodeListing(listing).GetLine(0)!));

    /// <summary>A snippet of the topic's pseudo-code, the first is 1.</summary>
    public static PanelElement SnippetNoSyntax(int number) => new(page => page.Code(page.PseudoSnippet(number)));

    /// <summary>Rows of values as <see cref="ValuesFigure"/> reads them.</summary>
    public static PanelElement Values(params string[] rows) => new(_ => new ValuesFigure(rows));

    /// <summary>Rows of values as the trees that they are; <see cref="TreeFigure"/> reads them.</summary>
    public static PanelElement Trees(params string[] rows) => new(_ => new TreeFigure(rows));

    /// <summary>A linked list with these values.</summary>
    public static PanelElement List(params string[] values) => new(_ => new ListFigure(values));

    /// <summary>A drawing of the program in its own size.</summary>
    public static PanelElement Image(string source) => new(_ => PageBuilder.Image(source));

    /// <summary>Something that stands on the page as it is: a figure, a button.</summary>
    public static PanelElement Rect(SceneObject rect) => new(_ => rect);

    internal SceneObject Build(PageBuilder page) => build(page);
}
