namespace Merovane.App;

public static partial class AppUtils
{
    // Speed 1 is 9 world units a second. What is called a routine is a value: it plays when it is given its completion.

    public static void MoveTo(SceneObject host, Vector3 target, Action? done = null) => MoveTo(host, target, 1, done);

    public static void MoveTo(SceneObject host, Vector3 target, float speed, Action? done = null) =>
        MoveToWithProgress(host, target, speed, null, done);

    public static Animation MoveToRoutine(SceneObject moved, Vector3 target, float speed) => done => MoveTo(moved, target, speed, done);

    /// <summary>Moves the object and reports after every step.</summary>
    public static void MoveToWithProgress(SceneObject host, Vector3 target, float speed, Action? progress, Action? done = null) =>
        Mover.Play(host, host, () => host.WorldPosition, position =>
        {
            host.WorldPosition = position;
            progress?.Invoke();
        }, target, speed * Mover.UnitSpeed, done);

    public static Animation MoveToRoutineWithProgress(SceneObject moved, Vector3 target, float speed, Action progress) =>
        done => MoveToWithProgress(moved, target, speed, progress, done);

    /// <summary>Moves the object and tells after every step how far it has come upwards.</summary>
    public static void MoveToWithValueCallback(SceneObject host, Vector3 target, Action<float> value, float speed, Action? done = null)
    {
        var start = host.WorldPosition.Y;
        MoveToWithProgress(host, target, speed, () => value(host.WorldPosition.Y - start), done);
    }

    /// <summary>Moves the object to a place in its parent.</summary>
    public static void MoveLocalToWithProgress(SceneObject host, Vector3 target, float speed, Action? progress, Action? done = null) =>
        Mover.Play(host, host, () => host.Position, position =>
        {
            host.Position = position;
            progress?.Invoke();
        }, target, speed * Mover.UnitSpeed, done);

    /// <summary>Moves a part of the interface to a place in its parent.</summary>
    public static void MoveRectTo(SceneObject rect, Vector3 target, float speed, Action? done = null) =>
        MoveLocalToWithProgress(rect, target, speed, null, done);

    /// <summary>Moves a point of its own and gives its position in every step, as long as the host is seen.</summary>
    public static Animation MoveBetweenRoutine(SceneObject host, Vector3 start, Vector3 end, float speed, Action<Vector3> position) =>
        done => Mover.Play(host, new object(), () => start, position, end, speed * Mover.UnitSpeed, done);

    /// <summary>Moves a point of its own from the first point through all the others.</summary>
    public static Animation MoveAlongRoutine(SceneObject host, IReadOnlyList<Vector3> points, float speed, Action<Vector3> position) =>
        Animations.InTurn(points.Zip(points.Skip(1), (from, to) => MoveBetweenRoutine(host, from, to, speed, position)).ToArray());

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
