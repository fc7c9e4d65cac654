namespace Merovane.App;

/// <summary>A component of which a world has only one; a second one takes its own object off the stage.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    /// <summary>The one component; null while there is none, so whoever may run at the very end asks <see cref="IsInitialized"/> first.</summary>
    public static T Instance => World.Exists ? World.Current.FindService<T>()! : null!;

    public static bool IsInitialized => Instance is { IsDestroyed: false };

    protected override void OnCreate()
    {
        if (IsInitialized)
            Destroy();
        else
            World.Current.Provide((T)this);
    }

    protected override void OnDestroy()
    {
        if (Instance == this)
            World.Current.Withdraw<T>();
    }
}
