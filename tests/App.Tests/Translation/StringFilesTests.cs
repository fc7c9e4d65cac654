using System.Text.RegularExpressions;
using System.Xml.Linq;
using Merovane.Listings;

namespace Merovane.App.Tests;

/// <summary>
/// Holds the string files together. A key is any text in the sources that looks like "bubble_sort_swap",
/// whatever is looked up by name, and the beginning of a key that is put together, "bubble_sort_{step}".
/// </summary>
public sealed partial class StringFilesTests : StageTest
{
    // Texts that are rightly the same as in English.
    private static readonly string[] SameAsEnglish =
    [
        "dialog_ok", "hs_array", "game_title_array", "hs_union_find", "game_title_union_find", "game_menu_code", "code_panel_title",
        "about_version", "sort_caption_minimum", "sort_caption_pivot", "bracket_less_than_pivot", "bracket_less_or_equal_pivot",
        "bracket_greater_than_pivot_or_equal", "caption_start", "array_picture_linear", "array_picture_indices",
        "tree_insertion_progress", "avl_info_rotation_title",
        "stack_button_push", "stack_button_pop", "queue_button_enqueue", "queue_button_dequeue",
        "constructor_kind_dijkstra", "constructor_kind_bellman_ford", "hash_table_info_dialog_tab_name_3",
        "constructor_switch_prim", "constructor_switch_kruskal",
        "list_comma",
        "uf_button_union", "uf_union_tab", "uf_find_tab", "union_operation_label", "find_operation_label",
        "union_operations_activity_item", "find_operations_activity_item",
    ];

    // Their names of files look like keys.
    private static readonly string[] SourcesWithoutKeys = ["StringXmlLoader.cs", "RemoteConfigsManager.cs"];

    private static readonly string Strings = Path.Combine(AppContext.BaseDirectory, "Resources", "Strings");

    [Fact]
    public void Every_key_that_the_program_asks_for_is_there_and_no_other()
    {
        var written = ReadFolder("no_translation").Concat(ReadFolder("en")).Select(entry => entry.Key).ToHashSet();
        var sources = ReadSources().ToList();
        var texts = sources.SelectMany(source => AnyText().Matches(source)).Select(match => match.Groups[1].Value).ToHashSet();
        var asked = texts.Where(text => Key().IsMatch(text))
            .Concat(sources.SelectMany(source => LookUp().Matches(source)).Select(match => match.Groups[1].Value)).ToHashSet();
        var beginnings = texts.Select(text => KeyBeginning().Match(text)).Where(match => match.Success).Select(match => match.Groups[1].Value).ToList();

        None("No text is written for", asked.Except(written));
        None("No key begins with", beginnings.Where(beginning => !written.Any(key => key.StartsWith(beginning))));
        None("Nobody asks for", written.Where(key => !texts.Contains(key) && !beginnings.Any(key.StartsWith)));
    }

    [Theory]
    [InlineData("pt_BR")]
    [InlineData("es")]
    [InlineData("uk")]
    [InlineData("de_DE")]
    [InlineData("fr_FR")]
    [InlineData("pl_PL")]
    [InlineData("ko")]
    [InlineData("ja")]
    [InlineData("zh_CN")]
    public void A_translation_is_complete_and_keeps_placeholders_and_markup(string language)
    {
        var english = ReadFolder("en").ToDictionary(entry => entry.Key + entry.Variant, entry => entry.Text);
        var translated = ReadFolder(language).ToDictionary(entry => entry.Key + entry.Variant, entry => entry.Text);
        None("English does not know", translated.Keys.Except(english.Keys));
        None("Other placeholders or markup than in English", Keys(entry => !Frame(entry.Value).SetEquals(Frame(english[entry.Key]))));
        None("Unknown markup", Keys(entry => Element().Matches(entry.Value).Any(element => !IsKnown(element.Groups[1].Value))));
        None("Not translated", english.Keys.Except(translated.Keys));
        None("Left in English", Keys(entry => entry.Value == english[entry.Key] && !SameAsEnglish.Contains(entry.Key)));

        IEnumerable<string> Keys(Func<KeyValuePair<string, string>, bool> fault) => translated.Where(fault).Select(entry => entry.Key);
    }

    // Formulas stay whole in every language. French keeps a blank before its high signs, Polish and Ukrainian leave no word of one letter at the end of a line, and Ukrainian begins none with б or ж.
    [Theory]
    [InlineData(@"O\([^)]* |[\dn)] [+·−/] ")]
    [InlineData(" [:;!?»]|« ", TranslationLanguage.French)]
    [InlineData(@"(?<![\w’])[AIOUWZaiouwz] ", TranslationLanguage.Polish)]
    [InlineData(@"(?<![\w’])[АВЗІЙОУЯавзійоуя] | —| (?:би?|же?)\b", TranslationLanguage.Ukrainian)]
    public void No_line_can_end_where_it_must_not(string parted, TranslationLanguage? only = null) => None("Needs no-break spaces", Enum.GetValues<TranslationLanguage>()
        .Where(language => only is null || language == only)
        .SelectMany(language => ReadFolder(StringXmlLoader.FolderOf(language)).SelectMany(entry => Regex.Matches(entry.Text, $".{{0,9}}(?:{parted}).{{0,9}}").Select(place => $"{language} {entry.Key} \"{place}\""))));

