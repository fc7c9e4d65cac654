namespace Merovane.App.Tests.Topics;

public sealed class StackListTests
{
    [Fact]
    public void The_head_leads_to_the_list_at_every_moment()
    {
        using var driver = new AppDriver();
        driver.Open(AlgorithmKind.Stack);
        for (var step = 0; step < 45; step++)
        {
            driver.World.WithoutMotion(GameController.Instance.OnNextClicked);
            driver.Settle();
        }
        var head = driver.World.Root.FindAll<ListReference>().Single();
        Assert.Equal("05", Lists.Read(head));
        var first = head.Next.Target!;

        foreach (var (button, after) in new[] { ("NextButton", "705"), ("NextButton", "9705"), ("NextButton", "705"), ("UndoButton", "9705"), ("UndoButton", "705") })
        {
            driver.Press(button);
            var aside = 0;
            for (; driver.World.IsMoving; driver.Tick())
            {
                Assert.EndsWith("05", Lists.Read(head));
                Assert.True(Lists.IsPointedAt(driver.World, first), $"The list hangs in the air on the way to {after}");
                if (driver.World.Seen<ListNode>().Any(node => node.Alpha == 1 && !Lists.Read(head).Contains(node.Text)))
                    aside++;
            }
            Assert.True(aside < 3, $"A node stands beside the list for {aside} ticks on the way to {after}");
            Assert.Equal(after, Lists.Read(head));
        }
    }
}
