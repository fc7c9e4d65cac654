namespace Merovane.App.Topics.SearchTrees;

/// <summary>Lets the learner choose whether red-black trees explain their repairs or only do them.</summary>
public sealed class RedBlackSettings : UiEventListener
{
    private const string DetailedKey = "RedBlackDetailedPresentationKey";
    private const float Margin = 60;
    private const float SwitchTop = 112;

    private static bool IsDetailed => AppPrefs.GetBool(DetailedKey, true);

    /// <summary>The same tree, with what is chosen now for its next operation.</summary>
    public static TreeModel Apply(TreeModel tree) => tree is RedBlackTreeModel redBlack ? redBlack with { IsDetailed = IsDetailed } : tree;

    protected override void OnCreate()
    {
        base.OnCreate();
        AppPrefs.SetBool(DetailedKey, IsDetailed);
    }

    protected override void OnSettings()
    {
        var dialog = GameManager.Instance.SceneSettingsDialog;
        dialog.DestroySingleScrollViewContent();
        dialog.ShowRectInsideSingleScrollableView(CreateContent(), DialogWidth.Narrow, isStretchable: true);
    }

    private static SceneObject CreateContent()
    {
        var width = DialogSize.GetSize(DialogWidth.Narrow).X;
        var toggle = new ModeSwitcher
        {
            Name = "Detailed", IsOn = IsDetailed,
            CaptionOn = TextLookup.GetPlain("tree_rb_settings_detailed"), CaptionOff = TextLookup.GetPlain("tree_rb_settings_simple"),
        };
        toggle.Position = ((width - toggle.Size.X) / 2, SwitchTop);
        toggle.SetListener(static isOn => AppPrefs.SetBool(DetailedKey, isOn));
        var heading = new Label { Style = TextRoles.DialogHeading, Text = TextLookup.GetPlain("tree_rb_settings_title"), Position = (Margin, 0), Size = (width - 2 * Margin, SwitchTop) };
        var note = new Label { Style = TextRoles.DialogText, Color = Palette.Ink, Text = TextLookup.Get("tree_rb_settings_note"), Position = (Margin, SwitchTop + toggle.Size.Y + 24), Size = (width - 2 * Margin, 0) };
        return new SceneObject("Settings") { Size = (width, note.Position.Y + note.Layout.Height + Margin), Children = [heading, toggle, note] };
    }
}