    [Fact]
    public void The_fonts_show_every_letter_of_every_text()
    {
        foreach (var language in Enum.GetValues<TranslationLanguage>())
        {
            string[] far = language < TranslationLanguage.Korean ? [] : [FontKeyStrings.ValueOf((FontAssetKey)(language - TranslationLanguage.Korean))];
            FontFace[] fallbacks = [Font("Symbols-Regular SDF"), Font("Marks-Regular SDF"), .. far.Select(name => Font($"OnDemand/{name}"))];
            // A space has its width without a glyph.
            var letters = ReadFolder(StringXmlLoader.FolderOf(language)).SelectMany(entry => entry.Text).Where(letter => !char.IsWhiteSpace(letter)).ToHashSet();
            foreach (var own in new[] { "OpenSans-SemiBold SDF", "Lora-Regular SDF" })
                None($"{own} and its fallbacks lack for {language}", letters.Where(letter => !Font(own).Has(letter) && !fallbacks.Any(font => font.Has(letter))).Select(letter => $"{letter}"));
        }

        static FontFace Font(string name) => FontFace.FromFile(Path.Combine(FontFolder, name + ".ttf"));
    }

    [Fact]
    public void The_dialog_that_loads_a_font_and_the_cards_behind_it_can_be_read_before_it_is_there()
    {
        var fonts = MerovaneApp.OpenFonts(new AppOptions { Platform = new RecordingPlatform() });
        foreach (var language in new[] { "ko", "ja", "zh_CN" })
        {
            var letters = ReadFolder(language).Where(static entry => entry.Key.StartsWith("font_loader_") || entry.Key.StartsWith("hs_") || entry.Key is "dialog_cancel" or "message_close").SelectMany(static entry => entry.Text);
            None($"Run tools/prepare_fonts.py, the small fonts lack for {language}", letters.Where(letter => letter > '\u2E7F' && !fonts.Fallbacks.Any(font => font.Has(letter))).Select(static letter => $"{letter}"));
        }
    }

    [Fact]
    public void The_program_reads_every_file_that_is_there()
    {
        AppPrefs.Open();
        World.Root.AddAll([new LocalizationManager(), new StringXmlLoader()]);
        foreach (var language in Enum.GetValues<TranslationLanguage>())
        {
            LocalizationManager.Instance.SetLanguage(language);
            World.TickUntil(() => StringXmlLoader.Instance.AllStringsLoaded);
            var written = ReadFolder("no_translation").Count + ReadFolder(StringXmlLoader.FolderOf(language)).Count;
            Assert.Equal(written, StringXmlLoader.Instance.GetAllCachedValues().Count());
        }
    }

    private static void None(string fault, IEnumerable<string> keys)
    {
        var found = string.Join(", ", keys);
        Assert.True(found == "", $"{fault}: {found}");
    }

    /// <summary>What a translation may not change.</summary>
    private static HashSet<string> Frame(string text) =>
        Placeholder().Matches(text).Concat(Element().Matches(text)).Select(match => match.Value).ToHashSet();

    private static bool IsKnown(string element) => element == "b" || !RichTextMarkup.Convert($"<{element}>").Contains($"<{element}>");

    private static List<(string Key, string? Variant, string Text)> ReadFolder(string name) =>
        new DirectoryInfo(Path.Combine(Strings, name)).EnumerateFiles("*.xml", SearchOption.AllDirectories)
            .SelectMany(file => XDocument.Load(file.FullName, LoadOptions.PreserveWhitespace).Root!.Elements("string"))
            .Select(entry => (entry.Attribute("name")!.Value, entry.Attribute("language")?.Value, string.Concat(entry.Nodes()))).ToList();

    private static IEnumerable<string> ReadSources() =>
        new DirectoryInfo(Path.Combine(Repository.Root, "src", "App")).EnumerateFiles("*.cs", SearchOption.AllDirectories)
            .Where(file => !SourcesWithoutKeys.Contains(file.Name))
            .Select(file => File.ReadAllText(file.FullName));

    [GeneratedRegex("\"([^\"\\\\\r\n]*)\"")]
    private static partial Regex AnyText();

    [GeneratedRegex("^[a-z][a-z0-9]*(_[a-zA-Z0-9]+)+$")]
    private static partial Regex Key();

    [GeneratedRegex("^([a-z][a-z0-9_]*_)({|$)")]
    private static partial Regex KeyBeginning();

    [GeneratedRegex("(?:TextLookup\\.\\w+|new LocalizedMessage)\\(\"([^\"{]+)\"")]
    private static partial Regex LookUp();

    [GeneratedRegex(@"{\d+[^}]*}")]
    private static partial Regex Placeholder();

    [GeneratedRegex("<([a-z][a-z0-9_]*)[^>]*>")]
    private static partial Regex Element();
}
