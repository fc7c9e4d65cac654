namespace Merovane.App.Tests;

public sealed class ArrayPartsTests : StageTest
{
    [Fact]
    public void A_box_and_its_value_fade_as_one()
    {
        var item = Add(new BaseArrayItem());
        item.MakeTransparent();
        item.AlphaAnimate(0.5f, 1, Note("half"));
        Ticks(11);
        item.AnimateToOpaque(10, Note("opaque"));
        Ticks(2);
        Assert.All(item.Object.FindAll<Renderer>(), look => Assert.Equal(1, look.Alpha));
        item.AnimateToOpaque(1, Note("opaque already"));
        Assert.Equal(["half", "opaque", "opaque already"], Log);

        item.AnimateToOpaque(Note("appeared anew"));
        Assert.Equal(0.5f, item.GetSpriteBackgroundAlpha());
        Ticks(2);
        Assert.Equal("appeared anew", Log[^1]);
    }

    [Fact]
    public void A_box_beyond_the_end_obeys_the_last_wish()
    {
        var item = Add(new FakeItem());
        item.Show();
        Ticks(5);
        item.Hide();
        Ticks(5);
        item.Show();
        Ticks(25);
        Assert.True(item.IsActive);
        item.Hide();
        Ticks(25);
        Assert.False(item.IsActive);
    }

    [Fact]
    public void Empty_places_appear_one_after_another()
    {
        ArrayCell[] places = [new(), new(), new()];
        Add(new FakeArray { Items = places }).Animate(2, Note("all"));
        Ticks(15);
        Assert.Equal(1, places[0].Alpha);
        Assert.InRange(places[1].Alpha, 0.1f, 0.9f);
        Assert.Equal(0, places[2].Alpha);
        Ticks(20);
        Assert.Equal(["all"], Log);
    }
}
