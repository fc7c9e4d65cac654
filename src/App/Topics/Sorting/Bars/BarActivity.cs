namespace Merovane.App.Topics.Sorting;

/// <summary>Gives a sort on bars its values: those chosen since the topic was opened, else its own.</summary>
public sealed class BarActivity(BarSort sort, BarBoard board) : BaseAlgoActivity
{
    private const int MaxValue = 99;

    private readonly ArraySelectValuesDialog dialog = new(SortBoard.Length, MaxValue);
    private IReadOnlyList<int> values = [];

    private static ArrayDataProvider DataProvider => DataFactory.Instance.GetArrayDataProvider();

    protected override Animation Begin(StepTable steps, bool isRandom)
    {
        values = isRandom ? DataProvider.CreateRandomList(SortBoard.Length, 0, 20)
            : DataProvider.IsEmpty ? sort.Values
            : DataProvider.GetCustomList();
        sort.WriteSteps([.. values], board, steps);
        return board.ShowInTurn(values).Then(sort.PlacePointers(board));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.Add(dialog);
        dialog.SetOkAction(chosen =>
        {
            dialog.Hide();
            DataProvider.SetCustomList(chosen);
            GameController.Instance.OnRestart();
        });
    }

    protected override void OnManual() => dialog.Show(values);
}
