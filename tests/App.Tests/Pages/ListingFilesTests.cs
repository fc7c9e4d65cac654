using System.Text.RegularExpressions;
using Merovane.Listings;

namespace Merovane.App.Tests;

public sealed class ListingFilesTests
{
    private static readonly List<Listing> Listings = ListingSource.ReadAll(Repository.Sources);

    [Fact]
    public void The_files_are_what_the_sources_generate()
    {
        var committed = Directory.GetFiles(Repository.Output, "*", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetRelativePath(Repository.Output, file).Replace('\\', '/'), File.ReadAllText);
        var generated = Listings.ToDictionary(listing => listing.Path, listing => listing.ToJson());

        var differing = generated.Except(committed).Union(committed.Except(generated)).Select(file => file.Key).Distinct();
        Assert.True(!differing.Any(), $"Run \"dotnet run --project tools/Listings\" for {string.Join(", ", differing)}");
    }

    [Fact]
    public void The_sources_need_no_mending() => Assert.Empty(ListingReview.Warnings(Listings));

    [Fact]
    public void The_learner_reads_every_character_of_the_code() =>
        Assert.All(Listings.SelectMany(listing => listing.Snippets, (listing, snippet) => (listing.Format, snippet.Text)), item =>
            Assert.Equal(
                SyntaxHighlighter.RemoveIndent(item.Text),
                TextMarkup.Strip(SyntaxThemes.GetColorSet(SyntaxTheme.Xcode).ApplyColors(item.Format.MarkUp(item.Text)))));

    /// <summary>Learners copy what they see, and Python misses a name only when the line that needs it runs.</summary>
    [Fact]
    public void Python_snippets_bring_whatever_they_use()
    {
        string[] builtIn = ["hash", "len", "list", "min", "max", "print", "range", "sorted", "str", "IndexError", "ValueError"];
        var missing =
            from listing in Listings
            where listing.Format == ListingFormat.Python
            let code = string.Join('\n', listing.Snippets.Select(static snippet => snippet.Text))
            from name in Regex.Matches(code, @"(?<![\w.])\w+(?=\()|\binf\b").Select(static match => match.Value).Distinct().Except(builtIn)
            where !Regex.IsMatch(code, $@"\b(def|class|import) {name}\b|^{name} = ", RegexOptions.Multiline)
            select $"{listing.Name}: {name}";
        // The note on the head is no program of its own, and the text beside the sets says where they come from.
        Assert.Equal(["ds/stack_snippet: Node", "graph/kruskal: DisjointSets"], missing);
    }

    /// <summary>Learners copy a page from top to bottom. A loop outside of any function would run before there is anything to sort, and a method outside of its class is none.</summary>
    [Fact]
    public void A_code_page_brings_whole_functions_and_the_types_that_they_need()
    {
        string[] library =
        [
            "ArrayDeque", "ArrayList", "Arrays", "Comparator", "Deque", "IllegalArgumentException", "IllegalStateException", "Integer", "List", "Math",
            "NoSuchElementException", "Objects", "Queue", "String", "System",
        ];
        using var driver = new AppDriver();
        var missing = new List<string>();
        foreach (var topic in TopicTable.All.Where(static topic => topic.Card is not null))
        {
            driver.Open(topic);
            if (GameController.Instance.HasCode)
            {
                var bare = Find(Read(ProgrammingLanguage.Python), @"^(?!def \w+\((?!self)|class |from |import |\w+ = namedtuple)\w+");
                var java = Regex.Replace(Read(ProgrammingLanguage.Java), "//.*", "");
                var unknown = Find(java, @"\b[A-Z][a-z]\w+").Except(library).Where(type => !Regex.IsMatch(java, $@"\b(class|record) {type}\b|public {type}\("));
                missing.AddRange(bare.Concat(unknown).Select(name => $"{topic.Kind}: {name}"));
            }
            driver.GoHome();
        }
        // An example of using an array, and what other lessons show: the texts on these pages say so.
        Assert.Equal(["Array: a", "Array: total", "HashTableRemove: Item", "MstKruskal: DisjointSets"], missing);

        static IEnumerable<string> Find(string code, string pattern) => Regex.Matches(code, pattern, RegexOptions.Multiline).Select(static match => match.Value).Distinct();

        string Read(ProgrammingLanguage language)
        {
            AppPrefs.SetProgrammingLanguage(language);
            GameController.Instance.OnCheckTheCode();
            driver.Settle();
            var boxes = GameController.Instance.ScrollableCodeHost.FindAll<CopyToClipboard>().Select(static box => TextMarkup.Strip(box.Object.Find<Label>()!.Text, isCode: true));
            var code = string.Join("\n\n", boxes);
            driver.Escape();
            driver.Settle();
            return code;
        }
    }

