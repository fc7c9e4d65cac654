namespace Merovane.App.Topics.Sorting;

/// <summary>Gives a sort its values: those chosen since the topic was opened, else those chosen last, else the usual ones.</summary>
public sealed class SortActivity : BaseAlgoActivity
{
    // What a dial can show, and a box.
    private const int MinValue = -99;
    private const int MaxValue = 99;

    private List<int> currentValues = [];
    private ArraySelectSignedValuesDialog? valuesDialog;

    /// <summary>Under which name the chosen values are kept.</summary>
    public string ValuesKey { get; init; } = "SortArrayKey";

    /// <summary>The usual values; others are as many.</summary>
    public IReadOnlyList<int> DefaultValues { get; init; } = [5, 2, 1, 4, 0, 6, 3];

    /// <summary>Writes the steps that sort the values, in a list of their own, and shows the first picture.</summary>
    public required Func<List<int>, StepTable, Animation> Start { get; init; }

    private static ArrayDataProvider DataProvider => DataFactory.Instance.GetArrayDataProvider();

    protected override Animation Begin(StepTable steps, bool isRandom)
    {
        currentValues = [.. isRandom ? CreateRandomValues() : LoadValues()];
        return Start([.. currentValues], steps);
    }

    protected override void OnManual() => (valuesDialog ??= CreateValuesDialog()).Show(currentValues);

    private ArraySelectSignedValuesDialog CreateValuesDialog()
    {
        var dialog = new ArraySelectSignedValuesDialog(DefaultValues.Count);
        dialog.SetOkAction(values =>
        {
            dialog.Hide();
            DataProvider.SetCustomList(values);
            AppPrefs.SaveIntList(ValuesKey, values);
            GameController.Instance.OnRestart();
        });
        Object.Add(dialog);
        return dialog;
    }

    private IEnumerable<int> LoadValues()
    {
        if (!DataProvider.IsEmpty)
            return DataProvider.GetCustomList();
        return AppPrefs.LoadIntList(ValuesKey) is { } saved && saved.Length == DefaultValues.Count
            ? saved.Select(value => Math.Clamp(value, MinValue, MaxValue))
            : DefaultValues;
    }

    private List<int> CreateRandomValues()
    {
        var values = DataProvider.CreateRandomList(DefaultValues.Count, 0, 20);
        AppPrefs.SaveIntList(ValuesKey, values);
        return values;
    }
}
