namespace Merovane.App;

/// <summary>Names the programming language in which a page shows its code, and opens the choice of another.</summary>
public sealed class ProgrammingLanguageSwitcher : UiButton
{
    private const float ArrowSize = 20;
    private const float BesideText = 114;

    private static readonly ButtonStyle Look = ButtonStyle.Icon with
    {
        Text = TextRoles.Button with { Size = 26, Align = HorizontalAlign.Left },
        IconPlace = IconPlace.AtEdge,
        IconSize = 36,
    };

    private readonly Picture arrow = new() { Size = (ArrowSize, ArrowSize), Rotation = -90, Source = "Icons/forward", Tint = Palette.Label, LineWidth = 8 };
    private readonly ChoiceDialog<ProgrammingLanguage> dialog;

    public ProgrammingLanguageSwitcher(CheckTheCodeContent code)
    {
        (Name, Style, Icon) = ("Programming language", Look, "programming-language");
        Ground.Object.Add(arrow);
        dialog = new()
        {
            TitleKey = "programming_language_dialog_title",
            Choices = [(ProgrammingLanguage.Java, "programming_language_java"), (ProgrammingLanguage.Python, "programming_language_python")],
            Current = AppPrefs.GetProgrammingLanguageSetting,
            Chosen = language =>
            {
                AppPrefs.SetProgrammingLanguage(language);
                ShowCurrent();
                code.Adjust();
            },
            PlaceKey = "ProgrammingLanguageDialogPositionYKey",
        };
    }

    protected override void OnEnable()
    {
        ShowCurrent();
        base.OnEnable();
    }

    protected override void OnClick()
    {
        base.OnClick();
        dialog.Show(GameManager.Instance.ProgrammingLanguageSwitcherDialog);
    }

    protected override void OnStateChanged(ButtonState before)
    {
        base.OnStateChanged(before);
        arrow.Tint = Look.ContentIn(State);
    }

    /// <summary>The button is as wide as the name needs.</summary>
    private void ShowCurrent()
    {
        Caption = dialog.CurrentName;
        Size = (Look.Text.Layout(Caption).Width + BesideText, 64);
        arrow.Position = (Size.X - ArrowSize - 12, (Size.Y - ArrowSize) / 2);
    }
}
