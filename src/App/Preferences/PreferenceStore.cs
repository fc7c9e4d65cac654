using System.Diagnostics;
using System.Text.Json;

namespace Merovane.App;

/// <summary>
/// Texts by key in one file that is always whole: it is replaced, never written over,
/// and what another running program has stored meanwhile is kept there. Each goes on with its own choices.
/// </summary>
public sealed class PreferenceStore
{
    private readonly string? file;
    private readonly Dictionary<string, string?> unsaved = [];
    private Dictionary<string, string> values = [];

    /// <summary>Opens the store of a folder; without one it lives as long as the program.</summary>
    public PreferenceStore(string? folder)
    {
        if (folder is null)
            return;
        file = Path.Combine(folder, "preferences.json");
        Guard(() =>
        {
            if (Read() is { } stored)
                values = stored;
            else
                Save();
        });
    }

    /// <summary>The program's own folder among the settings of this user; none where the system knows no place for them.</summary>
    public static string? UserFolder
    {
        get
        {
            var settings = Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.DoNotVerify);
            return settings == "" ? null : Path.Combine(settings, "Merovane");
        }
    }

    public string? Get(string key) => values.GetValueOrDefault(key);

    /// <summary>Stores a text, or removes the key where there is none, and saves. What changes nothing waits for no disk, and takes back no choice of another program.</summary>
    public void Set(string key, string? value)
    {
        if (value == Get(key))
            return;
        unsaved[key] = value;
        Apply(key, value, values);
        if (file is not null)
            Guard(Save);
    }

    private static void Apply(string key, string? value, Dictionary<string, string> to)
    {
        if (value is null)
            to.Remove(key);
        else
            to[key] = value;
    }

    // A choice that cannot be saved now holds while the program runs and is saved with the next one.
    private static void Guard(Action work)
    {
        try
        {
            work();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            AppLog.Error($"Preferences: {failure.Message}");
        }
    }

    private void Save()
    {
        CreateFolder(Path.GetDirectoryName(file)!);
        using var held = Insist(() => new FileStream(file + ".lock", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
        var merged = Read();
        if (merged is null)
        {
            File.Copy(file!, file + ".unreadable", overwrite: true);
            merged = [];
        }
        foreach (var (key, value) in unsaved)
            Apply(key, value, merged);
        Write(merged);
        unsaved.Clear();
    }

    /// <summary>For this user alone: others on the same computer could read the file, and who can read it can also hold it for ever.</summary>
    private static void CreateFolder(string folder)
    {
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(folder);
        else
            Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }

    /// <summary>
    /// Tries again while another program holds the file, for half a second at most: one that saves,
    /// and on Windows also one that reads, a virus scanner for example. A server that is out of reach takes seconds to refuse.
    /// </summary>
    private static T Insist<T>(Func<T> use)
    {
        for (var waited = Stopwatch.StartNew(); ;)
            try
            {
                return use();
            }
            catch (Exception refusal) when (waited.ElapsedMilliseconds < 500 && IsHeld(refusal))
            {
                Thread.Sleep(5);
            }
    }

    // Windows calls it a missing right when a file in use is to be replaced.
    private static bool IsHeld(Exception refusal) => refusal is IOException and not (FileNotFoundException or DirectoryNotFoundException)
        || (refusal is UnauthorizedAccessException && OperatingSystem.IsWindows());

    /// <summary>What is stored; null where the file makes no sense.</summary>
    private Dictionary<string, string>? Read()
    {
        try
        {
            using var content = JsonDocument.Parse(Insist(() => File.ReadAllText(file!)));
            return content.RootElement.EnumerateObject().ToDictionary(entry => entry.Name, entry => entry.Value.ToString());
        }
        catch (Exception failure) when (failure is FileNotFoundException or DirectoryNotFoundException)
        {
            // Nothing has been stored yet, here or where a link leads.
            return [];
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException or ArgumentException)
        {
            return null;
        }
    }

    private void Write(Dictionary<string, string> content)
    {
        // Some people keep all their settings in one place, with a link here.
        var place = File.Exists(file) ? File.ResolveLinkTarget(file, returnFinalTarget: true)?.FullName ?? file : file!;
        var next = place + ".new";
        using (var stream = File.Create(next))
        using (var writer = new Utf8JsonWriter(stream, new() { Indented = true }))
        {
            writer.WriteStartObject();
            foreach (var (key, value) in content)
                writer.WriteString(key, value);
            writer.WriteEndObject();
            writer.Flush();
            // Or the new name may reach the disk before the content, and an empty file is all that a power cut leaves.
            stream.Flush(flushToDisk: true);
        }
        Insist(() =>
        {
            File.Move(next, place, overwrite: true);
            return place;
        });
    }
}
