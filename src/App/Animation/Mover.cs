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
}
