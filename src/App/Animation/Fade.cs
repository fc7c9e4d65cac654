namespace Merovane.App;

/// <summary>
/// Brings one or more things to the same transparency together. A part that another fade has just had goes on
/// from where it is, without a jump; one that a later fade takes is left to it.
/// </summary>
internal sealed class Fade
{
    public const float StepAtUnitSpeed = 0.05f;

    private readonly Opacity[] parts;
    private readonly float? start;
    private readonly float end;

    /// <summary>Without a start every part begins where it is.</summary>
    public Fade(IEnumerable<Opacity> parts, float? start, float end)
    {
        if (start is < 0 or > 1 || end is < 0 or > 1)
            throw new InvalidOperationException($"Wrong alpha. startAlpha = {start}, endAlpha = {end}");
        this.parts = parts.ToArray();
        this.start = start;
        this.end = end;
    }

    /// <summary>What counts as one thing to fade; a later fade of the same replaces this one. A single part is its own.</summary>
    public object? Target { get; init; }

    public float Delay { get; init; }

    /// <summary>Nothing is left to do: every part is there already.</summary>
    public bool IsThere => Way <= 0.001f;

    private float Way => parts.Select(part => MathF.Abs(end - StartOf(part))).DefaultIfEmpty().Max();

    /// <summary>The seconds from nothing to all at a speed.</summary>
    public static float GetDuration(float speed) => World.TickTime / (speed * StepAtUnitSpeed);

    /// <param name="atEnd">Runs before the completion, if no other fade has taken over all of this one.</param>
    public void PlayOverDuration(float seconds, Action? done, Action? atEnd = null)
    {
        if (seconds <= 0 && !IsThere)
            throw new InvalidOperationException($"Duration = {seconds}");
        Play(way => way > 0.001f ? seconds / World.TickTime : 0, done, atEnd);
    }

    public void PlayAtSpeed(float speed, Action? done, Action? atEnd = null) =>
        Play(way => way > 0.01f ? way / (speed * StepAtUnitSpeed) : 0, done, atEnd);

    private void Play(Func<float, float> ticks, Action? done, Action? atEnd)
    {
        var target = Target ?? (parts.Length == 1 ? parts[0] : this);
        Motion.Stop(target);
        var starts = Array.ConvertAll(parts, StartOf);
        Motion motion = null!;
        motion = new Motion(Array.ConvertAll(parts, part => part.Owner.Object))
        {
            Target = target,
            Ticks = ticks(Way),
            Delay = Delay,
            Change = share => Show(motion, starts, share),
            AtEnd = () =>
            {
                if (Release(motion))
                    atEnd?.Invoke();
            },
            Done = done,
        };
        foreach (var part in parts)
            (part.Fader, part.Goal) = (motion, end);
        Show(motion, starts, 0);
        motion.Play();
    }

    private float StartOf(Opacity part) => start is { } value && part.Fader is null ? value : part.Value;

    private void Show(Motion motion, float[] starts, float share)
    {
        for (var i = 0; i < parts.Length; i++)
            parts[i].Fade(motion, share < 1 ? starts[i] + (end - starts[i]) * share : end);
    }

    private bool Release(Motion motion)
    {
        var own = Array.FindAll(parts, part => part.Fader == motion);
        foreach (var part in own)
            part.Fader = null;
        return own.Length > 0;
    }
}
