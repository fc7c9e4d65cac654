using Merovane.App.Topics.Graphs;

namespace Merovane.App.Tests.Topics.Graphs;

public sealed class ForestShapeTests
{
    /// <summary>The siblings that an element finds under its root, from left to right.</summary>
    [Theory]
    [InlineData("AB CD AC", 'D', "BCD")]
    [InlineData("AB CD AC FG HI FH DF", 'H', "BCDFH")]
    [InlineData("CD BA CB", 'A', "ABD")] // its parent stands on the left
    [InlineData("CB DA CD CF", 'A', "ABDF")] // straight below the root A comes before C
    [InlineData("AB CD AC AE", 'D', "BCED")] // and D after A
    public void What_moves_up_to_its_root_stays_on_its_side(string unions, char moved, string expected)
    {
        var sets = DisjointSets.Parse(9, unions);
        var root = sets.RootOf(moved - 'A');
        var places = ForestShape.Of(sets).Hang(moved - 'A', root).Places;
        Assert.Equal(expected, string.Concat(expected.Order().OrderBy(letter => places[letter - 'A'].X)));
        Assert.All(expected, letter => Assert.Equal(-1, places[letter - 'A'].Y));
    }
}
