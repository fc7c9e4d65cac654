namespace Merovane.App.Tests;

public sealed class ExampleChoiceTests : StageTest
{
    public ExampleChoiceTests()
    {
        AppPrefs.Open();
        World.Root.AddAll([new GameManager(), new BackButtonInterceptor(), new GameController()]);
    }

    [Theory]
    [InlineData(null, ExampleCase.None)]
    [InlineData("Case3", ExampleCase.Case3)]
    [InlineData("case3", ExampleCase.None)]
    [InlineData("2", ExampleCase.None)]
    public void The_stored_example_is_found_by_its_exact_name(string? stored, ExampleCase expected)
    {
        if (stored is not null)
            AppPrefs.SetString("DijkstraPrefKey", stored);
        Assert.Equal(expected, ExampleCaseChoice.GetFor(ExamplePrefKey.DijkstraPrefKey));
        Assert.Equal(ExampleCase.None, ExampleCaseChoice.GetFor(ExamplePrefKey.BellmanFordPrefKey));
    }

    [Fact]
    public void A_choice_is_stored_and_handed_to_the_next_start()
    {
        ExampleCaseChoice.ChooseExample(ExamplePrefKey.DijkstraPrefKey, ExampleCase.Case2);
        Assert.Equal("Case2", AppPrefs.GetString("DijkstraPrefKey"));
        AppPrefs.SetString("DijkstraPrefKey", "Case4");
        Assert.True(ExampleCaseChoice.IsHandedOver());
        Assert.Equal(ExampleCase.Case2, ExampleCaseChoice.GetFor(ExamplePrefKey.DijkstraPrefKey));

        GameController.Instance.SharedBetweenScenesNotDestroyableObject = "something else";
        Assert.False(ExampleCaseChoice.IsHandedOver());
        Assert.Equal(ExampleCase.Case4, ExampleCaseChoice.GetFor(ExamplePrefKey.DijkstraPrefKey));
    }
}
