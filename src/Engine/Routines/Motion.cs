using System.Runtime.CompilerServices;

namespace Merovane.Engine;

/// <summary>
/// A change on the stage that takes several ticks: a fade, a move, a tint. However it ends, it does one of three things:
/// it finishes, it gives way to a newer wish, or it is cut.
/// </summary>
/// <param name="seenOn">The object on which the change is seen.</param>
public sealed class Motion(SceneObject seenOn)
{
    private int tick;

    /// <summary>What is changed; this motion gives way to a newer one of an equal target. Without a target it never does.</summary>
    public object? Target { get; init; }

    /// <summary>How many ticks the change takes; without any it is made at once.</summary>
    public required float Ticks { get; init; }

    /// <summary>Seconds that pass before the first change.</summary>
    public float Delay { get; init; }

    /// <summary>Shows the change at a share of its way; the last share is exactly 1.</summary>
    public required Action<float> Change { get; init; }

    /// <summary>Runs when the motion finishes, but not when it gives way.</summary>
    public Action? AtEnd { get; init; }

    /// <summary>Runs last and once, also when it gives way.</summary>
    public Action? Done { get; init; }

    internal bool IsOver { get; private set; }

    /// <summary>Changes something that a film may note.</summary>
    internal bool IsOnBoard(SceneObject? on) => seenOn.IsOnBoard && (on is null || seenOn.IsWithin(on));

    private bool IsSeen => !World.Current.SkipsMotions && seenOn.IsActiveInHierarchy;

    // A hair less, or rounding would add a tick to lengths that are whole numbers.
    private int LastTick => (int)MathF.Ceiling(Ticks - 0.001f);

    /// <summary>
    /// Ends the motion of a target where it is. Whoever wants to go on from there calls this first:
    /// what the completion starts on the same target is older than the new wish and ends unplayed.
    /// </summary>
    public static void Stop(object target)
    {
        var world = World.Current;
        if (!world.Motions.TryGetValue(target, out var motion))
            return;
        world.StoppedTargets.Add(target);
        try
        {
            motion.GiveWay();
        }
        finally
        {
            world.StoppedTargets.Remove(target);
        }
    }

    /// <summary>Starts the motion. Its first change lies within this call, and its end too if there is nothing to wait for.</summary>
    public void Play()
    {
        var world = World.Current;
        var target = Target ?? this;
        Stop(target);
        if (world.StoppedTargets.Contains(target))
            GiveWay();
        else
        {
            world.Motions.Add(target, this);
            world.Routines.Start(null, Steps());
        }
    }

    // The three endings. Each frees the target first, for what it calls may begin anew there.

    /// <summary>Its time is up, or nobody sees it or can wait for it: then the rest of the way is done at once.</summary>
    internal void Finish()
    {
        Cut();
        if (tick == 0 || tick < LastTick)
            Change(1);
        AtEnd?.Invoke();
        Done?.Invoke();
    }

    /// <summary>Somebody has a newer wish for its target and goes on from where it is.</summary>
    private void GiveWay()
    {
        Cut();
        // One that starts itself again and again is not asked for ever.
        if (RuntimeHelpers.TryEnsureSufficientExecutionStack())
            Done?.Invoke();
    }

    /// <summary>Its scene has gone, its board is put back or a change has failed: nobody hears of it any more.</summary>
    internal void Cut()
    {
        if (IsOver)
            return;
        IsOver = true;
        World.Current.Motions.Remove(Target ?? this);
    }

    private IEnumerator<Wait> Steps()
    {
        try
        {
            if (Delay > 0 && IsSeen)
                yield return Wait.Seconds(Delay);
            while (tick < LastTick && IsSeen && !IsOver)
            {
                tick++;
                Change(tick < LastTick ? tick / Ticks : 1);
                yield return Wait.Tick;
            }
            if (!IsOver && seenOn.Scene is not { IsDestroyed: true })
                Finish();
        }
        finally
        {
            Cut();
        }
    }
}
