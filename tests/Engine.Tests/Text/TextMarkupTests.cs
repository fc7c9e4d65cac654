namespace Merovane.Engine.Tests;

public sealed class TextMarkupTests
{
    private static readonly TextStyle Style = new("Lora-Regular SDF", 24);

    [Theory]
    [InlineData("<b><color=#FF0000>a</b>b</color>c", "<b><color=#FF0000>a</color></b><color=#FF0000>b</color>c")]
    [InlineData("<color=#FF0000>a<color=#00FF00>b</color>c</color>", "<color=#FF0000>a</color><color=#00FF00>b</color><color=#FF0000>c</color>")]
    [InlineData("<size=50%>a<size=120%>b</size>c</size>d", "<size=50%>a</size><size=120%>b</size><size=50%>c</size>d")]
    [InlineData("<color=\"#FF0000\">a</color></color></b>b", "<color=#FF0000FF>a</color>b")]
    [InlineData("a\n<indent=10%>b</indent>", "a\n<line-indent=10%>b</line-indent>")]
    [InlineData("<font=\"OpenSans-Regular SDF\"><b>a</font>a</b>", "<font=\"OpenSans-Bold SDF\">a</font><font=\"Lora-Bold SDF\">a</font>")]
    [InlineData("a\n<b></b>\u0301b", "a\n\u0301b")]
    public void Tags_close_by_kind_and_are_written_in_several_ways(string text, string same)
    {
        var fonts = TextPicture.Fonts();

        Assert.Equal(new TextPicture(fonts.Layout(same, Style, 200)).Pixels, new TextPicture(fonts.Layout(text, Style, 200)).Pixels);
    }

    [Theory]
    [InlineData("List<Integer> a = new ArrayList<>();")]
    [InlineData("i < n && a > b")]
    [InlineData("<color=red><size><B></code><font=x>")]
    public void Other_angle_brackets_are_text(string text)
    {
        var fonts = TextPicture.Fonts();

        Assert.Equal(text, TextMarkup.Strip(text));
        Assert.Equal(fonts.Layout(text, Style with { IsPlain = true }).Width, fonts.Layout(text, Style).Width);
    }

    [Fact]
    public void In_code_only_colours_and_italics_are_markup()
    {
        var fonts = TextPicture.Fonts();

        Assert.Equal("Map<b> m", TextMarkup.Strip("<color=#FF0000>Map<b></color> <i>m</i>", isCode: true));
        Assert.Equal(
            fonts.Layout("Map<b> m</b>", Style with { IsPlain = true }).Width,
            fonts.Layout("<mark=#FF0000>Map<b></mark> m</b>", Style with { IsCode = true }).Width);
    }

    [Fact]
    public void Plain_text_shows_its_tags_and_stripped_text_has_none()
    {
        const string Marked = "<mark=#4444441a><size=90%>a\n<i>x</i> < y</size></mark>";
        var fonts = TextPicture.Fonts();

        Assert.Equal("a\nx < y", TextMarkup.Strip(Marked));
        Assert.True(fonts.Layout(Marked, Style with { IsPlain = true }).Width > fonts.Layout(Marked, Style).Width * 5);
    }

    [Fact]
    public void A_mark_lies_behind_its_words_on_every_line()
    {
        var fonts = TextPicture.Fonts();
        var layout = fonts.Layout("<mark=#00000040>one\ntwo</mark>", Style);

        var bare = new TextPicture(fonts.Layout("one\ntwo", Style)).Ink;
        var marked = new TextPicture(layout).Ink;

        Assert.InRange(bare.Left - marked.Left, 1, 6);
        Assert.InRange(bare.Top - marked.Top, 4, 14);
        Assert.InRange(marked.Bottom, 150 + layout.Height - 6, 151 + layout.Height);
    }
}
