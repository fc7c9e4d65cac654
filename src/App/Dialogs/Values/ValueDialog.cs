namespace Merovane.App;

/// <summary>Asks for one value, which a dial sets.</summary>
public abstract class ValueDialog<TDial> : Dialog where TDial : ValueDial
{
    private static readonly Vector2 DialogSize = (640, 520);

    protected ValueDialog(TDial dial)
    {
        Dial = dial;
        FixedSize = DialogSize;
        MessageText.Style = TextRoles.DialogHeading;
        dial.Position = ((DialogSize.X - dial.Size.X) / 2, 112);
        Frame.Object.Add(dial);
    }

    protected TDial Dial { get; }

    public void SetTitle(string text) => MessageText.Text = text;

    /// <summary>Proposes any value.</summary>
    public void GenerateRandom() => Dial.SetRandomValue();

    /// <summary>Adds something that OK does with the value that the dial shows at that moment.</summary>
    public void SetOkAction(Action<int> action) => SetOkAction(() => action(Dial.GetDisplayValue()));
}
