using Merovane.App.Topics.Graphs;

namespace Merovane.App.Tests;

public sealed class PageTests : StageTest
{
    private readonly TemporaryFolder strings = new();

    public PageTests()
    {
        AppPrefs.Open();
        World.Provide(new FontLibrary(FontFolder));
        strings.Write("en/common.xml", """
            <resources>
                <string name="title">Bubble sort</string>
                <string name="text">The outer loop counts the passes. The inner loop walks through the part that is not yet sorted.</string>
                <string name="note">When a pass makes no swap, the array is sorted.</string>
                <string name="section">The swap</string>
                <string name="caption">A caption stands in the middle and is a little narrower than everything else on the page.</string>
                <string name="way_java">In Java</string>
                <string name="way_python">In Python</string>
            </resources>
            """);
        World.Root.AddAll([new LocalizationManager(), new StringXmlLoader { Folder = strings.Path }]);
    }

    public override void Dispose()
    {
        base.Dispose();
        strings.Dispose();
    }

    [Fact]
    public void The_code_page_looks_as_it_was_approved()
    {
        Show(new() { CodeListingType = CodeTopic.BubbleSort, Elements = SamplePages.Code }, Palette.CodeGround);
        StagePicture.Check(World, "code-page");
    }

    [Fact]
    public void An_explanation_looks_as_it_was_approved()
    {
        Show(new() { CodeListingType = CodeTopic.BubbleSort, PanelStyle = PanelStyle.InfoDialogWide, Elements = SamplePages.Explanation }, Palette.Page);
        StagePicture.Check(World, "explanation-page");
    }

    [Fact]
    public void Figures_look_as_they_were_approved()
    {
        Show(new()
        {
            PanelStyle = PanelStyle.InfoDialogWide,
            Elements =
            [
                PanelElement.Values("0! | 2 1* | 5:i 4 | 3:j"),
                PanelElement.Trees("9 2* 8 3 5", "50# 27+ 71#"),
                PanelElement.Rect(new GraphFigure(
                    Graph.Parse("ABCD", "AB4 AC1 CB-2 CD5 BD1", isDirected: true), [(0, 70), (116, 0), (116, 140), (232, 70)],
                    "A:0! B:4* C:1* D:∞ AB AC", "A:0! C:1! B:−1* D:6* CB CD", "A:0!")),
            ],
        }, Palette.Page);
        StagePicture.Check(World, "figures");
    }

    [Fact]
    public void A_page_follows_language_and_theme_and_keeps_the_figures_on_it()
    {
        var figure = new SceneObject("Figure") { Size = (200, 100) };
        var page = Show(new()
        {
            CodeListingType = CodeTopic.BubbleSort,
            AdjustedCallback = Note("adjusted"),
            Elements = [PanelElement.TextLangDepend("way"), PanelElement.Rect(figure), PanelElement.Code(), PanelElement.Snippet(1), PanelElement.Code()],
        }, Palette.Page);
        Ticks(2);
        Assert.Equal("In Java", Texts(page)[0]);
        Assert.Equal(Texts(page)[1], Texts(page)[2]);
        Assert.NotEqual(Texts(page)[1], Texts(page)[3]);
        Assert.Contains("#AA0D91", Texts(page)[1]);
        Assert.False(page.IsNeedToUpdateContent());

        AppPrefs.SetChoice("ProgrammingLanguageKey", ProgrammingLanguage.Python);
        AppPrefs.SetChoice("CodeHighlightSyntaxThemeKey", SyntaxTheme.GruvBoxDark);
        Assert.True(page.IsNeedToUpdateContent());
        page.Adjust();
        page.Adjust();
        Assert.Equal(["adjusted"], Log);
        Ticks(2);
        Assert.Equal(["adjusted", "adjusted"], Log);
        Assert.Equal("In Python", Texts(page)[0]);
        Assert.Contains("#FB4934", Texts(page)[1]);
        Assert.Same(figure, page.Children[1]);
        Assert.False(figure.IsDestroyed);
        Assert.False(page.IsNeedToUpdateContent());

        page.SetPanelElements([PanelElement.Literal("Only this")]);
        Assert.Equal(["Only this"], Texts(page));
        Assert.True(figure.IsDestroyed);
    }

    private CheckTheCodeContent Show(CheckTheCodeContent page, Color ground)
    {
        World.Root.Add(new SceneObject { Components = [new Canvas(), new Backdrop { Color = ground }], Size = (Stage.Width, Stage.Height), Children = [page] });
        return page;
    }

    private static List<string> Texts(CheckTheCodeContent page) => page.Object.FindAll<Label>().ConvertAll(label => label.Text);
}
