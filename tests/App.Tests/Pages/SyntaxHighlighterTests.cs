using System.Text.RegularExpressions;
using Merovane.Listings;

namespace Merovane.App.Tests;

public sealed class SyntaxHighlighterTests
{
    // «0:int» stands for the text "int" in the colour with the placeholder 0.
    [Theory]
    [InlineData("int n = 10;", "«0:int» n = «1:10»;")]
    [InlineData("return null;", "«0:return» «5:null»;")]
    [InlineData("double x = 0x1F + a1 + 3.14;", "«0:double» x = 0x1F + a1 + «1:3».«1:14»;")]
    [InlineData("swap(a, f(i), Max(i));", "«3:swap»«0:»(a, f«0:»(i), Max«0:»(i));")]
    [InlineData("List<Integer> list; // later", "List<Integer> list; // later")]
    [InlineData("return \"int 7\" + 7;", "return «4:\"int 7\"» + «1:7»;")]
    [InlineData("    // for\n    int i;", "«2:<i>// for</i>»\n«0:int» i;")]
    [InlineData("/** Sorts. */", "«2:<i>/** Sorts. */</i>»")]
    [InlineData("    if (a) {\n        b++;\n  }\n", "«0:if» «0:»(a) {\n    b++;\n  }")]
    [InlineData("", "")]
    [InlineData("   ", "")]
    public void Java_is_marked(string code, string expected) => Check(ProgrammingLanguage.Java, code, expected);

    [Theory]
    [InlineData("for i in range(len(a)):", "«0:for» i «0:in» «3:«0:range»»«0:»(«3:«0:len»»«0:»(a)):")]
    [InlineData("self.head = None", "«5:self».head = «5:None»")]
    [InlineData("print(f\"value {x} found\")", "«3:print»«0:»(«4:f\"value »{x}«4: found\"»)")]
    [InlineData("print(f\"{x} and {y}\")", "«3:print»«0:»(f«4:\"{x} and {y}\"»)")]
    [InlineData("\"\"\"\nif 1\n\"\"\"\nif 1:", "«2:<i>\"\"\"\nif 1\n\"\"\"</i>»\n«0:if» «1:1»:")]
    [InlineData("raise ValueError", "«0:«0:raise»» ValueError")]
    public void Python_is_marked(string code, string expected) => Check(ProgrammingLanguage.Python, code, expected);

    [Fact]
    public void Pseudo_code_keeps_its_words_plain() =>
        Assert.Equal("<color=\"#kolor2\"><i>// for all</i></color>\nfor 1", SyntaxHighlighter.ProcessPseudoCode("  // for all\n  for 1\n"));

    private static void Check(ProgrammingLanguage language, string code, string expected) =>
        Assert.Equal(expected, Regex.Replace(SyntaxHighlighter.Highlight(language, code), "<color=\"#kolor(.)\">", "«$1:").Replace("</color>", "»"));
}
