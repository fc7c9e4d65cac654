namespace Merovane.App;

/// <summary>Small things that nearly every scene needs.</summary>
public static partial class AppUtils
{
    public static Vector3 WithX(this Vector3 vector, float x) => vector with { X = x };

    public static Vector3 WithY(this Vector3 vector, float y) => vector with { Y = y };

    public static Vector3 WithZ(this Vector3 vector, float z) => vector with { Z = z };

    public static Vector3 ToVector3(this Vector2 vector, float z) => new(vector.X, vector.Y, z);

    /// <summary>Brings a value from one range to the same share of another.</summary>
    public static float Remap(float value, float inMin, float outMin, float inMax, float outMax) =>
        (value - inMin) / (inMax - inMin) * (outMax - outMin) + outMin;

    public static bool ApproximatelyEqual(Vector3 a, Vector3 b) => IsNear(a.X, b.X) && IsNear(a.Y, b.Y) && IsNear(a.Z, b.Z);

    public static bool AreListsEqual(IEnumerable<int> a, IEnumerable<int> b) => a.SequenceEqual(b);

    /// <summary>The number that a text holds; a missing text is 0.</summary>
    public static int ParseInt(string? text) => Convert.ToInt32(text);

    /// <summary>The number as a place in an order: 1st, 2nd, 3rd, 4th.</summary>
    /// <summary>How a sentence names an index: English counts "0th, 1st, 2nd", other languages give the number.</summary>
    public static string IndexText(int index) =>
        LocalizationManager.Instance.CurrentLanguage == TranslationLanguage.English ? Ordinal(index) : $"{index}";

    public static string Ordinal(int n) => n + (n % 100 is 11 or 12 or 13 ? "th" : (n % 10) switch
    {
        1 => "st",
        2 => "nd",
        3 => "rd",
        _ => "th",
    });

    // Relative to the greater number, so that far places may differ more than near ones.
    private static bool IsNear(float a, float b) =>
        MathF.Abs(b - a) < MathF.Max(0.000001f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), 8 * float.Epsilon);
}
