namespace Merovane.Listings;

/// <summary>Finds what an author should mend in the sources.</summary>
public static class ListingReview
{
    /// <summary>So many characters stand on a line of the explanation pages.</summary>
    private const int LineLength = 56;

    public static IEnumerable<string> Warnings(IReadOnlyCollection<Listing> listings)
    {
        foreach (var listing in listings)
        {
            if (listing.Snippets.Count > listing.Format.Limit)
                yield return $"{listing.Path}: only the first {listing.Format.Limit} snippets are kept";
            foreach (var snippet in listing.Snippets)
            {
                var shown = SyntaxHighlighter.RemoveIndent(snippet.Text);
                if (CountCode(shown) < CountCode(snippet.Text))
                    yield return $"{listing.Path}: removing the indent of \"{snippet.Name}\" deletes code";
                if (shown.Split('\n').Any(line => line.Length > LineLength))
                    yield return $"{listing.Path}: \"{snippet.Name}\" has lines of more than {LineLength} characters";
            }
        }

        foreach (var versions in listings.Where(listing => listing.Format != ListingFormat.Pseudo).GroupBy(listing => listing.Name))
        {
            var contents = versions.Select(listing => string.Join(", ", listing.Snippets.Select(snippet => snippet.Name))).ToList();
            if (contents.Count != 2 || contents[0] != contents[1])
                yield return $"{versions.Key}: Java and Python need the same snippets in the same order";
        }
    }

    private static int CountCode(string text) => text.Count(character => !char.IsWhiteSpace(character));
}
