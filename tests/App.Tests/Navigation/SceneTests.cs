namespace Merovane.App.Tests;

public sealed class SceneTests : IDisposable
{
    private readonly List<string> heard = [];
    private readonly AppDriver driver;

    public SceneTests()
    {
        driver = new AppDriver(adjust: options => options with
        {
            Topics = TopicTable.All.Where(static topic => topic.Kind != AlgorithmKind.BubbleSort).Select(topic => topic with { Build = () => Build(topic.Kind) }),
        });
        Manager.FrontChanged += () => heard.Add($"{Manager.Front?.Topic.Kind.ToString() ?? "Home"} in front");
    }

    private static GameManager Manager => GameManager.Instance;

    private static GameController Controller => GameController.Instance;

    public void Dispose() => driver.Dispose();

    [Fact]
    public void A_topic_opens_starts_and_closes()
    {
        Manager.Open(TopicTable.Get(AlgorithmKind.Demo), () => heard.Add("loaded"));
        driver.Settle();
        Assert.Equal(["Demo in front", "loaded", "Ready"], heard);
        Assert.Equal(AlgorithmKind.Demo, Manager.Scene);

        Controller.SharedBetweenScenesNotDestroyableObject = "left behind";
        Controller.OnBackClicked();
        driver.Settle();
        Assert.Equal(["Back", "gone", "Home in front"], heard[3..]);
        Assert.False(driver.World.Scenes.IsLoaded("Demo"));
        Assert.Null(Controller.SharedBetweenScenesNotDestroyableObject);
    }

    [Fact]
    public void A_new_start_says_why_and_keeps_what_was_left_for_it()
    {
        driver.Open(AlgorithmKind.Demo);
        heard.Clear();
        var reasons = new List<(UiEventType, bool IsRestart, bool IsRandom)>();
        Controller.UiEvent += kind => reasons.Add((kind, Controller.IsRestartClicked, Controller.IsRandomClicked));
        SceneArguments.SetPayload("kept");
        Controller.OnRestart();
        Assert.True(Controller.IsRestartClicked);
        driver.Tick();
        Assert.True(driver.World.Scenes.IsLoaded("Demo"));
        driver.Settle();
        Controller.OnRandom();
        driver.Settle();
        Assert.Equal(["gone", "Ready", "Demo in front", "gone", "Random", "Demo in front"], heard);
        Assert.Equal([(UiEventType.Restart, true, false), (UiEventType.Ready, true, false), (UiEventType.Random, false, true)], reasons);
        Assert.Equal((false, false), (Controller.IsRestartClicked, Controller.IsRandomClicked));
        Assert.Equal("kept", SceneArguments.GetPayload());
    }

    [Fact]
    public void Nothing_is_heard_while_a_scene_comes_or_goes()
    {
        Manager.Open(TopicTable.Get(AlgorithmKind.Demo));
        Manager.Open(TopicTable.Get(AlgorithmKind.ArrayLinearSearch));
        Manager.StopCurrentScene();
        Command();
        driver.World.Tick();
        Command();
        Assert.Equal(["Demo in front"], heard);
        driver.Settle();

        Controller.OnRestart();
        Command();
        driver.Settle();
        Controller.OnBackClicked();
        Command();
        driver.Settle();
        Assert.Equal(["Demo in front", "Ready", "gone", "Ready", "Demo in front", "Back", "gone", "Home in front"], heard);

        static void Command()
        {
            Controller.OnNextClicked();
            Controller.OnBackClicked();
            Controller.OnRestart();
            Controller.OnRandom();
        }
    }

    [Fact]
    public void Back_is_left_to_a_scene_that_wants_it()
    {
        driver.Open(AlgorithmKind.Demo);
        Controller.InterceptsBack = true;
        driver.World.BackKey.Release();
        driver.Settle();
        Assert.Equal(["Demo in front", "Ready", "Back"], heard);
    }

    [Fact]
    public void One_Escape_does_one_thing()
    {
        driver.Open(AlgorithmKind.Demo);
        driver.World.BackKey.Release();
        driver.World.BackKey.Release();
        driver.Settle();
        Assert.False(driver.World.IsClosed);
        driver.World.BackKey.Release();
        Assert.True(driver.World.IsClosed);
    }

    [Fact]
    public void A_scene_that_cannot_come_leaves_the_way_free()
    {
        Assert.Equal("Scene cannot be loaded: BubbleSort2", Assert.Throws<ArgumentException>(() => Manager.Open(TopicTable.Get(AlgorithmKind.BubbleSort))).Message);
        Manager.Open(TopicTable.Get(AlgorithmKind.HeapSort));
        Assert.Equal("No heap", Assert.Throws<InvalidOperationException>(driver.World.Tick).Message);
        Assert.False(driver.World.Scenes.IsLoaded("HeapSort"));
        driver.Open(AlgorithmKind.Demo);
        Assert.Equal("Ready", heard[^1]);
    }

    [Fact]
    public void Values_that_are_left_from_before_the_first_topic_are_an_error()
    {
        DataFactory.Instance.GetDsTreeDataProvider().SetValues([1]);
        Manager.Open(TopicTable.Get(AlgorithmKind.Demo));
        Assert.StartsWith("Value provider has a cache.", Assert.Throws<InvalidOperationException>(() => driver.Tick(3)).Message);
    }

    private SceneObject Build(AlgorithmKind kind) => kind switch
    {
        AlgorithmKind.HeapSort => new Broken(),
        _ => new Listener(heard),
    };

    private sealed class Broken : Component
    {
        protected override void OnCreate() => throw new InvalidOperationException("No heap");
    }

    private sealed class Listener(List<string> heard) : UiEventListener
    {
        protected override void OnReady() => heard.Add("Ready");

        protected override void OnRandom() => heard.Add("Random");

        protected override void OnBack() => heard.Add("Back");

        protected override void OnNext() => heard.Add("Next");

        protected override void OnDestroy()
        {
            base.OnDestroy();
            heard.Add("gone");
        }
    }
}
