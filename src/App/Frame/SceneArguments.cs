namespace Merovane.App;

/// <summary>What a scene leaves to its own next start, in the slot that outlives it.</summary>
public sealed record SceneArguments(object? Payload, bool Flag)
{
    private static readonly SceneArguments None = new(null, false);

    private static SceneArguments Current
    {
        get => GameController.Instance.SharedBetweenScenesNotDestroyableObject as SceneArguments ?? None;
        set => GameController.Instance.SharedBetweenScenesNotDestroyableObject = value;
    }

    public static object? GetPayload() => Current.Payload;

    public static void SetPayload(object? payload) => Current = Current with { Payload = payload };

    /// <summary>False also at the very end, when the slot has gone.</summary>
    public static bool GetFlag() => GameController.IsInitialized && Current.Flag;

    public static void SetFlag(bool flag) => Current = Current with { Flag = flag };
}
