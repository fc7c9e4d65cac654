namespace Merovane.App.Topics.HashTable;

/// <summary>What the insertion scene knows beside its board.</summary>
/// <param name="Position">The number of the element at the slider.</param>
public sealed record InsertionState(HTable Table, int Position)
{
    public ChemicalElement Element => ChemicalElement.All[Position];

    /// <summary>The slider stands on an inserted element only right after its insertion.</summary>
    public bool CanInsert => !Table.Contains(Element);

    /// <summary>The slider on this element, or on the nearest one that is free; of two equally near ones the lower.</summary>
    public InsertionState MoveTo(int position) => this with
    {
        Position = Enumerable.Range(0, ChemicalElement.All.Count).Where(i => !Table.Contains(ChemicalElement.All[i]))
            .DefaultIfEmpty(Position).MinBy(i => Math.Abs(i - position)),
    };

    public InsertionState Insert() => this with { Table = Table.PutAtStart(Element) };

    /// <param name="hasMoved">The learner has moved the slider since the last insertion or Undo.</param>
    public LocalizedMessage GetMessage(bool hasMoved)
    {
        if (CanInsert)
            return new(Table.IsEmpty && !hasMoved ? "hash_table_initial_message_insert" : "hash_table_new_item_will_be_inserted", Element.Symbol, Element.Name, Element.Value);
        if (Table.IsFull)
            return "hash_table_insertion_process_is_finished";
        var slot = HTable.GetIndex(Element.Symbol);
        var keys = Table.GetChain(slot).Select(static element => element.Symbol).ToList();
        return keys.Count == 1
            ? new("hash_table_create_list_and_insert_item", slot)
            : new("hash_table_insert_collision", TextList.JoinWithConjunction(keys, isBold: true));
    }
}
