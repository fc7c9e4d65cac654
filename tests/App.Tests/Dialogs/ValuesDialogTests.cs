namespace Merovane.App.Tests;

public sealed class ValuesDialogTests : DialogTest, IArrayChangeListener
{
    private readonly ArraySelectSignedValuesDialog dialog;
    private readonly ArraySelectValuesDialog tens;
    private IReadOnlyList<int> heard = [];

    public ValuesDialogTests()
    {
        dialog = new(7);
        tens = new(10, 99);
        World.Root.AddAll([dialog, tens]);
    }

    void IArrayChangeListener.OnArray(IReadOnlyList<int> values) => heard = values;

    [Fact]
    public void It_looks_as_it_was_approved()
    {
        AppPrefs.SetBool("DefineArrayDialogHintsKey", false);
        dialog.Show([5, -12, 48, 7, 0, 63, -30]);
        ClickLabel("48");
        Ticks(40);
        StagePicture.Check(World, "values-dialog");
    }

    [Fact]
    public void The_dial_sets_the_chosen_value_and_ok_hands_over_the_row()
    {
        IReadOnlyList<int> taken = [];
        dialog.SetOkAction(values => taken = values);
        dialog.Show([5, -12, 48, 7, 0, 63, -30]);
        Click(Key("plus"));
        ClickLabel("63");
        Click(Key("minus"));
        ClickLabel("OK");
        Assert.Equal([6, -12, 48, 7, 0, 62, -30], taken);
        Assert.True(dialog.IsActive);
    }

    [Fact]
    public void Values_that_the_dial_lacks_become_the_nearest()
    {
        tens.Show([150, -3, 20]);
        tens.SetArrayChangeListener(this);
        Assert.Equal([99, 0, 20, 0, 0, 0, 0, 0, 0, 0], heard);
    }

    [Fact]
    public void A_listener_hears_every_change_as_long_as_the_dialog_is_open()
    {
        dialog.Show([1, 2, 3, 4, 5, 6, 7]);
        dialog.SetArrayChangeListener(this);
        Assert.Equal([1, 2, 3, 4, 5, 6, 7], heard);
        Click(Key("plus"));
        Assert.Equal(2, heard[0]);
        ClickLabel("All zeros");
        Assert.Equal(new int[7], heard);
        dialog.Hide();
        dialog.Show([1, 2, 3, 4, 5, 6, 7]);
        Assert.Equal(new int[7], heard);
    }

    [Fact]
    public void A_random_row_gives_each_value_a_part_of_the_range()
    {
        dialog.Show([]);
        dialog.SetArrayChangeListener(this);
        // Seven parts of 28 numbers; the last three numbers of the range belong to none.
        for (var round = 0; round < 20; round++)
        {
            ClickLabel("Increasing");
            Assert.All(heard, (value, i) => Assert.InRange(value, -99 + 28 * i, -99 + 28 * i + 27));
            ClickLabel("Decreasing");
            Assert.All(heard, (value, i) => Assert.InRange(value, -99 + 28 * (6 - i), -99 + 28 * (6 - i) + 27));
        }
    }

    [Fact]
    public void The_arrows_stop_at_both_ends()
    {
        dialog.Show([10, 11, 12, 13, 14, 15, 16]);
        dialog.SetArrayChangeListener(this);
        Click(Key("backward"));
        for (var i = 0; i < 9; i++)
            Click(Key("forward"));
        Click(Key("plus"));
        Assert.Equal([10, 11, 12, 13, 14, 15, 17], heard);
        Assert.False(Key("forward").IsInteractable);
        dialog.Hide();
        dialog.Show([10, 11, 12, 13, 14, 15, 16]);
        Assert.False(Key("backward").IsInteractable);
        Assert.True(Key("forward").IsInteractable);
    }

    [Fact]
    public void The_ring_keeps_up_with_quick_clicks()
    {
        AppPrefs.SetBool("DefineArrayDialogHintsKey", false);
        dialog.Show([]);
        for (var i = 0; i < 6; i++)
        {
            Click(Key("forward"));
            Ticks(6);
        }
        Ticks(20);
        Assert.False(World.IsMoving);
    }

    [Fact]
    public void Hints_are_shown_once_ever()
    {
        dialog.Show([]);
        Ticks(2);
        Assert.True(IsSeen("Turn the ring"));
        foreach (var next in new ArrayValuesDialog[] { dialog, tens })
        {
            World.BackKey.Release();
            next.Show([]);
            Ticks(2);
            Assert.False(IsSeen("Turn the ring"));
        }
    }

    [Fact]
    public void One_value_is_taken_as_the_dial_shows_it()
    {
        var single = new SelectSignedValueDialog();
        World.Root.Add(single);
        single.SetRange(1, 3);
        single.SetOkAction(value => Log.Add($"{value}"));
        single.Show();
        single.SetTitle("Weight of edge AB");
        single.GenerateRandom();
        Assert.True(IsSeen("Weight of edge AB"));
        for (var i = 0; i < 3; i++)
            Click(Key("plus"));
        ClickLabel("OK");
        Assert.Equal(["3"], Log);
    }

    private UiButton Key(string icon) => World.Root.FindAll<UiButton>().Single(button => button.Icon == icon);
}
