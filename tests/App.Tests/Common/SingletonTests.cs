namespace Merovane.App.Tests;

public sealed class SingletonTests : IDisposable
{
    private readonly World world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_first_one_stays_and_a_second_one_leaves_the_stage()
    {
        Assert.Null(First.Instance);
        Assert.False(First.IsInitialized);

        var first = new First();
        var neighbour = new Second();
        world.Root.Add(new SceneObject { Children = [first, new First(), neighbour] });
        Assert.Same(first, First.Instance);
        Assert.Same(neighbour, Second.Instance);
        Assert.Equal([first.Object, neighbour.Object], world.Root.Children[0].Children);

        first.Destroy();
        Assert.False(First.IsInitialized);
        Assert.True(Second.IsInitialized);
        world.Root.Add(new First());
        Assert.True(First.IsInitialized);
    }

    [Fact]
    public void Every_world_has_its_own()
    {
        world.Root.Add(new First());
        var thread = new Thread(() =>
        {
            using var other = new World();
            Assert.False(First.IsInitialized);
            other.Root.Add(new First());
        });
        thread.Start();
        thread.Join();
        Assert.True(First.IsInitialized);
    }

    private sealed class First : Singleton<First>;

    private sealed class Second : Singleton<Second>;
}
