using Merovane.App.Tests.Topics;

namespace Merovane.App.Tests;

/// <summary>Scenes that bring a frame of their own: an exercise on its lesson, and one on the home screen.</summary>
public sealed class SceneInFrontTests : IDisposable
{
    private readonly List<string> heard = [];
    private readonly AppDriver driver;

    public SceneInFrontTests() => driver = new AppDriver(adjust: options => options with { Topics = TopicTable.All.Select(Build) });

    private Topic Build(Topic topic) => topic.Kind switch
    {
        AlgorithmKind.Array => topic with { Build = TopicTable.Get(AlgorithmKind.BubbleSort).Build },
        AlgorithmKind.ArrayLinearSearch or AlgorithmKind.GraphConstructor => topic with { Build = CreateScene },
        _ => topic,
    };

    public void Dispose() => driver.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(7)]
    [InlineData(60)]
    public void An_exercise_leaves_its_lesson_as_it_was(int ticksOfTheStep)
    {
        driver.Open(AlgorithmKind.Array);
        DataFactory.Instance.GetArrayDataProvider().SetCustomList([7, 6, 5, 4, 3, 2, 1]);
        driver.Press("NextButton");
        var lesson = ThereAndBack.Look(driver);
        driver.PressAndSettle("UndoButton");

        driver.Press("NextButton");
        driver.Tick(ticksOfTheStep);
        driver.Open(AlgorithmKind.ArrayLinearSearch);
        Assert.All(driver.Describe(), static look => Assert.StartsWith("World/DsArrayLinearSearch/", look));
        driver.Press("NextButton");
        driver.Press("UndoButton");
        driver.Escape();
        driver.Settle();
        Assert.Equal(["Ready", "Next", "Undo", "Back"], heard);

        Assert.Equal(lesson, ThereAndBack.Look(driver));
        Assert.False(DataFactory.Instance.GetArrayDataProvider().IsEmpty);
        driver.Press("UndoButton");
        ThereAndBack.Play(driver);
        driver.PressAndSettle("Menu", "game_menu_restart");
        Assert.NotNull(driver.TryFind("NextButton"));
        driver.PressAndSettle("Back", "hs_bubble_sort");
        Assert.Equal(UiEventType.Ready, GameController.Instance.LastUiState);
    }

    [Fact]
    public void A_scene_on_the_home_screen_has_the_stage_and_the_keys_to_itself()
    {
        driver.Open(AlgorithmKind.GraphConstructor);
        Assert.All(driver.Describe(), static look => Assert.StartsWith("World/GraphConstructor/", look));
        driver.Press("NextButton");
        GameController.Instance.HintPanel.ShowHint("Draw something", 1);
        driver.Tick(90);
        Assert.Null(driver.TryFind(nameof(HintPanel)));

        GameController.Instance.InterceptsBack = true;
        GameController.Instance.HintPanel.ShowHint("Leave?", 10);
        driver.Escape();
        driver.Tick(30);
        Assert.Equal(["Ready", "Next", "Back"], heard);
        GameManager.Instance.StopCurrentScene();
        driver.Tick(2);
        Assert.Null(driver.TryFind(nameof(HintPanel)));
        driver.Settle();
        driver.PressAndSettle("hs_bubble_sort");
        driver.Escape();
        driver.Settle();
        Assert.NotNull(driver.TryFind("hs_bubble_sort"));
    }

    private SceneObject CreateScene() => new Listener(heard) { Children = [new Canvas { Children = [new Dock()] }] };

    private sealed class Listener(List<string> heard) : UiEventListener
    {
        protected override void OnReady()
        {
            heard.Add("Ready");
            Object.Find<UndoButton>()?.Enable();
        }

        protected override void OnNext() => heard.Add("Next");

        protected override void OnUndo() => heard.Add("Undo");

        protected override void OnBack() => heard.Add("Back");
    }
}
