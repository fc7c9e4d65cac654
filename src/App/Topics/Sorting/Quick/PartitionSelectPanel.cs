namespace Merovane.App.Topics.Sorting;

/// <summary>Names the way in which quick sort divides, and lets the learner choose the other one.</summary>
public sealed class PartitionSelectPanel : AnimatedComponent
{
    private static readonly Vector2 ChoiceSize = (560, 440);

    private static readonly ChoiceDialog<PartitionScheme> Choice = new()
    {
        TitleKey = "partition_scheme_title",
        NoteKeyOf = static scheme => scheme == PartitionScheme.Lomuto ? "partition_scheme_lomuto_note" : "partition_scheme_hoare_note",
        Choices = [(PartitionScheme.Lomuto, "partition_scheme_lomuto"), (PartitionScheme.Hoare, "partition_scheme_hoare")],
        Current = PartitionSchemeChoice.Current,
        Chosen = PartitionSchemeChoice.ChooseScheme,
        IsRepeatable = true,
    };

    public PartitionSelectPanel()
    {
        IsActive = false;
        var choices = Choice.CreateContent(ChoiceSize.X, Choice.Chosen);
        choices.Position = (0, (ChoiceSize.Y - choices.Size.Y) / 2);
        var dialog = new SimpleScrollableDialog(new SceneObject { Size = ChoiceSize, Children = [choices] });
        Object.Attach(new Canvas());
        Object.AddAll([FrameTag.ContextButton(Choice.CurrentName, () => dialog.Show(ChoiceSize), "choose"), dialog]);
    }
}
