namespace Merovane.App.Topics.SortingArray;

/// <summary>Names the way in which quick sort divides, and lets the learner choose the other one.</summary>
public sealed class PartitionSelectPanel : AnimatedComponent
{
    private static readonly ChoiceDialog<PartitionScheme> Dialog = new()
    {
        TitleKey = "partition_scheme_title",
        Choices = [(PartitionScheme.Lomuto, "partition_scheme_lomuto"), (PartitionScheme.Hoare, "partition_scheme_hoare")],
        Current = PartitionSchemeChoice.Current,
        Chosen = PartitionSchemeChoice.ChooseScheme,
        IsRepeatable = true,
    };

    public PartitionSelectPanel()
    {
        IsActive = false;
        Object.Add(FrameTag.ContextButton(Dialog.CurrentName, static () => Dialog.Show(GameManager.Instance.SceneSettingsDialog)));
    }
}
