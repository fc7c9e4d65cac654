using Merovane.App.Topics.Lessons;

namespace Merovane.App.Tests.Topics;

/// <summary>The places to play in the lessons on stacks and queues, for a learner who clicks as fast as he likes.</summary>
public sealed class PlayGroundTests : IDisposable
{
    private readonly AppDriver driver = new();
    private readonly Random random = new(5);

    public void Dispose() => driver.Dispose();

    [Theory]
    [InlineData("hs_stack", 0)]
    [InlineData("hs_queue", 0)]
    [InlineData("hs_queue", 13)]
    public void Boxes_come_and_go_as_values_in_a_plain_stack_or_queue(string card, int step)
    {
        var (ground, boxes) = Open(card, step);
        var values = Texts(boxes);
        var (added, taken) = (0, 0);
        for (var click = 1; click <= 400; click++)
        {
            Click(ground, isAdding: random.Next(20) < (click / 50 % 2 == 0 ? 14 : 6));
            Follow();
            driver.Tick(random.Next(25));
            Follow();
            if (click % 8 == 0)
                AssertAtRest(ground, boxes);
        }
        Assert.True(added > 15 && taken > 15);

        // What has changed since the last look is one value at most, and at the right end.
        void Follow()
        {
            var now = Texts(boxes);
            if (now.Count > values.Count)
            {
                Assert.Equal(values, now[..^1]);
                added++;
            }
            else if (now.Count < values.Count)
            {
                Assert.Equal(card == "hs_stack" ? values[..^1] : values[1..], now);
                taken++;
            }
            else
                Assert.Equal(values, now);
            values = now;
        }
    }

    [Theory]
    [InlineData("hs_stack", 0)]
    [InlineData("hs_queue", 0)]
    [InlineData("hs_queue", 13)]
    public void What_was_played_stays_when_the_lesson_goes_on_and_comes_back(string card, int step)
    {
        var (ground, boxes) = Open(card, step);
        for (var round = 0; round < 12; round++)
        {
            Click(ground, isAdding: random.Next(2) == 0);
            driver.Tick(random.Next(30));
            // In the middle of the way of a box.
            driver.PressAndSettle("NextButton");
            var left = Texts(boxes);
            driver.Press("UndoButton");
            if (step > 0 && round % 2 == 0)
            {
                driver.Settle();
                driver.PressAndSettle("UndoButton");
                driver.Press("NextButton");
            }
            AssertAtRest(ground, boxes);
            Assert.Equal(left, Texts(boxes));
        }
    }

    /// <summary>The queue begins full: whoever makes room in it presses Enqueue as soon as that comes on.</summary>
    [Theory]
    [InlineData("hs_stack", 0)]
    [InlineData("hs_queue", 0)]
    [InlineData("hs_queue", 13)]
    public void A_button_answers_from_the_moment_in_which_it_comes_on(string card, int step)
    {
        var (ground, boxes) = Open(card, step);
        foreach (var isAdding in new[] { true, false })
        {
            var button = ground.Buttons.Children[isAdding ? 0 : 1].Get<UiButton>()!;
            for (; button.IsEnabled(); driver.Settle())
                Click(ground, isAdding);
            Click(ground, !isAdding);
            driver.World.TickUntil(button.IsEnabled);
            var count = boxes.Boxes.Order.Count;
            Click(ground, isAdding);
            driver.Settle();
            Assert.Equal(isAdding ? count + 1 : count - 1, boxes.Boxes.Order.Count);
        }
    }

    [Fact]
    public void Whoever_leaves_in_the_middle_leaves_nothing_behind()
    {
        var home = ThereAndBack.Look(driver);
        var (ground, _) = Open("hs_queue", 13);
        Click(ground, isAdding: true);
        driver.Tick(5);
        driver.Escape();
        Assert.Equal(home, ThereAndBack.Look(driver));
    }

    private (PlayGround Ground, BoxContainer Boxes) Open(string card, int step)
    {
        GameManager.Instance.Open(AllTopics.Get(card));
        for (driver.Settle(); step > 0; step--)
        {
            driver.World.WithoutMotion(GameController.Instance.OnNextClicked);
            driver.Settle();
        }
        // Scenes count by hand at which step the buttons come; it must be that of the picture.
        var ground = driver.World.Root.FindAll<PlayGround>().Single(static ground => ground.Alpha == 1);
        Assert.Equal(1, ground.Buttons.Alpha);
        return (ground, ground.Object.Find<BoxContainer>()!);
    }

    private void Click(PlayGround ground, bool isAdding) => driver.Click(AppDriver.MiddleOf(ground.Buttons.Children[isAdding ? 0 : 1]));

    private void AssertAtRest(PlayGround ground, BoxContainer figure)
    {
        driver.Settle();
        var order = figure.Boxes.Order;
        Assert.Equal(order.Count, figure.Boxes.Children.Count);
        Assert.All(order.Index(), entry => Assert.Equal(figure.Boxes.PlaceOf(entry.Index), entry.Item.Position));
        Assert.Equal([!figure.IsFull, !figure.IsEmpty], ground.Buttons.Children.Select(static button => button.Get<UiButton>()!.IsEnabled()));
        // The names of a queue's ends stand below them, below each other where both are the same value.
        if (ground.Object.FindAll<Tag>().ToList() is [var front, var rear])
        {
            Assert.Equal((order.Count > 0, order.Count > 0), (front.Alpha == 1, rear.Alpha == 1));
            if (order.Count > 0)
                Assert.Equal((order[0].WorldPosition.X, order[^1].WorldPosition.X, order.Count > 1), (front.WorldPosition.X, rear.WorldPosition.X, rear.Position.Y == front.Position.Y));
        }
        // The filled cells of the ring, from the front on, and what its two ends point at.
        var cells = ground.Object.FindAll<StorageCell>();
        if (cells.Count == 0 || order.Count == 0)
            return;
        var (texts, stored) = (Texts(figure), cells.Select(static cell => cell.Text).ToList());
        Assert.Contains(string.Concat(texts.Select(static text => $"{text},")), string.Concat(stored.Concat(stored).Where(static text => text != "").Select(static text => $"{text},")));
        Assert.Equal([texts[0], texts[^1]], ground.Object.FindAll<PointerPill>().Select(end => cells.MinBy(cell => MathF.Abs(cell.WorldPosition.X - end.WorldPosition.X))!.Text));
    }

    private static List<string> Texts(BoxContainer figure) => [.. figure.Boxes.Order.Select(static box => ((ValueBox)box).Text)];
}
