namespace Merovane.Engine.Tests;

public sealed class WorldTests
{
    [Fact]
    public void A_world_goes_on_on_the_thread_that_it_moves_to()
    {
        World? world = null;
        var continuedOn = 0;
        var starting = new Thread(() =>
        {
            world = new World();
            Continue();
        });
        starting.Start();
        starting.Join();

        world!.MoveToThisThread();
        Assert.Same(world, World.Current);
        world.Tick();
        world.Tick();
        Assert.Equal(Environment.CurrentManagedThreadId, continuedOn);
        world.Dispose();

        async void Continue()
        {
            await Task.Yield();
            continuedOn = Environment.CurrentManagedThreadId;
        }
    }
}
