namespace Merovane.App.Tests;

/// <summary>Boxes are pushed and popped faster than they move. At rest they must lie as the values in a plain stack or queue.</summary>
public sealed class BoxContainerTests : StageTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void No_box_is_lost_doubled_or_left_on_its_way(bool isStack)
    {
        var random = new Random(1);
        var (stack, queue) = (new StackDs { MarkerText = "top" }, new QueueDs { Pitch = -120 });
        BoxContainer figure = Add<BoxContainer>(isStack ? stack : queue);
        var (values, calls) = (new List<string>(), 0);
        for (var i = 1; i <= 600; i++)
        {
            if (random.Next(2) == 0 && !figure.IsFull)
            {
                values.Add($"{i}");
                (isStack ? stack.Push($"{i}") : queue.Enqueue($"{i}"))(() => calls++);
            }
            else
            {
                if (values.Count > 0)
                    values.RemoveAt(isStack ? values.Count - 1 : 0);
                (isStack ? stack.Pop() : queue.Dequeue())(() => calls++);
            }
            Ticks(random.Next(12));
            if (i % 10 != 0)
                continue;
            Ticks(200);
            Assert.Equal(i, calls);
            Assert.Equal(values, figure.Boxes.Order.Select(static box => ((ValueBox)box).Text));
            Assert.Equal(values.Count, figure.Boxes.Children.Count);
            Assert.All(figure.Boxes.Order.Index(), entry =>
            {
                Assert.Equal(figure.Boxes.PlaceOf(entry.Index), entry.Item.Position);
                Assert.Equal(isStack && entry.Index < values.Count - 1 ? 0.25f : 1, ((ValueBox)entry.Item).Alpha, 0.002f);
            });
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(1.5f)]
    public void A_box_that_leaves_the_stack_is_gone_where_its_way_ends(float speed)
    {
        var stack = Add(new StackDs { Speed = speed });
        stack.Set("7");
        var box = (ValueBox)stack.Boxes.Order[0];
        stack.Pop().Play();
        while (box.Alpha > 0.1f)
        {
            var before = box.Position;
            Ticks(1);
            Assert.NotEqual(before, box.Position);
        }
    }

    [Fact]
    public void The_arrow_follows_the_top_box_and_goes_with_the_last()
    {
        var stack = Add(new StackDs { MarkerText = "top" });
        var marker = stack.Object.FindAll<ArrowPill>().Single();
        for (var count = 1; count <= 6; count++)
        {
            stack.Push("7")(Note("pushed"));
            Ticks(200);
            Assert.Equal((stack.Boxes.PlaceOf(count - 1).Y, 1f), (marker.Position.Y, marker.Alpha));
        }
        Assert.True(stack.IsFull);
        for (var count = 0; count < 6; count++)
            stack.Pop()(Note("popped"));
        Ticks(200);
        Assert.Equal(0, marker.Alpha);
    }
}
