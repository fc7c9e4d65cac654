namespace Merovane.App.Tests;

public sealed class CompletionLatchTests
{
    [Theory]
    [InlineData(3, 3, 1)]
    [InlineData(3, 5, 3)]
    [InlineData(1, 2, 2)]
    [InlineData(0, 4, 4)]
    [InlineData(2, 1, 0)]
    public void The_last_part_completes_and_every_surplus_one_again(int count, int calls, int expected)
    {
        var completed = 0;
        var latch = new CompletionLatch(count);
        for (var i = 0; i < calls; i++)
            latch.CountDown(() => completed++);
        Assert.Equal(expected, completed);
    }

    [Fact]
    public void Optional_parts_are_counted_in_and_missing_callbacks_left_out()
    {
        var completed = 0;
        var counter = new CompletionCounter(1);
        var latch = new CompletionLatch(counter);
        counter.Increment();
        latch.CountDown(null);
        latch.CountDown(() => completed += 10);
        Assert.Equal(0, completed);
        latch.CountDown(() => completed++);
        Assert.Equal(1, completed);
    }

    [Fact]
    public void A_negative_count_is_an_error()
    {
        var latch = new CompletionLatch(-1);
        latch.CountDown(null);
        var error = Assert.Throws<InvalidOperationException>(() => latch.CountDown(() => { }));
        Assert.Equal("Count must be >= 0. Now it is -1.", error.Message);
    }
}
