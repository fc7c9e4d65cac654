namespace Merovane.App.Topics.Sorting;

/// <summary>The way to divide that the learner has chosen for quick sort.</summary>
public sealed class PartitionSchemeChoice(PartitionScheme scheme) : HandedOverChoice<PartitionScheme>(scheme)
{
    private const string Key = "QuickSortPartitionSchemeKey";

    public static PartitionScheme Current() => Get(Key, PartitionScheme.Lomuto);

    /// <summary>Remembers the choice and starts the scene anew with it.</summary>
    public static void ChooseScheme(PartitionScheme scheme)
    {
        AppPrefs.SetChoice(Key, scheme);
        GameController.Instance.SharedBetweenScenesNotDestroyableObject = new PartitionSchemeChoice(scheme);
        GameController.Instance.OnRestart();
    }
}