    [Fact]
    public void A_link_to_the_repository_leads_to_the_code_that_its_topic_shows()
    {
        using var driver = new AppDriver(adjust: static options => options with { Settings = new() { CodeRepository = "https://code.example.org/" } });
        var astray = new List<string>();
        foreach (var topic in Enum.GetValues<AlgorithmKind>().Where(static topic => RepositoryLinks.Find(topic, ProgrammingLanguage.Java) is not null))
        {
            driver.Open(topic);
            GameController.Instance.OnCheckTheCode();
            driver.Settle();
            var shown = new CodeListing(GameController.Instance.ScrollableCodeHost.Find<CheckTheCodeContent>()!.CodeListingType!);
            foreach (var language in Enum.GetValues<ProgrammingLanguage>())
            {
                AppPrefs.SetProgrammingLanguage(language);
                var link = RepositoryLinks.Find(topic, language)!;
                var file = Path.Combine(Repository.Sources, $"{language}".ToLowerInvariant(), link[(link.IndexOf("/main/") + 6)..]);
                if (!File.Exists(file) || !ListingSource.Read(file, File.ReadLines(file)).Any(listing => listing.Format.MarkUp(listing.Snippets[0].Text) == shown.GetLine(0)))
                    astray.Add(link);
            }
            driver.GoHome();
        }
        Assert.Empty(astray);
    }

    [Fact]
    public void Snippets_count_from_where_they_begin_and_hold_what_lies_inside()
    {
        var listing = Assert.Single(ListingSource.Read("Sort.java",
        [
            "// listing: array/sort", "import java.util.List;",
            "// snippet: all", "while (true) {", "    // snippet: one", "    step();", "    // end", "}", "// end",
        ]));

        Assert.Equal("Java/array/sort.json", listing.Path);
        Assert.Equal(["while (true) {\n    step();\n}", "    step();"], listing.Snippets.Select(snippet => snippet.Text));
    }

    [Theory]
    [InlineData("// snippet: lost", "// end")]
    [InlineData("// listing: a/b", "// end")]
    [InlineData("// listing: a/b", "// snippet: endless")]
    public void Broken_markers_are_refused(params string[] lines) =>
        Assert.Throws<InvalidDataException>(() => ListingSource.Read("Sort.java", lines));

    [Fact]
    public void Authors_are_warned_of_what_would_be_lost()
    {
        Listing Make(ListingFormat format, params string[] snippets) =>
            new(format, "a/b", [.. snippets.Select(text => new Snippet("part", [.. text.Split('\n')]))]);
        var tooMany = Enumerable.Repeat("x", 16).ToArray();

        string[] warnings =
        [
            .. ListingReview.Warnings([Make(ListingFormat.Java, tooMany), Make(ListingFormat.Python, tooMany)]),
            .. ListingReview.Warnings([Make(ListingFormat.Pseudo, " one\ntwo", new string('x', 57))]),
            .. ListingReview.Warnings([Make(ListingFormat.Java, "x", "y"), Make(ListingFormat.Python, "x")]),
        ];

        Assert.Equal(
        [
            "Java/a/b.json: only the first 15 snippets are kept",
            "Python/a/b.json: only the first 15 snippets are kept",
            "Pseudo/a/b.json: removing the indent of \"part\" deletes code",
            "Pseudo/a/b.json: \"part\" has lines of more than 56 characters",
            "a/b: Java and Python need the same snippets in the same order",
        ], warnings);
        Assert.Equal(15, SnippetFile.Parse(Make(ListingFormat.Java, tooMany).ToJson(), "rawCode", 99).Count);
    }
}
