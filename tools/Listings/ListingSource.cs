using System.Text.RegularExpressions;

namespace Merovane.Listings;

/// <summary>Cuts the marked snippets out of source files.</summary>
public static partial class ListingSource
{
    private static readonly Dictionary<string, ListingFormat> Formats = new()
    {
        [".java"] = ListingFormat.Java,
        [".py"] = ListingFormat.Python,
        [".txt"] = ListingFormat.Pseudo,
    };

    /// <summary>The listings of all source files below a folder.</summary>
    public static List<Listing> ReadAll(string folder) =>
    [
        .. from file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
           where Formats.ContainsKey(Path.GetExtension(file))
           from listing in Read(file, File.ReadLines(file))
           orderby listing.Path
           select listing,
    ];

    /// <summary>The listings of one source file. Snippets count in the order in which they begin and may hold others.</summary>
    public static List<Listing> Read(string file, IEnumerable<string> lines)
    {
        var listings = new List<Listing>();
        var open = new Stack<Snippet>();
        foreach (var line in lines)
        {
            var marker = Marker().Match(line);
            var name = marker.Groups["name"].Value;
            if (!marker.Success)
            {
                foreach (var snippet in open)
                    snippet.Lines.Add(line);
            }
            else if (marker.Groups["kind"].Value == "listing")
                listings.Add(new(Formats[Path.GetExtension(file)], name, []));
            else if (marker.Groups["kind"].Value == "snippet" && listings.Count > 0)
            {
                open.Push(new(name, []));
                listings[^1].Snippets.Add(open.Peek());
            }
            else if (!open.TryPop(out _))
                throw new InvalidDataException($"{file}: nothing is open at \"{line.Trim()}\"");
        }
        return open.Count == 0 ? listings : throw new InvalidDataException($"{file}: \"{open.Peek().Name}\" has no end");
    }

    [GeneratedRegex(@"^\s*(?://|#) (?:(?<kind>listing|snippet): (?<name>.+)|(?<kind>end))$")]
    private static partial Regex Marker();
}
