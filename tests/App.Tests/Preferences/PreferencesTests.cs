using System.Text.RegularExpressions;
using Merovane.Listings;

namespace Merovane.App.Tests;

public sealed class PreferencesTests : IDisposable
{
    private readonly TemporaryFolder folder = new();
    private World world = new();

    public PreferencesTests() => AppPrefs.Open(folder.Path);

    private string StoreFile => Path.Combine(folder.Path, "preferences.json");

    public void Dispose()
    {
        world.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void Every_key_in_the_sources_is_known_as_the_programs_own()
    {
        var sources = Directory.EnumerateFiles(Path.Combine(Repository.Root, "src", "App"), "*.cs", SearchOption.AllDirectories).SelectMany(File.ReadLines);
        var keys = sources.Where(static line => !line.Contains("///"))
            .SelectMany(static line => Regex.Matches(line, "Key = \"([A-Z]\\w*)\"|\"([A-Z]\\w*Key\\d*)\""))
            .Select(static match => match.Groups[1].Value + match.Groups[2].Value).Distinct().ToList();
        Assert.Contains("TranslationLanguageKey", keys);
        Assert.Equal([], keys.Where(static key => !AppPrefs.IsOwnKey(key)));
    }

    [Fact]
    public void Every_kind_of_choice_survives_a_new_start()
    {
        AppPrefs.SetInt("int", -7);
        AppPrefs.SetFloat("float", 0.1f);
        AppPrefs.SetString("text", "ґанок \"1\"\n");
        AppPrefs.SetBool("bool", false);
        AppPrefs.SaveIntList("list", [5, 0, 12]);
        AppPrefs.SaveIntList("none", []);
        AppPrefs.SetString("gone", "soon");
        AppPrefs.DeleteKey("gone");

        StartAgain();
        Assert.Equal(-7, AppPrefs.GetInt("int"));
        Assert.Equal(0.1f, AppPrefs.GetFloat("float"));
        Assert.Equal("ґанок \"1\"\n", AppPrefs.GetString("text"));
        Assert.False(AppPrefs.GetBool("bool", whenAbsent: true));
        Assert.Equal([5, 0, 12], AppPrefs.LoadIntList("list")!);
        Assert.Null(AppPrefs.LoadIntList("none"));
        Assert.False(AppPrefs.HasKey("gone"));
    }

    [Fact]
    public void What_is_absent_or_senseless_reads_as_the_default()
    {
        AppPrefs.SetString("odd", "yes");
        Assert.Equal((0, 0f, ""), (AppPrefs.GetInt("absent"), AppPrefs.GetFloat("absent"), AppPrefs.GetString("absent")));
        Assert.True(AppPrefs.GetBool("odd", whenAbsent: true));
        Assert.Null(AppPrefs.LoadIntList("absent"));
        Assert.Null(AppPrefs.LoadIntList("odd"));
        // A dialog would scroll its choices there and seem empty.
        AppPrefs.SetString("odd", "NaN");
        Assert.Equal(0, AppPrefs.GetFloat("odd"));
        Assert.Equal(SyntaxTheme.Xcode, AppPrefs.GetSyntaxTheme());

        AppPrefs.SetString("CodeHighlightSyntaxThemeKey", "2");
        Assert.Equal(SyntaxTheme.Xcode, AppPrefs.GetSyntaxTheme());
        AppPrefs.SetString("CodeHighlightSyntaxThemeKey", "Obsidian");
        Assert.Equal(SyntaxTheme.Obsidian, AppPrefs.GetSyntaxTheme());
    }

    [Fact]
    public void An_unknown_choice_does_not_outlive_a_new_start()
    {
        AppPrefs.SetString("CodeHighlightSyntaxThemeKey", "obsidian");
        AppPrefs.SetString("ProgrammingLanguageKey", "Cobol");
        Assert.Equal(ProgrammingLanguage.Java, AppPrefs.GetProgrammingLanguageSetting());
        Assert.Throws<InvalidOperationException>(() => AppPrefs.GetProgrammingLanguage());

        StartAgain();
        Assert.Equal(ProgrammingLanguage.Java, AppPrefs.GetProgrammingLanguage());
        Assert.False(AppPrefs.HasKey("CodeHighlightSyntaxThemeKey"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{ \"SortArrayKey\": \"3,1")]
    [InlineData("[1, 2]")]
    public void An_unreadable_file_is_set_aside_and_the_defaults_hold(string content)
    {
        File.WriteAllText(StoreFile, content);
        StartAgain();
        Assert.False(AppPrefs.HasKey("SortArrayKey"));
        Assert.Equal(content, File.ReadAllText(StoreFile + ".unreadable"));

        AppPrefs.SetInt("a", 1);
        StartAgain();
        Assert.Equal(1, AppPrefs.GetInt("a"));
    }

    [Fact]
    public void A_file_that_is_kept_elsewhere_is_read_and_written_there()
    {
        // There it takes a right that few have to make a link.
        if (OperatingSystem.IsWindows())
            return;
        var kept = folder.Write("elsewhere/merovane.json", "\uFEFF{ \"a\": \"1\" }");
        File.CreateSymbolicLink(StoreFile, "elsewhere/merovane.json");
        StartAgain();
        Assert.Equal(1, AppPrefs.GetInt("a"));
        AppPrefs.SetInt("b", 2);
        Assert.Contains("\"b\"", File.ReadAllText(kept));

        // On a new machine the link may come first.
        File.Delete(kept);
        StartAgain();
        AppPrefs.SetInt("c", 3);
        Assert.Contains("\"c\"", File.ReadAllText(kept));
    }

    [Fact]
    public void Nobody_else_on_the_computer_can_read_or_hold_the_choices()
    {
        // There the system keeps the folder of each user closed by itself.
        if (OperatingSystem.IsWindows())
            return;
        var own = Path.Combine(folder.Path, "own");
        new PreferenceStore(own).Set("a", "1");
        Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute, File.GetUnixFileMode(own));
    }

    [Fact]
    public void Programs_that_run_side_by_side_keep_each_others_choices()
    {
        var programs = new PreferenceStore[4];
        Parallel.For(0, 4, program =>
        {
            var store = programs[program] = new(folder.Path);
            for (var i = 0; i < 10; i++)
                store.Set($"{program}.{i}", "here");
        });
        // On a slow disk one may have waited in vain with its last choice. That goes with the next one.
        foreach (var program in programs)
            program.Set("end", "");
        var (one, other) = (new PreferenceStore(folder.Path), new PreferenceStore(folder.Path));
        Assert.All(Enumerable.Range(0, 40), n => Assert.Equal("here", one.Get($"{n / 10}.{n % 10}")));

        // The last choice holds for the next start, whatever else the first program saves after it. That one shows its own until it ends.
        one.Set("same", "old");
        other.Set("same", "new");
        one.Set("another", "");
        one.Set("same", "old");
        Assert.Equal(("old", "new"), (one.Get("same"), new PreferenceStore(folder.Path).Get("same")));
    }

    [Fact]
    public void A_file_that_another_program_holds_for_a_moment_is_read_and_replaced_after_it()
    {
        AppPrefs.SetInt("a", 1);
        HoldForAMoment();
        StartAgain();
        Assert.Equal(1, AppPrefs.GetInt("a"));

        HoldForAMoment();
        AppPrefs.SetInt("b", 2);
        StartAgain();
        Assert.Equal(2, AppPrefs.GetInt("b"));

        void HoldForAMoment()
        {
            var held = new FileStream(StoreFile, FileMode.Open, FileAccess.Read, FileShare.None);
            new Thread(() =>
            {
                Thread.Sleep(20);
                held.Dispose();
            }).Start();
        }
    }

    [Fact]
    public void A_choice_that_cannot_be_saved_still_holds_and_is_saved_with_the_next()
    {
        var blocked = Path.Combine(folder.Path, "blocked");
        File.WriteAllText(blocked, "a file where the folder should be");
        var store = new PreferenceStore(blocked);
        store.Set("first", "1");
        Assert.Equal("1", store.Get("first"));

        File.Delete(blocked);
        store.Set("second", "2");
        Assert.Equal("1", new PreferenceStore(blocked).Get("first"));
    }

    private void StartAgain()
    {
        world.Dispose();
        world = new World();
        AppPrefs.Open(folder.Path);
    }
}
