using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.HashTable;

/// <summary>Writes the steps of a removal: compute the slot, look through its chain, take the item out.</summary>
public static class RemovalSteps
{
    // A word for the first slot, for the others what follows their number.
    private static readonly string[] Ordinals = ["hash_table_zero", "hash_table_st", "hash_table_nd", "hash_table_rd", "hash_table_th"];

    public static StepTable Write(HashBoard board, HashFunction function, GlowArrows glowArrows, HTable table, ChemicalElement element)
    {
        var steps = new StepTable();
        var (symbol, index) = (element.Symbol, HTable.GetIndex(element.Symbol));
        steps.Add("hash_table_remove_next2", [symbol, index],
            InTurn(Together(board.Focus(static _ => false), board[element].Frame(false)), function.Compute(symbol), AtOnce(glowArrows.Animate)));
        steps.Add("hash_table_remove_next3", [symbol, GetSlotOrdinal(index)], board.Focus(slot => slot == index));
        HashItem? before = null;
        foreach (var item in table.GetChain(index).Select(other => board[other]).TakeWhile(item => item.Element != element))
        {
            steps.Add("hash_table_remove_compare_items", [symbol, item.Text], Together(Uncompare(before), item.Compare(isFound: false)));
            before = item;
        }
        steps.Add("hash_table_remove_deleting_step", [symbol], Together(Uncompare(before), board[element].Compare(isFound: true)));
        // Nothing is left to be chosen after the last element.
        steps.Add(table.Remove(element).IsEmpty ? "hash_table_remove_all_done" : "hash_table_remove_done", [symbol],
            Together(board[element].Uncompare(), board[element].Choose(false), board.Remove(element)).Then(Together(board.Focus(static _ => true), function.Clear())));
        return steps;
    }

    private static Animation Uncompare(HashItem? item) => item?.Uncompare() ?? Nothing;

    /// <summary>English counts the slots in words, other languages name their number.</summary>
    private static string GetSlotOrdinal(int slot)
    {
        if (LocalizationManager.Instance.CurrentLanguage != TranslationLanguage.English)
            return $"{slot}";
        var ending = TextLookup.GetPlain(Ordinals[slot]);
        return slot == 0 ? ending : $"{slot}<i>{ending}</i>";
    }
}
