namespace Merovane.App.Tests;

public sealed class SceneTests : IDisposable
{
    private readonly List<string> heard = [];
    private readonly World world;

    public SceneTests()
    {
        world = MerovaneApp.Start(new AppOptions
        {
            Platform = new NoPlatform(),
            Topics = TopicTable.All.Select(topic => topic with { Build = topic.Kind == AlgorithmKind.BubbleSort ? null : () => Build(topic.Kind) }),
        });
        Settle();
        Manager.GameStateChanged += (before, now) => heard.Add($"{before} to {now}");
    }

    private static GameManager Manager => GameManager.Instance;

    private static GameController Controller => GameController.Instance;

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_topic_opens_starts_and_closes()
    {
        Manager.StartDemoScene(() => heard.Add("loaded"));
        Settle();
        Assert.Equal(["Menu to Game", "loaded", "Ready"], heard);
        Assert.Equal(AlgorithmKind.Demo, Manager.Scene);

        Controller.SharedBetweenScenesNotDestroyableObject = "left behind";
        Controller.OnBackClicked();
        Settle();
        Assert.Equal(["Back", "gone", "Game to Menu"], heard[3..]);
        Assert.False(world.Scenes.IsLoaded("Demo"));
        Assert.Null(Controller.SharedBetweenScenesNotDestroyableObject);
    }

    [Fact]
    public void A_new_start_says_why_and_keeps_what_was_left_for_it()
    {
        Manager.StartDemoScene();
        Settle();
        heard.Clear();
        SceneArguments.SetPayload("kept");
        Controller.OnRestart();
        Assert.True(Controller.IsRestartClicked);
        Settle();
        Controller.OnRandom();
        Settle();
        Assert.Equal(["gone", "Ready", "Game to Game", "gone", "Random", "Game to Game"], heard);
        Assert.Equal((false, false), (Controller.IsRestartClicked, Controller.IsRandomClicked));
        Assert.Equal("kept", SceneArguments.GetPayload());
    }

    [Fact]
    public void Nothing_is_heard_while_a_scene_comes_or_goes()
    {
        Manager.StartDemoScene();
        Manager.StartArray();
        Command();
        world.Tick();
        Command();
        Assert.Equal(["Menu to Game"], heard);
        Settle();

        Controller.OnRestart();
        Command();
        Settle();
        Controller.OnBackClicked();
        Command();
        Settle();
        Assert.Equal(["Menu to Game", "Ready", "gone", "Ready", "Game to Game", "Back", "gone", "Game to Menu"], heard);

        static void Command()
        {
            Controller.OnNextClicked();
            Controller.OnBackClicked();
            Controller.OnRestart();
            Controller.OnRandom();
        }
    }

    [Fact]
    public void A_lesson_is_itself_again_when_its_exercise_closes()
    {
        Manager.StartArray();
        Settle();
        Manager.StartArrayLinearSearch();
        Settle();
        Assert.Equal(AlgorithmKind.ArrayLinearSearch, Manager.Scene);
        Manager.StopCurrentScene();
        Settle();
        Assert.Equal(AlgorithmKind.Array, Manager.Scene);
        Assert.Equal(["Menu to Game", "Ready"], heard);
    }

    [Fact]
    public void Back_is_left_to_a_scene_that_wants_it()
    {
        Manager.StartDemoScene();
        Settle();
        BackButtonInterceptor.Instance.IsIntercept = true;
        Assert.True(world.BackKey.Release());
        Settle();
        Assert.Equal(["Menu to Game", "Ready", "Back"], heard);
    }

    [Fact]
    public void One_Escape_does_one_thing()
    {
        Manager.StartDemoScene();
        Settle();
        world.BackKey.Release();
        world.BackKey.Release();
        Settle();
        Assert.False(world.IsClosed);
        world.BackKey.Release();
        Assert.True(world.IsClosed);
    }

    [Fact]
    public void A_scene_that_cannot_come_leaves_the_way_free()
    {
        Assert.Equal("Scene cannot be loaded: BubbleSort2", Assert.Throws<ArgumentException>(() => Manager.StartBubbleSort()).Message);
        Manager.StartHeapSort();
        Assert.Equal("No heap", Assert.Throws<InvalidOperationException>(world.Tick).Message);
        Assert.False(world.Scenes.IsLoaded("HeapSort"));
        Manager.StartDemoScene();
        Settle();
        Assert.Equal("Ready", heard[^1]);
    }

    private SceneObject Build(AlgorithmKind kind) => kind switch
    {
        AlgorithmKind.HeapSort => new Broken(),
        AlgorithmKind.ArrayLinearSearch => new SceneObject(),
        _ => new Listener(heard),
    };

    private void Settle()
    {
        while (world.IsMoving)
            world.Tick();
    }

    private sealed class NoPlatform : IPlatform
    {
        public void CopyText(string text) { }

        public bool OpenLink(Uri link) => false;
    }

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
