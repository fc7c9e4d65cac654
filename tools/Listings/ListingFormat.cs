namespace Merovane.Listings;

/// <summary>What sets the listings of one language apart: folder, member names, limit and markup.</summary>
public sealed record ListingFormat(
    string Folder, string SourceMember, string Member, int Limit, Func<string, string> MarkUp)
{
    public static readonly ListingFormat Java = ForCode(ProgrammingLanguage.Java);
    public static readonly ListingFormat Python = ForCode(ProgrammingLanguage.Python);
    public static readonly ListingFormat Pseudo = new(
        "Pseudo", "code", PseudoCodeListing.Member, PseudoCodeListing.Limit, SyntaxHighlighter.ProcessPseudoCode);

    private static ListingFormat ForCode(ProgrammingLanguage language) => new(
        $"{language}", "rawCode", CodeListing.Member, CodeListing.Limit,
        snippet => SyntaxHighlighter.Highlight(language, snippet));
}
