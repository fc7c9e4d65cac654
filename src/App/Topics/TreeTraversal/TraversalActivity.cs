namespace Merovane.App.Topics.TreeTraversal;

/// <summary>Walks through the learner's tree, or through the usual one.</summary>
public sealed class TraversalActivity : BaseAlgoActivity
{
    private TreeConstructorDialog? dialog;

    public required TraversalType Type { get; init; }

    public required TraversalBoard Board { get; init; }

    private static DsTreeDataProvider DataProvider => DataFactory.Instance.GetDsTreeDataProvider();

    protected override Animation Begin(StepTable steps, bool isRandom)
    {
        if (isRandom)
            DataProvider.SetValues(RandomTree.Create(Random.Shared).Values);
        var tree = new BinaryTree(DataProvider.GetValues());
        var firstPicture = Board.Show(tree);
        Type.WriteSteps(tree, Board, steps);
        return firstPicture;
    }

    protected override void OnManual() => (dialog ??= CreateDialog()).Show(DataProvider.GetValues());

    private TreeConstructorDialog CreateDialog()
    {
        var created = new TreeConstructorDialog();
        created.SetApplyCallback(values =>
        {
            DataProvider.SetValues(values);
            GameController.Instance.OnRestart();
        });
        Object.Add(created);
        return created;
    }
}
