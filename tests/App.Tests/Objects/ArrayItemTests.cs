namespace Merovane.App.Tests;

public sealed class ArrayItemTests : StageTest, IItemMovingListener
{
    private readonly ArrayItem item = new(3) { Position = (1, 0.5f), Pivot = new Pivot("pivot") };

    public ArrayItemTests()
    {
        Add(item).SetListener(this);
        item.SetValue(8);
    }

    void IItemMovingListener.OnItemStartMoving(string name, int currentIndex, int newIndex) => Log.Add($"{name} starts {currentIndex} {newIndex}");

    void IItemMovingListener.OnItemStopMoving(string name, int currentIndex, int newIndex) => Log.Add($"{name} stops {currentIndex} {newIndex}");

    [Fact]
    public void An_item_takes_its_value_to_another_place_and_tells_so()
    {
        var before = new ItemSnapshot(item, 0);
        item.MoveTo(1, 0, 0, 1);
        Assert.Empty(Log);
        item.MoveTo(4, 0, 2, 1.5f);
        Ticks(19);
        Assert.Equal(["Item 3 starts 0 2"], Log);
        Ticks(1);
        Assert.Equal(["Item 3 starts 0 2", "Item 3 stops 0 2"], Log);
        Assert.Equal(new ItemSnapshot((4, 0.5f), 3, 2, 8), new ItemSnapshot(item, 2));

        item.MoveTo(before.Position.X, 1, Note("back"));
        Ticks(31);
        Assert.Equal("back", Log[^1]);
        Assert.Equal(before, new ItemSnapshot(item, 0));
        Assert.Equal(("(id = 3, pos = 1) ", "(id = 3, pos = 1, value = 8) "), ($"{before}", $"{item}"));
    }

    [Fact]
    public void A_hidden_value_stays_hidden_until_another_one_comes()
    {
        item.MakeTextTransparent();
        item.SetValueWithAnimation(8, Note("same"), 1);
        item.AnimateToOpaque(1, Note("opaque"));
        Assert.Equal(["same", "opaque"], Log);
        Assert.True(item.IsTextTransparent());
        item.SetValueWithAnimation(-5, Note("new"), 2);
        Ticks(9);
        Assert.Equal(2, Log.Count);
        Ticks(1);
        Assert.Equal("new", Log[^1]);
        Assert.False(item.IsTextTransparent());
        Assert.Equal(-5, item.GetValue());
    }

    [Fact]
    public void An_item_outside_the_range_recedes()
    {
        item.SetDefault(1, Note("default already"));
        item.SetUnselected(2, Note("unselected"));
        Assert.False(item.IsDefaultBackground());
        Assert.Equal(["default already"], Log);
        Ticks(5);
        item.SetDefault(2, Note("default"));
        Assert.Equal(["default already", "unselected"], Log);
        Ticks(11);
        Assert.Equal("default", Log[^1]);
        Assert.Equal(Palette.Paper, item.Object.FindAll<ArrayCell>().Single().Color);
    }

    [Fact]
    public void The_last_wish_for_the_pivot_marker_wins()
    {
        var marker = item.Object.FindAll<Pivot>(includeInactive: true).Single();
        Assert.False(marker.IsActive);
        item.ShowPivot();
        Ticks(20);
        item.HidePivot();
        Ticks(5);
        item.ShowPivot();
        Ticks(30);
        Assert.True(item.IsPivotShown() && marker.IsActive);
        item.HidePivot();
        Assert.False(item.IsPivotShown());
        Ticks(21);
        Assert.False(marker.IsActive);
    }
}
