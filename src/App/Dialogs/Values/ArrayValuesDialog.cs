namespace Merovane.App;

/// <summary>
/// Asks for a row of values. A dial sets the current one; three buttons fill the whole row.
/// Whether the values will do is up to the scene, which may listen to them and block OK.
/// </summary>
public abstract class ArrayValuesDialog : Dialog, IValueInputListener
{
    private const string HintsKey = "DefineArrayDialogHintsKey";
    private const float Width = 1040;
    private const float RowTop = 100;
    private const float ArrowSize = 72;
    private const float ErrorFadeTime = 0.11f;

    // The note above the values ends before the heading and points at the value nearest to its tip.
    private const float NoteRight = 340;
    private const float NoteTip = 298;

    private readonly int itemsCount;
    private readonly ValueDial dial;
    private readonly ValueRow row;
    private readonly SmallActionButton backwardButton;
    private readonly SmallActionButton forwardButton;
    private readonly SmallActionButton decreaseButton;
    private readonly BaseBadge arrayBadge;
    private readonly BaseBadge swipeFingerBadge = new() { Position = (721, 317), TailX = 28, Text = TextLookup.GetPlain("values_hint_turn") };
    private readonly Label errorText = new() { Style = TextRoles.Choice, Color = Palette.Ink, Position = (44, 0), Size = (576, 60) };
    private readonly AnimatedComponent errorPanel;
    private IReadOnlyList<int> initialValues = [];
    private IArrayChangeListener? arrayChangeListener;

    protected ArrayValuesDialog(int itemsCount, ValueDial dial)
    {
        (this.itemsCount, this.dial) = (itemsCount, dial);
        FixedSize = (Width, 652);
        MessageText.Style = TextRoles.DialogHeading;
        MessageText.Text = TextLookup.FormatPlain("values_choose_several", itemsCount);
        dial.Position = (493, 273);
        row = new ValueRow(itemsCount) { Position = ((Width - ValueRow.Width) / 2, RowTop) };
        row.Moved += OnMoved;
        var tip = Enumerable.Range(0, itemsCount).Select(row.TopOf).MinBy(static top => MathF.Abs(top.X - NoteTip));
        arrayBadge = new() { Position = tip, TailX = tip.X - NoteRight, Text = TextLookup.GetPlain("values_hint_choose") };
        var arrowX = MathF.Min(34, row.Position.X + row.Margin - ArrowSize - 20);
        backwardButton = Arrow("backward", arrowX, -1);
        forwardButton = Arrow("forward", Width - ArrowSize - arrowX, 1);
        decreaseButton = FillButton("decreasing", () => FillRandom(i => itemsCount - 1 - i));
        errorPanel = new() { Position = (40, 560), Children = [new Picture { Source = "Icons/warning", Tint = Palette.Alert, Position = (0, 14), Size = (32, 32) }, errorText] };
        Frame.Object.AddAll([
            row, backwardButton, forwardButton,
            new Column
            {
                Position = (136, 280), Size = (204, 240), Spacing = 12, VerticalAlign = VerticalAlign.Middle,
                Children = [FillButton("increasing", () => FillRandom(static i => i)), decreaseButton, FillButton("zeros", () => Start(static _ => 0))],
            },
            dial, errorPanel, arrayBadge, swipeFingerBadge]);
    }

    /// <summary>Opens the dialog with these values; those that the dial does not have become the nearest that it has.</summary>
    public void Show(IReadOnlyList<int> values)
    {
        initialValues = values;
        Show();
    }

    public void SetOkAction(Action<List<int>> action) => SetOkAction(() => action(row.GetValues()));

    /// <summary>Sets who hears the values as long as the dialog is open; it hears those that are there at once.</summary>
    public void SetArrayChangeListener(IArrayChangeListener? listener)
    {
        arrayChangeListener = listener;
        NotifyChange();
    }

    public void ShowErrorPanel(string text)
    {
        errorText.Text = text;
        errorPanel.Show(ErrorFadeTime);
    }

    public void HideErrorPanel() => errorPanel.Hide(ErrorFadeTime);

    public void HideDecreaseButton() => decreaseButton.IsActive = false;

    void IValueInputListener.OnValue(int value)
    {
        row.CurrentValue = value;
        NotifyChange();
    }

    void IValueInputListener.OnSwiped() => swipeFingerBadge.Hide();

    void IValueInputListener.OnPlus() { }

    void IValueInputListener.OnMinus() { }

    protected override void OnEnable()
    {
        base.OnEnable();
        errorPanel.IsActive = false;
        Start(i => initialValues.ElementAtOrDefault(i));
        ShowHintsOnce();
    }

    protected override void OnDisable()
    {
        arrayChangeListener = null;
        arrayBadge.IsActive = swipeFingerBadge.IsActive = false;
    }

    /// <summary>Hints are for the first time in the learner's life.</summary>
    private void ShowHintsOnce()
    {
        if (!AppPrefs.GetBool(HintsKey, true))
            return;
        AppPrefs.SetBool(HintsKey, false);
        arrayBadge.Show();
        swipeFingerBadge.Show();
    }

    private void Start(Func<int, int> valueAt)
    {
        Fill(valueAt);
        row.Reset();
        ShowCurrent();
    }

    /// <summary>Gives every value a part of the dial's range of its own.</summary>
    private void FillRandom(Func<int, int> partOf)
    {
        var (min, max) = (dial.GetMin(), dial.GetMax());
        var partSize = (max - min + 1) / itemsCount;
        Fill(i => min + partOf(i) * partSize + AppUtils.RandomUpTo(Math.Max(0, partSize - 1)));
        ShowCurrent();
    }

    private void Fill(Func<int, int> valueAt)
    {
        row.Fill(i => Math.Clamp(valueAt(i), dial.GetMin(), dial.GetMax()));
        NotifyChange();
    }

    private void OnMoved()
    {
        arrayBadge.Hide();
        ShowCurrent();
    }

    private void NotifyChange() => arrayChangeListener?.OnArray(row.GetValues());

    private void ShowCurrent()
    {
        backwardButton.IsInteractable = row.CurrentIndex > 0;
        forwardButton.IsInteractable = row.CurrentIndex < itemsCount - 1;
        // The dial tells what the learner does with it, not what it is told.
        dial.SetSelectValueListener(null);
        dial.SetValue(row.CurrentValue);
        dial.SetSelectValueListener(this);
    }

    private SmallActionButton Arrow(string icon, float x, int step) =>
        new() { Style = ButtonStyle.Key, Icon = icon, Position = (x, RowTop + 6), Size = (ArrowSize, ArrowSize), Callback = () => row.MoveTo(row.CurrentIndex + step) };

    private static SmallActionButton FillButton(string order, Action fill) => new()
    {
        Style = ButtonStyle.Entry,
        Icon = $"fill-{order}",
        Caption = TextLookup.GetPlain($"values_fill_{order}"),
        Size = (204, 72),
        Callback = fill,
    };
}
