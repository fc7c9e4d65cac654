namespace Merovane.App;

/// <summary>
/// A page to be scrolled: texts, pictures and the topic's code in one column. It is built for the programming language
/// and the syntax theme of the moment, and anew whenever it is asked to adjust.
/// </summary>
public sealed class CheckTheCodeContent : Component
{
    private IReadOnlyList<PanelElement> elements = [];
    private CodeListing? codeListing;
    private PseudoCodeListing? pseudoCodeListing;
    private PageBuilder? builtBy;
    private bool isAdjusted;
    private Routine? telling;

    // The place where the learner reads, and the nearest one for which a shorter page had room.
    private float place;
    private float shownPlace;

    public PanelStyle PanelStyle { get; init; }

    public CodeTopic? CodeListingType { get; init; }

    public PseudoCodeTopic? PseudoCodeListingType { get; init; }

    /// <summary>The page from top to bottom. Without it there may be one for each programming language.</summary>
    public IReadOnlyList<PanelElement> Elements { init => elements = value; }

    public IReadOnlyList<PanelElement> JavaElements { private get; init; } = [];

    public IReadOnlyList<PanelElement> PythonElements { private get; init; } = [];

    /// <summary>The page that a topic's menu opens.</summary>
    public static CheckTheCodeContent InCodeView(CodeTopic listing, params IReadOnlyList<PanelElement> elements) =>
        new() { PanelStyle = PanelStyle.CheckTheCode, CodeListingType = listing, Elements = elements };

    /// <summary>A page of the wide info dialog.</summary>
    public static CheckTheCodeContent InDialog(CodeTopic? listing, params IReadOnlyList<PanelElement> elements) => InDialog(listing, null, elements);

    /// <summary>The same with pseudo-code.</summary>
    public static CheckTheCodeContent InDialog(CodeTopic? listing, PseudoCodeTopic? pseudoCode, params IReadOnlyList<PanelElement> elements) =>
        new() { PanelStyle = PanelStyle.InfoDialogWide, CodeListingType = listing, PseudoCodeListingType = pseudoCode, Elements = elements };

    /// <summary>A note beside a scene, in a narrower dialog.</summary>
    public static CheckTheCodeContent InNote(CodeTopic? listing, params IReadOnlyList<PanelElement> elements) =>
        new() { PanelStyle = PanelStyle.InfoDialog, CodeListingType = listing, Elements = elements };

    /// <summary>Runs a tick after each change of the page.</summary>
    public Action? AdjustedCallback { get; set; }

    /// <summary>Whether the page has been built; one that never was seen has not.</summary>
    public bool IsAwake() => builtBy is not null;

    /// <summary>Whether the learner has chosen another programming language or syntax theme since the page was built.</summary>
    public bool IsNeedToUpdateContent() => builtBy is not null
        && (builtBy.Language != AppPrefs.GetProgrammingLanguage() || builtBy.Theme != AppPrefs.GetSyntaxTheme());

    public void SetPanelElements(IReadOnlyList<PanelElement> newElements)
    {
        elements = newElements;
        if (IsAwake())
            Adjust();
    }

    /// <summary>Builds the page anew. The learner goes on reading at the same element.</summary>
    public void Adjust()
    {
        var view = Object.Parent?.Get<ScrollView>();
        if (view is not null && view.ContentY != shownPlace)
            place = view.ContentY;
        var read = Object.Children.Count(part => part.Position.Y + part.Size.Y <= place);
        var before = FindRoom(read);
        Build();
        // A snippet may be much longer in one language than in the other.
        if (before is { } old && FindRoom(read) is { } now)
            view?.ContentY = place = now.Y + (place - old.Y) * (place > old.Y ? now.Height / old.Height : 1);
        shownPlace = view?.ContentY ?? 0;
        isAdjusted = false;
        Tell();
    }

    protected override void OnCreate()
    {
        codeListing = CodeListingType is { } code ? new(code) : null;
        pseudoCodeListing = PseudoCodeListingType is { } pseudoCode ? new(pseudoCode) : null;
        var metrics = PanelStyleMetrics.Of(PanelStyle);
        Object.Attach(new Column { Spacing = metrics.Gap, Padding = new(0, metrics.Top, 0, 80), Align = HorizontalAlign.Center, FitsHeight = true });
        Adjust();
    }

    protected override void OnEnable()
    {
        Size = (Object.Parent is { Size.X: > 0 } room ? room.Size.X : PanelStyleMetrics.Of(PanelStyle).BoxWidth, Size.Y);
        if (IsNeedToUpdateContent())
            Adjust();
        if (!isAdjusted)
            Tell();
    }

    private void Build()
    {
        builtBy = new PageBuilder(PanelStyle, codeListing, pseudoCodeListing);
        var parts = ElementsFor(builtBy.Language).Select(element => element.Build(builtBy)).ToList();
        // A figure that stays on the page must not go with its old parts.
        foreach (var old in Object.Children.Except(parts).ToList())
            old.Destroy();
        Object.AddAll(parts);
    }

    /// <summary>Where an element stands on the page, if there are so many.</summary>
    private Box? FindRoom(int index) => Object.Children.ElementAtOrDefault(index) is { } part ? new(part.Position.X, part.Position.Y, part.Size.X, part.Size.Y) : null;

    private IReadOnlyList<PanelElement> ElementsFor(ProgrammingLanguage language) =>
        elements.Count > 0 ? elements : language == ProgrammingLanguage.Java ? JavaElements : PythonElements;

    /// <summary>Several changes in one tick are told once.</summary>
    private void Tell()
    {
        if (telling is not { IsRunning: true })
            telling = StartRoutine(TellAdjusted());
    }

    private IEnumerator<Wait> TellAdjusted()
    {
        yield return Wait.Tick;
        isAdjusted = true;
        AdjustedCallback?.Invoke();
    }
}
