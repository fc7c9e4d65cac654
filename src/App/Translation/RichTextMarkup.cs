namespace Merovane.App;

/// <summary>Turns the markup of the string files into the tags of the text renderer.</summary>
public static class RichTextMarkup
{
    // The order counts: what one line writes, a later one may find.
    private static readonly (string Found, string Written)[] Replacements =
    [
        ("<![CDATA[", ""),
        ("]]>", ""),
        ("<code>", "<color=#1c5a8c>"),
        ("</code>", "</color>"),
        ("<version>", "<b><color=#87a322>"),
        ("</version>", "</color></b>"),
        ("<message_warning>", "<color=#ed553b>"),
        ("</message_warning>", "</color>"),
        ("<message_ok>", "<color=#098803>"),
        ("</message_ok>", "</color>"),
        ("<indent>", "<line-indent=6%>"),
        ("</indent>", "</line-indent>"),
        ("<section_title>", "<b><color=#20639b>"),
        ("</section_title>", "</b></color>"),
        ("<c>", "<mark=#4444441a><size=90%><color=#202020><font=\"JetBrainsMono-Regular SDF\">"),
        ("</c>", "</font></color></size></mark>"),
        ("<c1>", "<size=100%><color=#202020><font=\"Inconsolata-Regular SDF\">"),
        ("</c1>", "</font></color></size>"),
        ("<c2>", "<size=95%><color=#202020><font=\"OpenSans-Regular SDF\">"),
        ("</c2>", "</font></color></size>"),
        ("<ind>", "<indent=3%>"),
        ("</ind>", "</indent>"),
        ("<st>", "<size=110%><b><color=#494646>"),
        ("</st>", "</color></b></size>"),
        ("<size75>", "<size=75%>"),
        ("</size75>", "</size>"),
        ("<size90>", "<size=90%>"),
        ("</size90>", "</size>"),
        ("<size120>", "<size=120%>"),
        ("</size120>", "</size>"),
        ("<no_translate>", ""),
        ("</no_translate>", ""),
        ("<mark>", "<mark=#e6e60b4D>"),
    ];

    public static string Convert(string text) =>
        Replacements.Aggregate(text, (result, pair) => result.Replace(pair.Found, pair.Written));
}
