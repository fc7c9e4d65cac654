using System.Globalization;

namespace Merovane.App;

/// <summary>The choices that outlive the program, each under a key of its own and saved as soon as it is made.</summary>
public static partial class AppPrefs
{
    private static PreferenceStore Store => World.Current.Service<PreferenceStore>();

    /// <summary>Gives the current world the choices kept in a folder, or none that last.</summary>
    public static void Open(string? folder = null)
    {
        World.Current.Provide(new PreferenceStore(folder));
        ForgetUnknownChoices();
    }

    public static bool HasKey(string key) => Store.Get(key) is not null;

    public static int GetInt(string key) =>
        int.TryParse(Store.Get(key), CultureInfo.InvariantCulture, out var value) ? value : 0;

    public static void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public static float GetFloat(string key) =>
        float.TryParse(Store.Get(key), CultureInfo.InvariantCulture, out var value) && float.IsFinite(value) ? value : 0;

    public static void SetFloat(string key, float value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public static string GetString(string key) => Store.Get(key) ?? "";

    public static void SetString(string key, string value) => Store.Set(key, value);

    public static bool GetBool(string key, bool whenAbsent) => Store.Get(key) switch
    {
        "1" => true,
        "0" => false,
        _ => whenAbsent,
    };

    public static void SetBool(string key, bool value) => SetString(key, value ? "1" : "0");

    /// <summary>The member whose name is stored, compared letter by letter.</summary>
    public static T GetChoice<T>(string key, T whenAbsent) where T : struct, Enum
    {
        if (Store.Get(key) is not { } name)
            return whenAbsent;
        foreach (var choice in Enum.GetValues<T>())
            if (choice.ToString() == name)
                return choice;
        return whenAbsent;
    }

    public static void SetChoice<T>(string key, T choice) where T : struct, Enum => SetString(key, choice.ToString());

    /// <summary>Removes a name that no member has, as another version may have stored it.</summary>
    public static void ForgetUnknownChoice<T>(string key) where T : struct, Enum
    {
        if (HasKey(key) && !Enum.GetNames<T>().Contains(GetString(key)))
            DeleteKey(key);
    }

    public static void DeleteKey(string key) => Store.Set(key, null);
}
