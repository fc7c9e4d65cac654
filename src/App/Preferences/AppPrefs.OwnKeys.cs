namespace Merovane.App;

public static partial class AppPrefs
{
    private static readonly HashSet<string> OwnKeys =
    [
        "AppVersionKey", "BellmanFordPrefKey", "BfsGraphTraversalExampleCaseKey", "CheckTheCodeHintKey", "CodeHighlightSyntaxThemeKey",
        "CodeThemeDialogPositionYKey", "DefineArrayDialogHintsKey", "DfsGraphTraversalExampleCaseKey", "DfsHintChooseAdjVertex",
        "DijkstraPrefKey", "HeapSortArrayKey", "LastRequestReviewTimestamp", "MessageKey", "MstExamplePrefKey",
        "ProgrammingLanguageDialogPositionYKey", "ProgrammingLanguageKey", "QuickSortPartitionSchemeKey", "RedBlackDetailedPresentationKey",
        "ShowArrayDsPlusButtonDisabledBadgeKey", "ShowGcCanvasEmptyTextKey3", "SortArrayKey", "TopologicalSortBfsExamplePrefKey",
        "TranslationLanguageKey", .. Enum.GetNames<AlgorithmKind>(),
    ];

    /// <summary>Whether the program keeps a choice of the learner under this key. What comes from outside must not write there.</summary>
    public static bool IsOwnKey(string key) => OwnKeys.Contains(key);
}
