namespace Merovane.App;

public static partial class AppUtils
{
    /// <summary>Moves the object to a place in its parent and reports after every step; speed 1 is 9 units a second.</summary>
    public static void MoveLocalToWithProgress(SceneObject host, Vector3 target, float speed, Action? progress, Action? done = null) =>
        Mover.Play(host, host, () => host.Position, position =>
        {
            host.Position = position;
            progress?.Invoke();
        }, target, speed * Mover.UnitSpeed, done);

    /// <summary>Moves a part of the interface to a place in its parent.</summary>
    public static void MoveRectTo(SceneObject rect, Vector3 target, float speed, Action? done = null) =>
        MoveLocalToWithProgress(rect, target, speed, null, done);

    /// <summary>Turns the object by an angle against the clock; turns at the same time add up.</summary>
    public static Animation RotateZRoutine(SceneObject turned, float angle, float duration) => done =>
    {
        var applied = 0f;
        new Motion(turned)
        {
            Ticks = duration / World.TickTime,
            Change = share =>
            {
                turned.Rotation += angle * share - applied;
                applied = angle * share;
            },
            Done = done,
        }.Play();
    };

    /// <summary>A routine for a host that may have to stop it; a stopped one never calls.</summary>
    public static IEnumerator<Wait> WaitAndCall(float seconds, Action done)
    {
        yield return Wait.Seconds(seconds);
        done();
    }
}
