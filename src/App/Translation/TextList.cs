namespace Merovane.App;

/// <summary>Joins texts as they are listed in the language the learner has chosen.</summary>
public static class TextList
{
    /// <summary>For example: a, b, c.</summary>
    public static string JoinWithCommas(IEnumerable<string> items, bool isBold = false) =>
        string.Join(TextLookup.GetPlain("list_comma"), isBold ? items.Select(AppUtils.Bold) : items);

    /// <summary>As a sentence does, for example: a, b and c.</summary>
    public static string JoinWithConjunction(IReadOnlyList<string> items, bool isBold = false)
    {
        if (items.Count < 2)
            return JoinWithCommas(items, isBold);
        var and = TextLookup.GetPlain("list_and");
        // The Spanish "y" changes before its own sound: Au e Ir.
        if (and == " y " && items[^1].StartsWith('I'))
            and = " e ";
        return JoinWithCommas(items.SkipLast(1), isBold) + and + JoinWithCommas(items.TakeLast(1), isBold);
    }
}
