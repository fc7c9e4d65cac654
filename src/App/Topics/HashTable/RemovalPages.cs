using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.HashTable;

/// <summary>What the info dialog and the code view explain about removing a key from a hash table.</summary>
internal static class RemovalPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new("", CheckTheCodeContent.InDialog(CodeTopic.HashTableRemove,
            Title("hash_remove_find_title"),
            Text("hash_remove_find"),
            List("Au", "Ir", "Li"),
            Text("hash_remove_unlink"),
            List("Au", "Li"),
            Text("hash_remove_first"),
            Snippet(2),
            Note("hash_remove_note"),
            Title("hash_info_cost_title"),
            Text("hash_remove_cost"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.HashTableRemove,
        Title("game_title_hash_table_removing"),
        Text("hash_remove_code"),
        Method(1),
        Text("hash_remove_code_end"));
}
