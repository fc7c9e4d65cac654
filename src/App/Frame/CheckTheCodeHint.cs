namespace Merovane.App;

/// <summary>Says at the upper edge that the code waits in the menu. It is seen once; a click opens the menu.</summary>
public sealed class CheckTheCodeHint : UiButton
{
    private const string SeenKey = "CheckTheCodeHintKey";
    private const float FadeTime = 0.33f;

    // Short enough for two lines in every language.
    private const float MaxTextWidth = 200;
    private const float IconAndMargins = 82;

    private readonly AnimatedComponent fader;
    private readonly Action onClicked;

    public CheckTheCodeHint(Action onClicked)
    {
        this.onClicked = onClicked;
        (Style, Icon) = (ButtonStyle.Note, "menu");
        fader = Object.Attach(new AnimatedComponent());
        IsActive = false;
    }

    /// <summary>It stands beside the buttons of the frame, or in one line below them where the topic leaves no room there.</summary>
    public void Show(Topic topic)
    {
        if (AppPrefs.GetBool(SeenKey, false))
            return;
        Caption = TextLookup.Get("check_the_code_hint");
        if (topic.HasFullBar)
            Place((1302, 98), 36, float.PositiveInfinity);
        else
            Place((topic.HasActivityButton ? 1062 : 1142, 24), 64, MaxTextWidth);
        fader.Show(FadeTime, () =>
        {
            if (IsActiveInHierarchy && fader.Alpha == 1)
                AppPrefs.SetBool(SeenKey, true);
        });
    }

    public void Hide() => fader.Hide(FadeTime);

    /// <summary>Who has found the menu needs no hint at it.</summary>
    public void Dismiss()
    {
        AppPrefs.SetBool(SeenKey, true);
        Hide();
    }

    protected override void OnClick()
    {
        base.OnClick();
        onClicked();
    }

    private void Place(Vector2 upperRight, float height, float maxTextWidth)
    {
        var textWidth = Style.Text.Layout(Caption, maxTextWidth).Width;
        Size = (IconAndMargins + textWidth, height);
        Position = upperRight - (Size.X, 0);
    }
}
