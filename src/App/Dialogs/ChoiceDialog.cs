namespace Merovane.App;

/// <summary>Lets the learner choose one of several values in a dialog, which closes with the choice.</summary>
public sealed class ChoiceDialog<T> where T : struct, Enum
{
    private const float Margin = 60;
    private const float HeadingHeight = 132;
    private const float RowsTop = 112;
    private const float PlainRowHeight = 62;
    private const float RowHeightWithNote = 92;
    private const float Bottom = 40;

    /// <summary>The key of the heading.</summary>
    public required string TitleKey { get; init; }

    /// <summary>The values in their order and the keys of their names.</summary>
    public required IReadOnlyList<(T Value, string TextKey)> Choices { get; init; }

    /// <summary>Gives the key of a note that says what a value means.</summary>
    public Func<T, string>? NoteKeyOf { get; init; }

    /// <summary>In how many columns the values stand, from top to bottom.</summary>
    public int Columns { get; init; } = 1;

    /// <summary>Makes something small that shows what a value looks like.</summary>
    public Func<T, SceneObject>? Sample { get; init; }

    /// <summary>Reads which value holds.</summary>
    public required Func<T> Current { get; init; }

    /// <summary>Takes the chosen value when the dialog has closed.</summary>
    public required Action<T> Chosen { get; init; }

    /// <summary>Whether the value that holds can be chosen again; else a click on it does nothing.</summary>
    public bool IsRepeatable { get; init; }

    /// <summary>Where it is remembered how far the list was scrolled at the last choice; without it the choice that holds is in sight.</summary>
    public string? PlaceKey { get; init; }

    /// <summary>The name of the value that holds.</summary>
    public string CurrentName => TextLookup.GetPlain(Choices.Single(choice => choice.Value.Equals(Current())).TextKey);

    private float RowHeight => NoteKeyOf is null ? PlainRowHeight : RowHeightWithNote;

    private int RowCount => (Choices.Count + Columns - 1) / Columns;

    /// <summary>Opens the dialog with the texts and the choice of the moment.</summary>
    public void Show(InfoDialog dialog)
    {
        var dialogWidth = Columns > 1 ? DialogWidth.Normal : DialogWidth.Narrow;
        var (width, height) = DialogSize.GetSize(dialogWidth);
        dialog.DestroySingleScrollViewContent();
        dialog.ShowRectInsideSingleScrollableView(CreateContent(width, value => Choose(value, dialog)), dialogWidth, isStretchable: true);
        var endOfCurrent = RowsTop + (Choices.TakeWhile(choice => !choice.Value.Equals(Current())).Count() + 1) * RowHeight;
        dialog.ContentY = PlaceKey is not null ? AppPrefs.GetFloat(PlaceKey) : endOfCurrent + Bottom - height;
    }

    /// <summary>Makes the heading and a card with the choices, for whatever shows them.</summary>
    public SceneObject CreateContent(float width, Action<T> choose)
    {
        var card = new Shape
        {
            Position = (Margin, RowsTop), Size = (width - 2 * Margin, RowCount * RowHeight),
            Radius = 18, Color = Palette.Paper, Shadow = Shadows.Lip,
        };
        var rowSize = new Vector2(card.Size.X / Columns, RowHeight);
        foreach (var (value, textKey) in Choices)
        {
            var (column, row) = Math.DivRem(card.Children.Count, RowCount);
            var choice = new ChoiceRow
            {
                Name = textKey, Caption = TextLookup.GetPlain(textKey), Sample = Sample?.Invoke(value),
                Note = NoteKeyOf is null ? "" : TextLookup.GetPlain(NoteKeyOf(value)),
                IsOn = value.Equals(Current()), IsRepeatable = IsRepeatable,
                Position = (column * rowSize.X, row * rowSize.Y), Size = rowSize,
            };
            choice.Switched += _ => choose(value);
            card.Object.Add(choice);
        }
        var heading = new Label { Style = TextRoles.DialogHeading, Text = TextLookup.GetPlain(TitleKey), Position = (Margin, 0), Size = (card.Size.X, HeadingHeight) };
        return new SceneObject("Choices") { Size = (width, RowsTop + card.Size.Y + Bottom), Children = [heading, card] };
    }

    private void Choose(T value, InfoDialog dialog)
    {
        if (PlaceKey is not null)
            AppPrefs.SetFloat(PlaceKey, dialog.ContentY);
        dialog.Hide();
        Chosen(value);
    }
}
