namespace Merovane.Engine;

/// <summary>Runs all routines of a world, in the order in which they were started.</summary>
internal sealed class RoutineRunner(World world)
{
    private readonly List<Routine> routines = [];

    public bool IsRunning => routines.Count > 0;

    /// <summary>Runs the first step and, from the next tick on, the others; without a host the routine ends by itself only.</summary>
    internal Routine Start(Component? host, IEnumerator<Wait> steps)
    {
        var routine = new Routine(host, steps);
        routine.Step(world.TickCount);
        if (routine.IsRunning && host is null or { IsActiveInHierarchy: true })
            routines.Add(routine);
        else
            routine.Stop();
        return routine;
    }

    internal void StopAll(Component host)
    {
        foreach (var routine in routines)
            if (routine.Host == host)
                routine.Stop();
    }

    internal void Tick()
    {
        var tick = world.TickCount;
        for (int i = 0, count = routines.Count; i < count; i++)
        {
            var routine = routines[i];
            if (routine.IsRunning && routine.DueTick <= tick)
                Step(routine, tick);
        }
        routines.RemoveAll(static routine => !routine.IsRunning);
    }

    private void Step(Routine routine, int tick)
    {
        try
        {
            routine.Step(tick);
        }
        catch (Exception failure)
        {
            world.Report(failure);
        }
    }
}
