namespace Merovane.App.Topics.HashTable;

/// <summary>What the removal scene knows beside its board.</summary>
public sealed record RemovalState(HTable Table)
{
    /// <summary>The element that shall be removed, if one is chosen.</summary>
    public ChemicalElement? Chosen { get; init; }

    /// <summary>The steps of its removal; of the last one when that is over.</summary>
    public StepTable? Steps { get; init; }

    /// <summary>How many of the steps have been played; one that plays counts already.</summary>
    public int Played { get; init; }

    public bool IsSearching => Chosen is not null && Played > 0;

    public LocalizedMessage Message => Steps?.MessageAfter(Played)
        ?? (Chosen is null ? "hash_table_initial_message_remove" : new LocalizedMessage("hash_table_remove_next1", Chosen.Symbol, Chosen.Name));

    /// <summary>After the last step the element is gone, and another one can be chosen.</summary>
    public RemovalState Next() => Played + 1 < Steps!.Count
        ? this with { Played = Played + 1 }
        : this with { Played = Played + 1, Table = Table.Remove(Chosen!), Chosen = null };
}
