namespace Merovane.Engine.Tests;

public sealed class FontLibraryTests
{
    private static readonly TextStyle Style = new("Lora-SemiBold SDF", 30);

    [Theory]
    [InlineData("", "Größe, œuvre, ¿cuál?, não, żółć ⌊n⌋ ≤ √n")]
    [InlineData("", "Сортування її ґудзиків")]
    [InlineData("NotoSansKR", "버블 정렬은 이웃한 값을 뷁")]
    [InlineData("NotoSansJP", "隣り合う値を比べ、バブルソート。")]
    [InlineData("NotoSansSC", "比较相邻的两个值，冒泡排序。")]
    public void Every_language_finds_its_characters(string onDemand, string text)
    {
        var fonts = TextPicture.Fonts();
        if (onDemand != "")
            fonts.AddFallback(FontFace.FromFile(Path.Combine(TextPicture.FontFolder, "OnDemand", onDemand + "-Regular SDF.ttf")));

        Assert.All(text, character => Assert.Contains(fonts.Fallbacks, face => face.Has(character)));
    }

    [Fact]
    public void A_fallback_font_shows_at_once_and_goes_without_a_trace()
    {
        var fonts = TextPicture.Fonts();
        var korean = FontFace.FromFile(Path.Combine(TextPicture.FontFolder, "OnDemand", "NotoSansKR-Regular SDF.ttf"));
        var changes = 0;
        fonts.Changed += () => changes++;
        var without = fonts.Layout("정렬 O(n)", Style);
        Assert.Same(without, fonts.Layout("정렬 O(n)", Style with { }));
        // A long time ago, as it were.
        for (var i = 0; i < 1000; i++)
            fonts.Layout($"{i}", Style);

        fonts.AddFallback(korean);
        fonts.AddFallback(korean);
        var with = new TextPicture(fonts.Layout("정렬 O(n)", Style)).Pixels;
        fonts.RemoveFallback(korean);

        Assert.Equal(2, changes);
        Assert.NotEqual(new TextPicture(without).Pixels, with);
        Assert.Equal(new TextPicture(without).Pixels, new TextPicture(fonts.Layout("정렬 O(n)", Style)).Pixels);
    }

    [Fact]
    public void Code_keeps_its_columns_and_shows_operators_as_typed()
    {
        var fonts = TextPicture.Fonts();
        var code = new TextStyle("JetBrainsMono-Regular SDF", 20);

        Assert.Equal(fonts.Layout("aaaaaaaa", code).Width, fonts.Layout("-> != fi", code).Width, 3);
        Assert.Equal(new TextPicture(fonts.Layout("-<size=100%>></size>", code)).Pixels, new TextPicture(fonts.Layout("->", code)).Pixels);
    }

    [Fact]
    public void A_font_that_was_out_of_reach_is_found_as_soon_as_it_is_back()
    {
        var folder = Directory.CreateTempSubdirectory("merovane-fonts-");
        try
        {
            var fonts = new FontLibrary(folder.FullName);
            Assert.Throws<FileNotFoundException>(() => fonts.Layout("a", Style));

            File.Copy(Path.Combine(TextPicture.FontFolder, "Lora-SemiBold SDF.ttf"), Path.Combine(folder.FullName, "Lora-SemiBold SDF.ttf"));
            Assert.True(fonts.Layout("a", Style).Width > 0);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    [Fact]
    public void A_missing_or_broken_font_names_itself()
    {
        var fonts = TextPicture.Fonts();
        var file = Path.Combine(Path.GetTempPath(), $"Broken-{Guid.NewGuid():N} SDF.ttf");
        File.WriteAllText(file, "<html>");
        try
        {
            Assert.Contains("Nowhere-Bold SDF", Assert.Throws<FileNotFoundException>(() => fonts.Layout("a", new TextStyle("Nowhere-Bold SDF", 20))).Message);
            Assert.Contains("Broken-", Assert.Throws<InvalidDataException>(FontFace.FromFile(file).Load).Message);
        }
        finally
        {
            File.Delete(file);
        }
    }
}
