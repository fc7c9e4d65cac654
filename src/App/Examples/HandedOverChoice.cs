namespace Merovane.App;

/// <summary>A choice that a scene leaves to its own next start. While it lies there it answers for every key.</summary>
public class HandedOverChoice<T>(T value) where T : struct, Enum
{
    public T Value { get; } = value;

    public static HandedOverChoice<T>? GetHandedOver() =>
        GameController.Instance.SharedBetweenScenesNotDestroyableObject as HandedOverChoice<T>;

    public static bool IsHandedOver() => GetHandedOver() is not null;

    /// <summary>What was left by the scene before, else what was stored.</summary>
    public static T Get(string key, T whenAbsent) => GetHandedOver()?.Value ?? AppPrefs.GetChoice(key, whenAbsent);
}
