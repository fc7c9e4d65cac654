namespace Merovane.App.Topics.Sorting;

/// <summary>The way to divide that the learner has chosen for quick sort.</summary>
public static class PartitionSchemeChoice
{
    private const string Key = "QuickSortPartitionSchemeKey";

    public static PartitionScheme Current() => AppPrefs.GetChoice(Key, PartitionScheme.Lomuto);

    /// <summary>Remembers the choice and starts the scene anew with it.</summary>
    public static void ChooseScheme(PartitionScheme scheme)
    {
        AppPrefs.SetChoice(Key, scheme);
        GameController.Instance.OnRestart();
    }
}
