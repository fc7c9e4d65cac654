using static Merovane.App.TranslationLanguage;

namespace Merovane.App;

/// <summary>Names the language of the moment in that language, and opens the choice of another.</summary>
public sealed class TranslationSwitcher : UiButton
{
    private static readonly ChoiceDialog<TranslationLanguage> Dialog = new()
    {
        TitleKey = "translation_dialog_title",
        Columns = 2,
        Choices =
        [
            (English, "translation_language_english"),
            (Portuguese, "translation_language_portuguese"),
            (Spanish, "translation_language_spanish"),
            (Ukrainian, "translation_language_ukrainian"),
            (German, "translation_language_german"),
            (French, "translation_language_french"),
            (Polish, "translation_language_polish"),
            (Korean, "translation_language_korean"),
            (Japanese, "translation_language_japanese"),
            (ChineseSimplified, "translation_language_chinese_simplified"),
        ],
        Current = static () => LocalizationManager.Instance.CurrentLanguage,
        Chosen = static language => FontAssetManager.Instance.SwitchLanguage(language),
    };

    private readonly Picture arrow = new() { Source = "Icons/forward", Tint = Palette.Label, LineWidth = 7, Size = (22, 22), Position = (299, 21) };

    public TranslationSwitcher()
    {
        (Name, Icon, Size) = ("Language", "language", (340, 64));
        Style = ButtonStyle.Icon with
        {
            Text = TextRoles.OptionsEntry with { Size = 26 },
            Content = Palette.MenuText,
            IconContent = Palette.Blue,
            IconSize = 36,
            IconPlace = IconPlace.AtEdge,
        };
        Ground.Object.Add(arrow);
    }

    /// <summary>Closes the menu around the button; false when it is to be closed already.</summary>
    public required Func<bool> CloseMenu { get; init; }

    public void LoadName() => Caption = Dialog.CurrentName;

    protected override void OnEnable()
    {
        LoadName();
        base.OnEnable();
    }

    protected override void OnClick()
    {
        base.OnClick();
        if (CloseMenu())
            Dialog.Show(GameManager.Instance.TranslationSwitcherDialog);
    }
}
