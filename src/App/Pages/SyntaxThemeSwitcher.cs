namespace Merovane.App;

/// <summary>Opens the choice of the colours in which a page shows its code.</summary>
public sealed class SyntaxThemeSwitcher : UiButton
{
    private readonly ChoiceDialog<SyntaxTheme> dialog;

    public SyntaxThemeSwitcher(CheckTheCodeContent code)
    {
        (Name, Style, Icon, Size) = ("Theme", ButtonStyle.Icon, "theme", (64, 64));
        dialog = new()
        {
            TitleKey = "theme_dialog_title",
            Choices =
            [
                (SyntaxTheme.Xcode, "theme_cherry_mist_ery"),
                (SyntaxTheme.A11YLight, "theme_grays_anatomy_of_code"),
                (SyntaxTheme.Magula, "theme_galactic_oops_ilon"),
                (SyntaxTheme.GruvBoxDark, "theme_barbecue_bash"),
                (SyntaxTheme.RailsCasts, "theme_midnight_snack_attack"),
                (SyntaxTheme.AtomOneDarkReasonable, "theme_neon_nightstand"),
                (SyntaxTheme.Obsidian, "theme_night_owl_coffee_break"),
            ],
            Sample = CreateSample,
            Current = AppPrefs.GetSyntaxTheme,
            Chosen = theme =>
            {
                AppPrefs.SetSyntaxTheme(theme);
                code.Adjust();
            },
            PlaceKey = "CodeThemeDialogPositionYKey",
        };
    }

    protected override void OnClick()
    {
        base.OnClick();
        dialog.Show(GameManager.Instance.CodeThemeSwitcherDialog);
    }

    /// <summary>A few words of code in the colours of a theme.</summary>
    private static SceneObject CreateSample(SyntaxTheme theme)
    {
        const string code = """<color="#kolor0">if</color> a > <color="#kolor1">7</color>""";
        var colors = SyntaxThemes.GetColorSet(theme);
        Vector2 size = (124, 38);
        return new Shape
        {
            Size = size, Radius = 10, Color = colors.Background, Outline = Palette.Rule, OutlineWidth = 2,
            Children = [new Label { Size = size, Style = TextRoles.CodeSample, Color = colors.Text, Text = colors.ApplyColors(code) }],
        };
    }
}
