namespace Merovane.App.Topics.TreeTraversal;

/// <summary>
/// Builds a tree: a click on an empty place below a node puts a value there, which the slider changes;
/// in the other mode a click removes a node with all below it. The root always stays.
/// </summary>
public sealed class TreeConstructorDialog : Dialog, ISliderValueListener
{
    private const float SliderFadeTime = 0.11f;

    private readonly TreeEditor editor;
    private readonly ModeTabs modes;
    private readonly SliderWidget slider = new()
    {
        Position = (180, 466), Size = (680, 60), MinValue = 0, MaxValue = 99, StartValue = 50, MinLabel = "0", MaxLabel = "99",
    };

    private BinaryTree tree = new(new int?[BinaryTree.PlaceCount]);
    private int chosen;
    private bool isRemoving;
    private bool isApplied;
    private Action<IReadOnlyList<int?>>? applyCallback;

    public TreeConstructorDialog()
    {
        (FixedSize, BottomMargin) = ((1040, 652), 40);
        PositiveStringId = "tree_constructor_apply";
        MessageText.Style = TextRoles.DialogHeading with { MaxLines = 1, MinSize = 26 };
        editor = new() { Position = (40, 92), Clicked = OnPlaceClicked };
        modes = new() { Position = (40, 552), Switched = SetMode };
        slider.SliderWidgetValueChangeListener = this;
        var resetButton = new SmallActionButton
        {
            Name = "ResetButton", Style = ButtonStyle.DialogCancel, CaptionKey = "tree_constructor_reset", Position = (520, 552), Size = (140, 60), Callback = Reset,
        };
        Frame.Object.AddAll([editor, slider, modes, resetButton]);
        SetOkAction(Apply);
    }

    /// <summary>Sets who gets the fifteen places of the tree, level by level.</summary>
    public void SetApplyCallback(Action<IReadOnlyList<int?>> callback) => applyCallback = callback;

    /// <summary>Opens with a tree that is there already.</summary>
    public void Show(IReadOnlyList<int?> values)
    {
        (tree, isApplied) = (new(values), true);
        Show();
    }

    /// <summary>Opens with the tree that was applied last, or with a root alone.</summary>
    public override void Show()
    {
        if (!TryOpen())
            return;
        if (isApplied)
            modes.Choose(isRemoving: false);
        else
            Reset();
    }

    void ISliderValueListener.OnValueChanged(float value)
    {
        // The slider may still be held while it fades, and its node be gone.
        if (isRemoving)
            return;
        tree = tree.With(chosen, (int)value);
        Refresh();
    }

    void ISliderValueListener.OnPointerUp() { }

    private void Apply()
    {
        isApplied = true;
        Hide();
        applyCallback?.Invoke(tree.Values);
    }

    private void Reset()
    {
        isApplied = false;
        tree = new BinaryTree(new int?[BinaryTree.PlaceCount]).With(BinaryTree.Root, slider.StartValue);
        modes.Choose(isRemoving: false);
    }

    private void SetMode(bool removes)
    {
        isRemoving = removes;
        slider.FadeTo(removes ? 0 : 1, SliderFadeTime).Play();
        if (removes)
            Refresh();
        else
            Choose(BinaryTree.Root);
    }

    private void OnPlaceClicked(int place)
    {
        if (isRemoving)
            Remove(place);
        else if (tree.Has(place))
            Choose(place);
        else if (tree.HasRoomAt(place))
        {
            tree = tree.With(place, AppUtils.RandomRange(slider.MinValue, slider.MaxValue));
            Choose(place);
        }
        else
            editor.Shake(FindRoomAbove(place));
    }

    private void Remove(int place)
    {
        tree = tree.Without(place);
        Refresh();
    }

    private void Choose(int place)
    {
        chosen = place;
        slider.SetValue(tree[place], notify: false);
        Refresh();
    }

    /// <summary>The place that needs a value before anything can stand here.</summary>
    private int FindRoomAbove(int place) => tree.HasRoomAt(place) ? place : FindRoomAbove(LevelOrder.ParentOf(place));

    private void Refresh()
    {
        editor.Show(tree, isRemoving ? null : chosen, isRemoving);
        MessageText.Text = TextLookup.GetPlain(!isRemoving ? "tree_binary_tree_constructor_select_white_node"
            : tree.Places.Count() == 1 ? "tree_binary_tree_constructor_cannot_delete_root" : "tree_binary_tree_constructor_click_node");
    }
}
