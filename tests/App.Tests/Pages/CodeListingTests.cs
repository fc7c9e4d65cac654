namespace Merovane.App.Tests;

public sealed class CodeListingTests : StageTest
{
    public CodeListingTests() => AppPrefs.Open();

    [Fact]
    public void A_listing_gives_the_same_snippet_in_both_languages()
    {
        var listing = new CodeListing(CodeTopic.BubbleSort);

        foreach (var (language, end) in new[] { (ProgrammingLanguage.Java, "{"), (ProgrammingLanguage.Python, ":") })
        {
            AppPrefs.SetProgrammingLanguage(language);
            var lines = listing.GetLine(1)!.Split('\n');
            Assert.Contains("a[j] > a[j + ", lines[1]);
            Assert.EndsWith(end, lines[1]);
            Assert.Null(listing.GetLine(4));
        }
    }

    [Fact]
    public void Pseudo_code_ends_with_an_error()
    {
        var listing = new PseudoCodeListing(PseudoCodeTopic.QuickSort);

        Assert.StartsWith("quickSort(range)", listing.GetLine(0));
        Assert.Throws<ArgumentOutOfRangeException>(() => listing.GetLine(5));
    }

    [Fact]
    public void Absent_members_leave_no_gap_and_others_are_ignored() =>
        Assert.Equal(["a", "c"], SnippetFile.Parse(
            """{ "rawCode1": "raw", "code3": "c", "code2": null, "code1": "a", "code16": "late", }""", CodeListing.Member, CodeListing.Limit));
}
