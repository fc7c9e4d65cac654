namespace Merovane.App.Tests;

public sealed class TextTests : StageTest
{
    private readonly TemporaryFolder folder = new();

    public TextTests() => AppPrefs.Open();

    public override void Dispose()
    {
        base.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void Common_texts_are_there_at_once_and_topic_texts_when_they_are_needed()
    {
        Write("no_translation/common", "<string name='empty'></string><string name='both'>everywhere</string>");
        Write("en/common", "<string name='both'>here</string>");
        Write("en/sort/bubble_sort", "<string name='swap'>Swap</string><string name='swap' language='python'>Swap in Python</string>");
        var loader = Load();
        var calls = 0;
        loader.SubscribeToAllStringsLoaded(() => calls++);
        Assert.Equal(("", "here"), (TextLookup.Get("empty"), TextLookup.Get("both")));
        Assert.False(loader.AllStringsLoaded);
        Assert.Equal("Swap", TextLookup.Get("swap"));
        loader.SubscribeToAllStringsLoaded(() => calls += 10);
        Assert.Equal(11, calls);
        Assert.Equal("Swap", TextLookup.GetForLanguage("swap", ProgrammingLanguage.Java));
        Assert.Equal("Swap in Python", TextLookup.GetForLanguage("swap", ProgrammingLanguage.Python));
        Assert.Equal(["here", "Swap", "Swap in Python"], loader.GetAllCachedValues(TranslationLanguage.English).Skip(1));
        Assert.Equal("Cache Stats: 4 entries, 0.00 MB (Strings: 3, Language-specific: 1)", loader.GetCacheStats());
        Assert.Equal("[swap|python] = Swap in Python", loader.GetCacheAsStringList()[^1]);
        AssertMissing("Resource name cannot be null or empty", () => TextLookup.GetPlain(""));
        AssertMissing("String resource not found: no (language: java)", () => TextLookup.GetForLanguage("no", ProgrammingLanguage.Java));
    }

    [Fact]
    public void A_new_language_replaces_all_texts_and_what_was_still_being_read()
    {
        Write("en/common", "<string name='yes'>Yes</string>");
        Write("en/ds/stack", "<string name='push'>Push</string><string name='only'>Only here</string>");
        Write("de_DE/common", "<string name='yes'>Ja</string>");
        Write("de_DE/about_the_app", "<string name='about'>Über</string>");
        Write("de_DE/ds/stack", "<string name='push'>Ablegen</string>");
        var loader = Load();
        var (completed, heard) = (0, new List<string>());
        loader.OnAllStringsLoaded += () => completed++;
        var manager = LocalizationManager.Instance!;
        manager.OnLanguageChanged += language => heard.Add($"{language} {TextLookup.Get("yes")} {TextLookup.Get("about")}");

        manager.SetLanguage(TranslationLanguage.German);
        Assert.Equal(["German Ja Über"], heard);
        Assert.Equal("German", AppPrefs.GetString("TranslationLanguageKey"));
        World.TickUntil(() => loader.AllStringsLoaded);
        Ticks(5);
        Assert.Equal(("Ablegen", 1), (TextLookup.Get("push"), completed));
        AssertMissing("String resource not found: only", () => TextLookup.Get("only"));
    }

    [Theory]
    [InlineData("German", "Ja")]
    [InlineData("german", "Yes")]
    [InlineData("4", "Yes")]
    public void The_stored_language_is_found_by_its_exact_name(string stored, string text)
    {
        Write("en/common", "<string name='yes'>Yes</string>");
        Write("de_DE/common", "<string name='yes'>Ja</string>");
        AppPrefs.SetString("TranslationLanguageKey", stored);
        Load();
        Assert.Equal(text, TextLookup.Get("yes"));
    }

    [Theory]
    [InlineData("a &lt; b &amp;&amp; c", "a < b && c")]
    [InlineData("a &amp;lt; b", "a &lt; b")]
    [InlineData("&foo; stays, &name; does not", "&foo; stays, Merovane does not")]
    [InlineData("&marked;", "<b>bold &lost;</b>")]
    [InlineData("<b>one</b> <b>two</b>\n  three", "<b>one</b> <b>two</b>\n  three")]
    [InlineData("<![CDATA[a < b]]>", "<![CDATA[a < b]]>")]
    [InlineData("&secret;", "")]
    public void A_text_keeps_its_markup_and_unfolds_its_references(string written, string read)
    {
        var secret = folder.Write("secret", "nobody's business");
        folder.Write("en/common.xml", $"""
            <?xml version="1.0"?>
            <!DOCTYPE resources [
              <!ENTITY name "Merovane"> <!ENTITY marked "<b>bold &lost;</b>"> <!ENTITY secret SYSTEM "file://{secret}">
            ]>
            <resources><group><string name="text">too deep</string></group><string>nameless</string><string name="text">{written}</string></resources>
            """);
        Load();
        Assert.Equal(read, TextLookup.GetPlain("text"));
    }

    [Theory]
    [InlineData("<resources><string name='text'>not closed</resources>")]
    [InlineData("<resources><string name='text'>a < b</string></resources>")]
    [InlineData("""
        <!DOCTYPE resources [ <!ENTITY a "aaaaaaaaaa"> <!ENTITY b "&a;&a;&a;&a;&a;&a;&a;&a;&a;&a;"> <!ENTITY c "&b;&b;&b;&b;&b;&b;&b;&b;&b;&b;">
        <!ENTITY d "&c;&c;&c;&c;&c;&c;&c;&c;&c;&c;"> <!ENTITY e "&d;&d;&d;&d;&d;&d;&d;&d;&d;&d;"> <!ENTITY f "&e;&e;&e;&e;&e;&e;&e;&e;&e;&e;">
        <!ENTITY g "&f;&f;&f;&f;&f;&f;&f;&f;&f;&f;"> <!ENTITY h "&g;&g;&g;&g;&g;&g;&g;&g;&g;&g;"> ]>
        <resources><string name="text">&h;</string></resources>
        """)]
    [InlineData("")]
    public void A_broken_file_costs_only_its_own_texts(string content)
    {
        folder.Write("en/common.xml", content);
        folder.Write("en/ds/queue.xml", content);
        Write("en/ds/stack", "<string name='push'>Push</string>");
        var loader = Load();
        World.TickUntil(() => loader.AllStringsLoaded);
        Assert.Equal("Push", TextLookup.Get("push"));
        AssertMissing("String resource not found: text", () => TextLookup.Get("text"));
    }

    [Theory]
    [InlineData("<![CDATA[a < b]]>", "a < b")]
    [InlineData("<code>x</code>", "<color=#1c5a8c>x</color>")]
    [InlineData("<section_title>T</section_title>", "<b><color=#20639b>T</b></color>")]
    [InlineData("<ind>a</ind><indent>b</indent>", "<indent=3%>a</indent><line-indent=6%>b</line-indent>")]
    [InlineData("<c>i</c>", "<mark=#4444441a><size=90%><color=#202020><font=\"JetBrainsMono-Regular SDF\">i</font></color></size></mark>")]
    [InlineData("<c1>i</c1><c2>j</c2>", "<size=100%><color=#202020><font=\"Inconsolata-Regular SDF\">i</font></color></size><size=95%><color=#202020><font=\"OpenSans-Regular SDF\">j</font></color></size>")]
    [InlineData("<st>a</st><size75>b</size75><size90>c</size90><size120>d</size120>", "<size=110%><b><color=#494646>a</color></b></size><size=75%>b</size><size=90%>c</size><size=120%>d</size>")]
    [InlineData("<mark>m</mark><no_translate>n</no_translate><unknown>u</unknown>", "<mark=#e6e60b4D>m</mark>n<unknown>u</unknown>")]
    [InlineData("<message_warning>w</message_warning><message_ok>o</message_ok><version>v</version>", "<color=#ed553b>w</color><color=#098803>o</color><b><color=#87a322>v</color></b>")]
    public void Markup_becomes_renderer_tags(string written, string shown) => Assert.Equal(shown, RichTextMarkup.Convert(written));

    [Fact]
    public void A_message_is_put_into_words_when_it_is_shown()
    {
        Write("en/common", "<string name='count'>{0} of <code>{1:F2}</code></string><string name='count' language='python'>{0}</string><string name='braces'>{x}</string>");
        Load();
        var message = new LocalizedMessage("count", 3, 7.5);
        Assert.Equal("3 of <color=#1c5a8c>7.50</color>", message.BuildMessage());
        AppPrefs.SetString("ProgrammingLanguageKey", "Python");
        Assert.Equal("3", message.BuildMessage());
        Assert.Equal("3 of <code>1.00</code>", TextLookup.FormatPlain("count", 3, 1));
        Assert.Equal("{x}", new LocalizedMessage("braces").BuildMessage());
        Assert.Equal("", new LocalizedMessage("").BuildMessage());
    }

    [Theory]
    [InlineData(TranslationLanguage.English, "", "", "")]
    [InlineData(TranslationLanguage.English, "A", "A", "A")]
    [InlineData(TranslationLanguage.English, "A B C", "A, B, C", "A, B and C")]
    [InlineData(TranslationLanguage.Spanish, "Ir Au Ag", "Ir, Au, Ag", "Ir, Au y Ag")]
    [InlineData(TranslationLanguage.Spanish, "Au Ir", "Au, Ir", "Au e Ir")]
    [InlineData(TranslationLanguage.Korean, "A B C", "A, B, C", "A, B, C")]
    [InlineData(TranslationLanguage.Japanese, "A B C", "A、B、C", "A、B、C")]
    [InlineData(TranslationLanguage.ChineseSimplified, "A B", "A、B", "A 和 B")]
    [InlineData(TranslationLanguage.ChineseSimplified, "A B C", "A、B、C", "A、B 和 C")]
    public void Each_language_joins_texts_and_counts_in_its_own_way(TranslationLanguage language, string names, string listed, string told)
    {
        World.Root.Add(new SceneObject("Words") { Components = [new LocalizationManager(), new StringXmlLoader()] });
        LocalizationManager.Instance!.SetLanguage(language);
        var items = names.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Assert.Equal((listed, told), (TextList.JoinWithCommas(items), TextList.JoinWithConjunction(items)));
        Assert.Equal(language == TranslationLanguage.English ? "2nd" : "2", TextLookup.IndexText(2));
    }

    private static void AssertMissing(string message, Action lookup)
    {
        var failure = Assert.Throws<ArgumentException>("resName", lookup);
        Assert.StartsWith(message, failure.Message);
    }

    private void Write(string file, string entries) => folder.Write(file + ".xml", $"<resources>{entries}</resources>");

    private StringXmlLoader Load()
    {
        var loader = new StringXmlLoader { Folder = folder.Path };
        World.Root.Add(new SceneObject("Words") { Components = [new LocalizationManager(), loader] });
        return loader;
    }
}
