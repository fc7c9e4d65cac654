namespace Merovane.App;

/// <summary>Points from below at the menu in which the code waits. It is seen once; a click opens the menu.</summary>
public sealed class CheckTheCodeHint : Button
{
    private const string SeenKey = "CheckTheCodeHintKey";
    private const float FadeTime = 0.33f;
    private const float Right = 1302;
    private const float Padding = 20;
    private const float TailX = 32;

    private readonly CanvasGroup hintGroup = new();
    // Upside down, so that its tail points up.
    private readonly BadgeGround ground = new() { Rotation = 180, TailX = TailX };
    private readonly Label label = new() { Style = TextRoles.Badge with { Align = HorizontalAlign.Center }, Color = Palette.Paper };
    private readonly Action onClicked;

    public CheckTheCodeHint(Action onClicked)
    {
        this.onClicked = onClicked;
        Object.Attach(hintGroup);
        Object.AddAll([ground, label]);
        IsActive = false;
    }

    public void Show()
    {
        if (IsActive || AppPrefs.GetBool(SeenKey, false))
            return;
        label.Text = TextLookup.Get("check_the_code_hint");
        Arrange(label.Layout.Width + 2 * Padding);
        IsActive = true;
        hintGroup.Alpha = 0;
        this.FadeTo(1, FadeTime)(() =>
        {
            if (IsActiveInHierarchy)
                AppPrefs.SetBool(SeenKey, true);
        });
    }

    public void Dismiss()
    {
        if (!AppPrefs.GetBool(SeenKey, false))
            AppPrefs.SetBool(SeenKey, true);
        if (IsActive)
            this.FadeTo(0, FadeTime)(ResetHidden);
    }

    public void ResetHidden() => IsActive = false;

    protected override void OnClick()
    {
        base.OnClick();
        onClicked();
    }

    private void Arrange(float width)
    {
        Size = (width, 54);
        Position = (Right - width, 112);
        ground.Size = Size;
        label.Size = Size;
    }
}
