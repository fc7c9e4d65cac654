namespace Merovane.App.Tests.Topics.Sorting;

public sealed class SortAlgorithmTests
{
    private static readonly Dictionary<string, Func<IList<int>, List<string>>> Sorts = new()
    {
        ["bubble"] = SortEvents.Bubble,
        ["selection"] = SortEvents.Selection,
        ["insertion"] = SortEvents.Insertion,
        ["Lomuto"] = SortEvents.Lomuto,
        ["Hoare"] = SortEvents.Hoare,
        ["heap"] = SortEvents.Heap,
    };

    public static TheoryData<string> Names => [.. Sorts.Keys];

    [Theory]
    [InlineData("bubble", "3 1 2", """
        start; swap 0 1; compare 1 2; swap 1 2; pass end 2;
        compare 0 1 second pass; last pass end
        """)]
    [InlineData("bubble", "1 1 2", "start; compare 1 2; no swaps")]
    [InlineData("bubble", "2 1", "start; swap 0 1; last pass end")]
    [InlineData("bubble", "1", "")]
    [InlineData("selection", "3 1 2", """
        pass 0; compare 1; minimum 1; compare 2; scanned; swap 1 0; first pass end;
        pass 1; compare 2; minimum 2; scanned; swap 2 1; last pass end swapped
        """)]
    [InlineData("selection", "1 1 1 1", """
        pass 0; compare 1; compare 2; compare 3; scanned; first pass end;
        pass 1; compare 2; compare 3; scanned; pass end 1;
        pass 2; compare 3; scanned; last pass end
        """)]
    [InlineData("selection", "1", "")]
    [InlineData("insertion", "2 1 3", """
        start; take 1; shift 0; evaluate 0; insert 0; sorted to 1 by insertion; next 2; last in place
        """)]
    [InlineData("insertion", "3 2 1", """
        start; take 1; shift 0; evaluate 0; insert 0; sorted to 1 by insertion; next 2;
        take 2; shift 1; evaluate 1; shift 0; evaluate 0; last insert 0
        """)]
    [InlineData("insertion", "1 1 1", "start; sorted to 1; next 2; last in place")]
    [InlineData("insertion", "1", "")]
    [InlineData("Lomuto", "3 1 2", """
        pivot 2; compare 0 after -1: 3 with 2; pointer 0; compare 1 after 0: 1 with 2 shown; swap 0 1;
        pointer 0 to 1 in 0; swap 1 with pivot 2; placed 1;
        focus 0 0; single 0; focus 2 2; single 2; finished
        """)]
    [InlineData("Lomuto", "1 2 3", """
        pivot 2; compare 0 after -1: 1 with 3; less 0 to 0; compare 1 after -1: 2 with 3; less 0 to 1; placed 2;
        focus 0 1; pivot 1; compare 0 after -1: 1 with 2; less 0 to 0; placed 1;
        focus 0 0; single 0; finished
        """)]
    [InlineData("Lomuto", "2 2", """
        pivot 1; compare 0 after -1: 2 with 2; pointer 0; swap 0 with pivot 1; placed 0;
        focus 1 1; single 1; finished
        """)]
    [InlineData("Lomuto", "1", "focus 0 0; single 0; finished")]
    [InlineData("Lomuto", "", "finished")]
    [InlineData("Hoare", "3 1 2", """
        pivot 0; left 0; right 2; swap 0 2; left to 1; left to 2 found; right to 1 found limit crossed;
        split 0 1 2; single 2; focus 0 1;
        pivot 0; left 0; right 1; swap 0 1; left to 1 found; right to 0 found limit crossed;
        split 0 0 1; two 0 1; finished
        """)]
    [InlineData("Hoare", "1 2 3", """
        pivot 0; left 0; right 2; right to 1; right to 0 found limit; split 0 0 2; single 0; focus 1 2;
        pivot 1; left 1; right 2; right to 1 found limit; split 1 1 2; two 1 2; finished
        """)]
    [InlineData("Hoare", "2 2 2", """
        pivot 0; left 0; right 2; swap 0 2; left to 1 found; right to 1 found; split 0 1 2; single 2;
        focus 0 1; pivot 0; left 0; right 1; swap 0 1; left to 1 found; right to 0 found limit crossed;
        split 0 0 1; two 0 1; finished
        """)]
    [InlineData("Hoare", "1", "finished")]
    [InlineData("heap", "2 9 8 5 6", """
        consider 1; 1 in place; consider 0; 0 out of place; take 0; move 1 up to 0, first;
        2 is too small at 1; move 4 up to 1; leaf 4; put back at 4, leaf, heap;
        swap 0 4; shrink to 4; consider 0; 0 out of place; take 0; move 2 up to 0, first; leaf 2; put back at 2, leaf, heap;
        swap 0 3; shrink to 3; consider 0; 0 out of place; take 0; move 1 up to 0, first; leaf 1; put back at 1, leaf, heap;
        swap 0 2; shrink to 2; consider 0; 0 out of place, one child; take 0; move 1 up to 0, one child, first; leaf 1; put back at 1, leaf, heap;
        swap 0 1; shrink to 1; last node; finished
        """)]
    [InlineData("heap", "4 7 7 1 1 7", """
        consider 2; 2 in place, one child; consider 1; 1 in place; consider 0; 0 out of place; take 0; move 1 up to 0, first;
        4 fits at 1; put back at 1, heap;
        swap 0 5; shrink to 5; consider 0; 0 in place;
        swap 0 4; shrink to 4; consider 0; 0 out of place; take 0; move 2 up to 0, first; leaf 2; put back at 2, leaf, heap;
        swap 0 3; shrink to 3; consider 0; 0 out of place; take 0; move 1 up to 0, first; leaf 1; put back at 1, leaf, heap;
        swap 0 2; shrink to 2; consider 0; 0 in place, one child;
        swap 0 1; shrink to 1; last node; finished
        """)]
    [InlineData("heap", "1", "last node; finished")]
    [InlineData("heap", "", "")]
    public void Tells_what_it_does_in_order(string sort, string values, string events) =>
        Assert.Equal(events.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries), Sorts[sort](Parse(values)));

    [Theory]
    [InlineData("bubble", "5 2 1 4 0 6 3", 38)]
    [InlineData("bubble", "1 0 2 3 4 5 6", 28)]
    [InlineData("insertion", "5 2 1 4 0 6 3", 43)]
    [InlineData("Hoare", "5 2 1 4 0 6 3", 59)]
    [InlineData("heap", "3 10 7 8 2 6 1 4 5 9", 98)]
    [InlineData("heap", "0 1 2 4 3 6 5 7 9 8", 120)]
    [InlineData("heap", "1 2 3 4 5 6 7 8 9 10", 114)]
    [InlineData("heap", "10 9 8 7 6 5 4 3 2 1", 84)]
    [InlineData("heap", "5 5 5 5 5 5 5 5 5 5", 46)]
    public void Tells_as_much_as_a_lesson_has_steps(string sort, string values, int count) =>
        Assert.Equal(count, Sorts[sort](Parse(values)).Count);

    [Theory]
    [MemberData(nameof(Names))]
    public void Sorts_whatever_comes(string sort)
    {
        var random = new Random(7);
        for (var count = 0; count < 200; count++)
        {
            var values = Enumerable.Range(0, count % 9).Select(_ => random.Next(-5, 6)).ToList();
            var sorted = values.Order().ToList();
            Sorts[sort](values);
            Assert.Equal(sorted, values);
        }
    }

    private static List<int> Parse(string values) =>
        values.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse).ToList();
}
