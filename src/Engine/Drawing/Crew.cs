namespace Merovane.Engine;

/// <summary>Threads of our own that share short work. Those of the runtime would wake up when a whole picture is done already.</summary>
public sealed class Crew
{
    private readonly SemaphoreSlim wanted = new(0);
    private readonly int helpers;
    private volatile Job? job;

    /// <param name="size">How many share the work; the thread that has it is one of them.</param>
    public Crew(int size)
    {
        helpers = size - 1;
        for (var i = 0; i < helpers; i++)
            new Thread(Help) { IsBackground = true }.Start();
    }

    /// <summary>Does something for each number below a count, and returns when all of it is done.</summary>
    public void Share(int count, Action<int> work)
    {
        var shared = job = new Job(count, work);
        wanted.Release(helpers);
        shared.Help();
        shared.Await();
    }

    private void Help()
    {
        while (true)
        {
            wanted.Wait();
            job!.Help();
        }
    }

    // Each picture has its own, so that who wakes up late finds nothing left in it.
    private sealed class Job(int count, Action<int> work)
    {
        private readonly CountdownEvent open = new(count);
        private int taken = -1;
        private Exception? failure;

        public void Help()
        {
            while (Interlocked.Increment(ref taken) is var next && next < count)
            {
                try
                {
                    work(next);
                }
                catch (Exception raised)
                {
                    failure = raised;
                }
                open.Signal();
            }
        }

        public void Await()
        {
            open.Wait();
            if (failure is not null)
                throw new InvalidOperationException(failure.Message, failure);
        }
    }
}
