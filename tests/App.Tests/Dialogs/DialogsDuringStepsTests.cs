using Merovane.App.Tests.Topics;
using Merovane.App.Topics.SearchTrees;

namespace Merovane.App.Tests;

/// <summary>A look into a dialog in the middle of a lesson costs nothing.</summary>
public sealed class DialogsDuringStepsTests : IDisposable
{
    private readonly AppDriver driver = new();

    public void Dispose() => driver.Dispose();

    [Theory]
    [InlineData("hs_bubble_sort", "game_menu_manual")]
    [InlineData("hs_in_order_traversal", "game_menu_manual")]
    [InlineData("hs_dijkstra", "game_menu_examples")]
    public void A_dialog_from_the_menu_opens_again_after_Undo(string topic, string entry)
    {
        driver.Open(AllTopics.Get(topic));
        driver.PressAndSettle("NextButton");
        OpenAndClose();
        driver.PressAndSettle("UndoButton");
        OpenAndClose();

        void OpenAndClose()
        {
            driver.PressAndSettle("Menu");
            driver.PressAndSettle(entry);
            Assert.NotNull(driver.World.Root.Find<Overlay>());
            driver.Escape();
            driver.Settle();
        }
    }

    [Fact]
    public void An_explanation_that_was_read_twice_does_not_disturb_Undo()
    {
        driver.Open(AllTopics.Get("hs_red_black_tree"));
        SceneArguments.SetPayload(TreeExamples.All[TreeExampleCase.InsertCase1]);
        GameController.Instance.OnRandom();
        driver.Settle();
        var before = ThereAndBack.Look(driver);
        driver.PressAndSettle("tree_apply");
        while (driver.TryFind("Context")?.Get<SmallActionButton>() is null)
            driver.PressAndSettle("NextButton");
        for (var i = 0; i < 2; i++)
        {
            driver.PressAndSettle("Context");
            Assert.NotNull(driver.World.Root.Find<Overlay>());
            driver.Escape();
        }
        while (driver.TryFind("UndoButton") is not null)
            driver.PressAndSettle("UndoButton");
        Assert.Equal(before, ThereAndBack.Look(driver));
    }
}
