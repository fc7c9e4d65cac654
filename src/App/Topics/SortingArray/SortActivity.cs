namespace Merovane.App.Topics.SortingArray;

/// <summary>Gives a sort its seven values: those chosen since the topic was opened, else those chosen last, else the usual ones.</summary>
public sealed class SortActivity : BaseAlgoActivity
{
    private const string ValuesKey = "SortArrayKey";

    // What a dial can show, and a box.
    private const int MinValue = -99;
    private const int MaxValue = 99;

    private static readonly int[] DefaultValues = [5, 2, 1, 4, 0, 6, 3];

    private List<int> currentValues = [];

    private static ArrayDataProvider DataProvider => DataFactory.Instance.GetArrayDataProvider();

    protected override IAlgorithmInput CreateInput() => Start(LoadValues());

    protected override IAlgorithmInput CreateRandomInput()
    {
        var values = DataProvider.CreateRandomList(SortArray.Length, 0, 20);
        AppUtils.SaveIntList(ValuesKey, values);
        return Start(values);
    }

    protected override IStepRunner CreateRunner(IAlgorithmInput input) => new SortStepViewModel((SortView)View, (SortInput)input);

    private static IEnumerable<int> LoadValues()
    {
        if (!DataProvider.IsEmpty)
            return DataProvider.GetCustomList();
        return AppUtils.LoadIntList(ValuesKey) is { Length: SortArray.Length } saved
            ? saved.Select(value => Math.Clamp(value, MinValue, MaxValue))
            : DefaultValues;
    }

    private SortInput Start(IEnumerable<int> values)
    {
        var input = new SortInput(values);
        currentValues = [.. input.Values];
        return input;
    }
}
