namespace Merovane.App.Tests;

public sealed class BasicArrayTests : StageTest
{
    private readonly LetteringHolder[] items = [new() { Position = (-2, 0) }, new(), new() { Position = (2, 0) }];
    private readonly BasicArray array;

    public BasicArrayTests()
    {
        array = new BasicArray { Items = items, Position = (0, 1) };
        World.Root.Add(array);
        array.SetValueAtIndex(0, "4");
        array.SetValueAtIndex(2, "7");
    }

    [Fact]
    public void A_box_is_as_clear_as_it_is_full()
    {
        Assert.Equal(new Vector3(2, 1), array.GetItemPosition(2));
        array.AnimateAllItemsToOpaqueOrDim(Note("shown"));
        Ticks(20);
        Assert.Equal([1, 0.35f, 1], Alphas());

        array.AnimateItemFromOpaqueToDim(2, Note("taken"));
        Assert.Equal("", items[2].GetText().Text);
        array.SetValueAtIndex(1, "9");
        array.AnimateItemFromDimToOpaque(1, Note("put"));
        Ticks(20);
        Assert.Equal([1, 1, 0.35f], Alphas());

        array.AnimateAllItemsToTransparentAndHide(Note("gone"));
        Ticks(20);
        Assert.All(items, item => Assert.False(item.IsActive));
        array.AnimateAllItemsFromTransparentToDim(Note("empty"));
        Ticks(20);
        Assert.Equal([0.35f, 0.35f, 0.35f], Alphas());
        Assert.Equal(["shown", "taken", "put", "gone", "empty"], Log);
    }

    private IEnumerable<float> Alphas() => items.Select(item => item.GetText().Alpha);
}
