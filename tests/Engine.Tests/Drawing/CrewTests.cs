namespace Merovane.Engine.Tests;

public sealed class CrewTests
{
    private readonly Crew crew = new(4);

    [Fact]
    public void Work_is_done_once_and_in_full_however_fast_it_comes()
    {
        for (var round = 0; round < 5000; round++)
        {
            var done = new int[1 + round % 9];
            crew.Share(done.Length, i => Interlocked.Increment(ref done[i]));
            Assert.All(done, static times => Assert.Equal(1, times));
        }
    }

    [Fact]
    public void A_failure_comes_to_whoever_has_the_work()
    {
        Assert.Throws<InvalidOperationException>(() => crew.Share(8, static i => throw new ArithmeticException($"{i}")));
        crew.Share(8, static _ => { });
    }
}
