namespace Merovane.App;

/// <summary>Moves points straight to their targets at an even speed.</summary>
internal static class Mover
{
    /// <summary>How many units a second an object covers at speed 1.</summary>
    public const float UnitSpeed = 9;

    /// <param name="target">What is moved; a newer move of an equal target takes over.</param>
    /// <param name="speed">Units a second.</param>
    public static void Play(SceneObject seenOn, object target, Func<Vector3> get, Action<Vector3> set, Vector3 to, float speed, Action? done, float delay = 0)
    {
        Motion.Stop(target);
        var from = get();
        var way = Vector3.Distance(from, to);
        new Motion(seenOn)
        {
            Target = target,
            Ticks = way > 0.001f ? way / (speed * World.TickTime) : 0,
            Delay = delay,
            Change = share => set(Vector3.Lerp(from, to, share)),
            Done = done,
        }.Play();
    }

    /// <summary>Moves an item or a pointer of a row to another place there, at 6 units a second for speed 1.</summary>
    public static void PlayInRow(SceneObject moved, Vector3 to, float speed, Action? done, float delay = 0) =>
        Play(moved, moved, () => moved.WorldPosition, position => moved.WorldPosition = position, to, 6 * speed, done, delay);

    /// <summary>Moves one point of a line, which may be missing, and gives its position in every step.</summary>
    public static void PlayPoint(Polyline? line, int index, Vector3 to, float speed, Action<Vector3>? moved, Action? done)
    {
        if (line is null)
            done?.Invoke();
        else
            Play(line, (line, index), () => line[index], position =>
            {
                line[index] = position;
                moved?.Invoke(position);
            }, to, speed, done);
    }
}
