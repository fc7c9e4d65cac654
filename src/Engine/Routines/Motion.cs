namespace Merovane.Engine;

/// <summary>
/// A change on the stage that takes several ticks: a fade, a move, a tint. The newest one of a target wins;
/// the one before changes nothing more and reports at once. What nobody can see jumps to its end,
/// so that nobody waits for it in vain; only what goes with its whole scene says nothing more.
/// </summary>
/// <param name="seenOn">The objects on which the change is seen.</param>
public sealed class Motion(params SceneObject[] seenOn)
{
    internal const int LongestChain = 1000;

    /// <summary>What is changed; a newer motion of an equal target replaces this one. Without a target none does.</summary>
    public object? Target { get; init; }

    /// <summary>How many ticks the change takes; none when there is nothing to change.</summary>
    public required float Ticks { get; init; }

    /// <summary>Seconds that pass before the first change.</summary>
    public float Delay { get; init; }

    /// <summary>Shows the change at a share of its way; the last share is exactly 1.</summary>
    public required Action<float> Change { get; init; }

    /// <summary>Runs when the change has come to its end, but not when another one has replaced it.</summary>
    public Action? AtEnd { get; init; }

    /// <summary>Runs last and once, also for a replaced motion.</summary>
    public Action? Done { get; init; }

    /// <summary>Whether it has ended or was replaced.</summary>
    internal bool IsOver { get; private set; }

    /// <summary>Changes something that a film may note.</summary>
    internal bool IsOnBoard(SceneObject? on) => Array.Exists(seenOn, at => at.IsOnBoard && (on is null || at.IsWithin(on)));

    private bool IsSeen => !World.Current.SkipsMotions && Array.Exists(seenOn, static at => at.IsActiveInHierarchy);

    /// <summary>
    /// Ends the motion of a target where it is. Whoever wants to go on from there calls this first:
    /// what the completion starts on the same target is older than the new wish and ends unplayed.
    /// </summary>
    public static void Stop(object target)
    {
        var world = World.Current;
        if (!world.Motions.ContainsKey(target))
            return;
        var isOutermost = world.StoppedTargets.Add(target);
        try
        {
            for (var i = 0; i < LongestChain && world.Motions.Remove(target, out var motion); i++)
            {
                motion.IsOver = true;
                motion.Done?.Invoke();
            }
        }
        finally
        {
            // One that starts itself again and again is not asked any more.
            world.Motions.Remove(target);
            if (isOutermost)
                world.StoppedTargets.Remove(target);
        }
    }

    /// <summary>Starts the motion. Its first change lies within this call, and its end too if there is nothing to wait for.</summary>
    public void Play()
    {
        var world = World.Current;
        var target = Target ?? this;
        Stop(target);
        world.Motions.Add(target, this);
        if (!world.StoppedTargets.Contains(target))
            world.Routines.Start(null, Steps(world, target));
    }

    /// <summary>Jumps to its end.</summary>
    internal void Finish()
    {
        Cut();
        Change(1);
        AtEnd?.Invoke();
        Done?.Invoke();
    }

    /// <summary>Ends where it is and says nothing more.</summary>
    internal void Cut()
    {
        World.Current.Motions.Remove(Target ?? this);
        IsOver = true;
    }

    private IEnumerator<Wait> Steps(World world, object target)
    {
        var scene = seenOn.FirstOrDefault()?.Scene;
        // A hair less, or rounding would add a tick to lengths that are whole numbers.
        var last = (int)MathF.Ceiling(Ticks - 0.001f);
        var tick = 0;
        try
        {
            if (Delay > 0 && IsSeen)
                yield return Wait.Seconds(Delay);
            while (tick < last && IsSeen && !IsOver)
            {
                tick++;
                Change(tick < last ? tick / Ticks : 1);
                yield return Wait.Tick;
            }
            if (IsOver)
                yield break;
            if (tick < last && scene is not { IsDestroyed: true })
                Change(1);
        }
        finally
        {
            if (!IsOver)
                world.Motions.Remove(target);
            IsOver = true;
        }
        if (scene is { IsDestroyed: true })
            yield break;
        AtEnd?.Invoke();
        Done?.Invoke();
    }
}
