using Merovane.App.Topics.UnionFind;

namespace Merovane.App.Tests;

/// <summary>Whoever starts a topic anew finds its explanation where it was left.</summary>
public sealed class InfoPagesTests : IDisposable
{
    private readonly AppDriver driver = new();

    // The dialog is older than the topic then, as it mostly is.
    public InfoPagesTests()
    {
        OpenExplanation("hs_bubble_sort");
        driver.GoHome();
    }

    public void Dispose() => driver.Dispose();

    [Theory]
    [InlineData("game_menu_restart")]
    [InlineData("game_menu_random")]
    public void Started_from_the_menu(string entry)
    {
        OpenExplanation("hs_quick_sort");
        var place = Scroll();
        driver.Escape();
        driver.PressAndSettle("Menu");
        driver.PressAndSettle(entry);
        AssertFoundAt(place);
    }

    [Fact]
    public void Started_by_an_example_on_the_page()
    {
        OpenExplanation("hs_union_find");
        driver.World.Root.FindAll<PanelDialogButton>()[1].Click();
        var place = Scroll();
        driver.Find(UnionFindExample.Unites[0].Title).Get<SmallActionButton>()!.Click();
        driver.Settle();
        AssertFoundAt(place);
    }

    private void AssertFoundAt(float place)
    {
        Assert.False(BaseDialog.IsAnyVisible);
        driver.PressAndSettle("Info");
        Assert.Equal(place, GameManager.Instance.InfoDialog.ContentY);
    }

    private float Scroll()
    {
        driver.World.Pointer.Wheel((667, 375), (0, -4));
        driver.Settle();
        var place = GameManager.Instance.InfoDialog.ContentY;
        Assert.True(place > 0);
        return place;
    }

    private void OpenExplanation(string topic)
    {
        driver.Open(AllTopics.Get(topic));
        driver.PressAndSettle("Info");
    }
}
