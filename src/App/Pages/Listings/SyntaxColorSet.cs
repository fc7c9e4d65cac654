namespace Merovane.App;

/// <summary>The colours of one syntax theme: six for marked words, one for the rest of the code and one behind it.</summary>
public sealed record SyntaxColorSet(Color Text, Color Background, params string[] MarkColors)
{
    /// <summary>The markup of a listing with the colours in the places of their names, "#kolor0" to "#kolor5".</summary>
    public string ApplyColors(string markup)
    {
        for (var i = 0; i < MarkColors.Length; i++)
            markup = markup.Replace($"#kolor{i}", MarkColors[i]);
        return markup;
    }
}
