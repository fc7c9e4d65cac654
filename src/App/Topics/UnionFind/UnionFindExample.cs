using Merovane.App.Topics.Graphs;

namespace Merovane.App.Topics.UnionFind;

/// <summary>A forest that some unions have made, in which one more union or a find stands ready. Elements are named by their letters.</summary>
/// <param name="Unions">The unions that made the forest: "AB CD".</param>
/// <param name="Elements">Two elements whose sets will be united, or one whose root will be found.</param>
public sealed record UnionFindExample(int Count, string Unions, string Elements)
{
    private const string SixUnions = "AB CD AC FG HI FH";
    private const string SevenUnions = SixUnions + " DF";

    public static IReadOnlyList<UnionFindExample> Unites { get; } =
    [
        new(9, "", "CD"),
        new(9, "AB CD", "AC"),
        new(9, "AB CD AC FG", "AF"),
        new(9, SixUnions, "DF"),
        new(11, SevenUnions, "IE"),
        new(11, SevenUnions, "HE"),
    ];

    public static IReadOnlyList<UnionFindExample> Finds { get; } = [new(9, SixUnions, "D"), new(11, SevenUnions, "H"), new(11, SevenUnions, "I")];

    public DisjointSets Sets => DisjointSets.Parse(Count, Unions);

    public string Title => SetOperation.TitleOf([.. Elements.Select(static letter => $"{letter}")]);

    public UnionFindState Begin(UnionFindBoard board)
    {
        var chosen = Elements.Select(static letter => letter - 'A').ToArray();
        var state = new UnionFindState(Sets)
        {
            First = chosen[0],
            Log = [.. Unions.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static pair => SetOperation.UnionOf(pair[..1], pair[1..]))],
        };
        return chosen.Length == 1
            ? state with { Running = UnionFindSteps.Find(board, Sets, chosen[0]), Message = "uf_initial_message_example_find" }
            : state with
            {
                Second = chosen[1],
                Running = UnionFindSteps.Unite(board, Sets, chosen[0], chosen[1], isExample: true),
                Message = "uf_initial_message_example_union",
            };
    }
}
