namespace Merovane.Engine.Tests;

public sealed class WorldTests
{
    [Fact]
    public void Work_from_another_thread_wakes_an_idle_world_and_ends_on_its_own()
    {
        using var world = new World();
        using var woken = new ManualResetEventSlim();
        world.Woken += woken.Set;
        var endedOn = 0;
        world.InBackground(static () => 0, _ => endedOn = Environment.CurrentManagedThreadId);
        Assert.True(woken.Wait(TimeSpan.FromSeconds(20)) && world.IsMoving);
        world.Tick();
        Assert.Equal(Environment.CurrentManagedThreadId, endedOn);
    }
}
