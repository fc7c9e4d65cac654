namespace Merovane.Engine.Tests;

public sealed class LineBreakTests
{
    private static readonly TextStyle Style = new("OpenSans-Regular SDF", 20);

    /// <summary>The text gets the room that its first part needs, then must part as shown.</summary>
    [Theory]
    [InlineData("one two", " three", "one two\nthree")]
    [InlineData("one ", "two", "one\ntwo")]
    [InlineData("take left-", "hand", "take left-\nhand")]
    [InlineData("take n-", "1", "take\nn-1")]
    [InlineData("take 5\u00A0", "kg", "take\n5\u00A0kg")]
    [InlineData("mot quoi ", "?", "mot\nquoi ?")]
    [InlineData("all are 0 or ", "1. If", "all are 0\nor 1. If")]
    [InlineData("Donau", "dampf", "Donau\ndampf")]
    [InlineData("中文中文", "。中", "中文中\n文。中")]
    [InlineData("中文「", "中", "中文\n「中")]
    [InlineData("ソソ", "ート", "ソ\nソー\nト")]
    [InlineData("中文abc", "中", "中文abc\n中")]
    [InlineData("左の値のほうがもっと大きいので交換しま", "す。", "左の値のほうがもっと大きいので\n交換します。")]
    [InlineData("もう正しい位置にあるので、そのま", "ま。", "もう正しい位置にあるので、\nそのまま。")]
    [InlineData("頂点を訪問しま", "した。", "頂点を訪問\nしました。")]
    [InlineData("これより小さい値はあ", "りません。", "これより小さい値は\nありません。")]
    [InlineData("先に来なければな", "りません。", "先に来なければ\nなりません。")]
    [InlineData("コードを読ん", "で見る。", "コードを\n読んで見る。")]
    [InlineData("栈空了，搜索就结", "束。", "栈空了，搜索就\n结束。")]
    [InlineData("答えを待っ", "て", "答えを\n待って")]
    [InlineData("値の数は全部で7", "個", "値の数は全部で\n7個")]
    [InlineData("一共有 7 ", "个", "一共有\n7 个")]
    [InlineData("버블 정렬", "을", "버블\n정렬을")]
    [InlineData("정렬", "을", "정렬\n을")]
    public void Lines_end_where_a_reader_expects_it(string first, string rest, string lines)
    {
        var fonts = TextPicture.Fonts();
        fonts.AddFallback(OnDemand(first[0] is >= '가' ? "KR" : "JP"));
        var room = fonts.Layout(first, Style).Width;

        Assert.Equal(fonts.Layout(lines, Style).Lines, fonts.Layout(first + rest, Style, Math.Max(room, 20)).Lines);
    }

    [Theory]
    [InlineData("中。「中", 3.5f)]
    [InlineData("中」、中", 3.5f)]
    [InlineData("中、中「", 4)]
    public void Punctuation_that_meets_shares_its_gap(string text, float widthInLetters)
    {
        var fonts = TextPicture.Fonts();
        fonts.AddFallback(OnDemand("JP"));

        Assert.Equal(widthInLetters * Style.Size, fonts.Layout(text, Style).Width, 3);
    }

    [Fact]
    public void Indents_follow_the_width_and_reach_the_right_lines()
    {
        var fonts = TextPicture.Fonts();

        var block = fonts.Layout("<indent=10%>one two three four five six", Style, 200);
        var paragraph = fonts.Layout("<line-indent=10%>one two three four five six\nseven", Style, 200);

        Assert.Equal([20, 20], block.Lines.Select(line => line.Left));
        Assert.Equal([20, 0, 20], paragraph.Lines.Select(line => line.Left));
    }

    [Fact]
    public void Code_goes_on_further_in_than_its_line_begins()
    {
        const float Letter = 12;
        var code = new TextStyle("JetBrainsMono-Regular SDF", 20) { WrapIndent = 1.2f };

        var layout = TextPicture.Fonts().Layout("for\n  if ab == cd:\n    go(abcde, b)", code, 11 * Letter);

        Assert.Equal([0, 0, 4 * Letter, 0, 5.5f * Letter], layout.Lines.Select(line => line.Left));
    }

    private static FontFace OnDemand(string country) =>
        FontFace.FromFile(Path.Combine(TextPicture.FontFolder, "OnDemand", $"NotoSans{country}-Regular SDF.ttf"));
}
