namespace Merovane.App;

/// <summary>What a scene leaves to its own next start, in the slot that outlives it.</summary>
public sealed record SceneArguments(object? Payload)
{
    public static object? GetPayload() => (GameController.Instance.SharedBetweenScenesNotDestroyableObject as SceneArguments)?.Payload;

    public static void SetPayload(object? payload) => GameController.Instance.SharedBetweenScenesNotDestroyableObject = new SceneArguments(payload);
}
