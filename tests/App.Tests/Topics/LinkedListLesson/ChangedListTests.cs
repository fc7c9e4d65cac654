namespace Merovane.App.Tests.Topics;

/// <summary>What the picture says must be true: the row, whatever a program would reach from the head, and where the markers stand.</summary>
public sealed class ChangedListTests
{
    [Fact]
    public void Nodes_references_and_markers_agree_after_every_change()
    {
        // The last step of a stretch, then the row, the nodes that are reached from the head, and the marked ones.
        (int Until, string Row, string Reached, string Previous, string Current)[] stretches =
        [
            (23, "BD", "BD", "", ""), (26, "ABD", "ABD", "", ""), (27, "ABD", "ABD", "A", ""), (30, "ABD", "ABD", "B", ""),
            (33, "ABCD", "ABCD", "", ""), (34, "ABCD", "ABCD", "A", ""), (35, "ABCD", "ABCD", "B", ""), (36, "ABCD", "ABCD", "C", ""),
            (38, "ABCD", "ABCD", "D", ""), (41, "ABCDE", "ABCDE", "", ""), (42, "ABCDE", "ABCDE", "A", "B"), (43, "ABCDE", "ABCDE", "B", "C"),
            (44, "ABCDE", "ABCDE", "C", "D"), (45, "ABCDE", "ABCDE", "D", "E"), (46, "ABCDE", "ABCD", "D", "E"), (49, "ABCD", "ABCD", "", ""),
            (50, "ABCD", "ABCD", "A", "B"), (51, "ABCD", "ABCD", "B", "C"), (52, "ABCD", "ABD", "B", "C"), (55, "ABD", "ABD", "", ""),
            (56, "ABD", "BD", "", ""), (57, "BD", "BD", "", ""),
        ];
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.LinkedList);
        var row = driver.World.Root.FindAll<ListRow>()[1];
        var step = 0;
        foreach (var (until, order, reached, previous, current) in stretches)
            while (step < until)
            {
                driver.PressAndSettle("NextButton");
                if (++step < 21)
                    continue;
                Assert.Equal((step, order, reached), (step, string.Concat(row.Nodes.Select(static node => node.Text)), Lists.Read(row.Head)));
                Assert.Equal((step, previous, current), (step, Marked(driver, "previous"), Marked(driver, "current")));
                AssertEven(row);
            }
    }

    private static string Marked(AppDriver driver, string marker) => string.Concat(
        from pill in driver.World.Seen<PointerPill>()
        where pill.Text == marker
        from node in driver.World.Seen<ListNode>()
        where MathF.Abs(node.WorldPosition.X - pill.WorldPosition.X) < 0.001f
        select node.Text);

    private static void AssertEven(ListRow row)
    {
        foreach (var (i, node) in row.Nodes.Index())
            Assert.Equal((2.75f * (i - (row.Nodes.Count - 1) / 2f), 0f), (node.Position.X, node.Position.Y));
        Assert.Equal(row.Head.Next.Target!.Position.X, row.Head.Position.X);
    }
}
