namespace Merovane.App.Tests;

public class CodeListingTests
{
    [Fact]
    public void A_listing_gives_the_same_snippet_in_both_languages()
    {
        var listing = CodeListingCatalog.GetListing(CodeTopic.BubbleSort)!;

        Assert.Contains("a[j] > a[j + ", listing.GetLine(ProgrammingLanguage.Java, 1));
        Assert.Contains("a[j] > a[j + ", listing.GetLine(ProgrammingLanguage.Python, 1));
        Assert.Null(listing.GetLine(ProgrammingLanguage.Java, 4));
        Assert.Null(listing.GetLine(ProgrammingLanguage.Python, 4));
    }

    [Fact]
    public void Pseudo_code_ends_with_an_error()
    {
        var listing = PseudoCodeCatalog.GetListing(PseudoCodeTopic.QuickSort);

        Assert.StartsWith("quickSort(range)", listing.GetLine(0));
        Assert.Throws<ArgumentOutOfRangeException>(() => listing.GetLine(5));
    }

    [Fact]
    public void Topics_without_code_have_no_listing()
    {
        Assert.Null(CodeListingCatalog.GetListing(CodeTopic.InsertNodeBst));
        Assert.Equal("None", Assert.Throws<NotSupportedException>(() => CodeListingCatalog.GetListing(CodeTopic.None)).Message);
        Assert.Throws<ArgumentOutOfRangeException>("type", () => PseudoCodeCatalog.GetListing(PseudoCodeTopic.None));
    }

    [Fact]
    public void Absent_members_leave_no_gap_and_others_are_ignored() =>
        Assert.Equal(["a", "c"], SnippetFile.Parse(
            """{ "rawCode1": "raw", "code3": "c", "code2": null, "code1": "a", "code16": "late", }""", CodeListing.Member, CodeListing.Limit));
}
