using Merovane.App.Topics.UnionFind;

namespace Merovane.App.Tests.Topics.UnionFind;

public sealed class UnionFindTests : IDisposable
{
    private static readonly Vector2 Ground = (667, 560);

    private readonly AppDriver driver = new();

    public UnionFindTests() => driver.Open(AlgorithmKind.UnionFind);

    public void Dispose() => driver.Dispose();

    /// <summary>Clicks whatever is there at any moment. As long as no union is ended, the board at rest stays what it is.</summary>
    [Fact]
    public void A_union_that_is_taken_back_leaves_nothing_behind()
    {
        string[] buttons = ["uf_button_union", "uf_button_union", "NextButton", "NextButton", "UndoButton", "button_done"];
        var random = new Random(23);
        var (takenBack, complete) = (0, 0);
        var rest = LookAtRest();
        var ended = 0;
        for (var round = 0; round < 350; round++)
        {
            for (var click = random.Next(16); click >= 0; click--)
            {
                if (random.Next(2) == 0)
                    driver.Press($"Node {(char)('A' + random.Next(9))}");
                else if (random.Next(12) == 0)
                    driver.Click(Ground);
                else if (buttons[random.Next(buttons.Length)] is var button && driver.TryFind(button) is not null)
                    driver.Press(button);
                driver.Tick(random.Next(random.Next(40)));
            }
            driver.Settle();
            if (State.Played > 0 && random.Next(3) == 0)
                End();
            takenBack += State.Played > 0 ? 1 : 0;
            for (; driver.TryFind("UndoButton") is not null; driver.Settle())
                driver.Press("UndoButton");
            var now = LookAtRest();
            if (State.Log.Count == ended)
                Assert.Equal(rest, now);
            (rest, ended) = (now, State.Log.Count);
            if (!State.Sets.IsOneSet)
                continue;
            Assert.Equal("All nodes belong to one set now. Restart in the menu gives you single nodes again.", driver.Message);
            complete++;
            GameController.Instance.OnRestart();
            (rest, ended) = (LookAtRest(), 0);
        }
        Assert.True(takenBack > 30 && complete > 1, $"{takenBack} unions taken back, {complete} forests complete");
    }

    [Theory]
    [InlineData("AB", "AB")]
    [InlineData("ABAC", "CB")] // who gives up the first place leaves it to the next
    [InlineData("ABBC", "AC")]
    [InlineData("ABCA", "B")] // there is no third place
    public void Nodes_are_chosen_and_given_up(string clicks, string expected)
    {
        foreach (var node in clicks)
        {
            // A finger misses the disc a little, and must not give up what it has chosen before.
            driver.Click(AppDriver.MiddleOf(driver.Find($"Node {node}")) + (0, 38));
            // Sooner it would be a double click.
            driver.Tick(31);
        }
        Assert.Equal(expected, string.Concat(new[] { State.First, State.Second }.Where(static element => element is not null).Select(static element => (char)('A' + element!))));
        Assert.Equal(expected.Length == 2, driver.IsEnabled("uf_button_union"));
        if (expected.Length < 2)
            return;
        driver.PressAndSettle("uf_button_union");
        End();
        // Of two single nodes the first one becomes the root.
        Assert.Equal(expected[0] - 'A', State.Sets.Parents[expected[1] - 'A']);
    }

    [Fact]
    public void What_cannot_be_chosen_is_explained()
    {
        driver.PressAndSettle("Node A", "Node B");
        driver.Press("Node C");
        AssertHint("Two nodes are chosen already. Click one of them to choose another in its place.");
        driver.PressAndSettle("uf_button_union");
        driver.Press("Node D");
        AssertHint("First play these steps to their end with Next.");
        // A click beside all nodes takes a hint away, too, also while a union is played.
        driver.Press("Node D");
        driver.Tick(30);
        driver.Click(Ground);
        driver.Tick(10);
        Assert.Null(driver.TryFind("HintPanel"));
        driver.PressAndSettle("NextButton");
        driver.Press("Node D");
        AssertHint("Press Done first. Then you can choose nodes again.");
        driver.PressAndSettle("button_done");
        driver.Press("Node B");
        driver.Press("Node A");
        AssertHint("These two nodes are in the same set already.");
        driver.Click(Ground);
        Assert.Equal((null, null), (State.First, State.Second));

        void AssertHint(string expected)
        {
            driver.Tick(30);
            Assert.Equal(expected, driver.Find("HintPanel").FindAll<Label>().First().Text);
            // Whoever clicks it away keeps what is chosen.
            var chosen = (State.First, State.Second);
            driver.Press("HintPanel");
            driver.Tick(10);
            Assert.Null(driver.TryFind("HintPanel"));
            Assert.Equal(chosen, (State.First, State.Second));
        }
    }

    [Fact]
    public void A_forest_comes_softly_when_the_lesson_starts()
    {
        GameController.Instance.OnRestart();
        driver.Tick(8);
        Assert.Equal(9, driver.World.SeenLooks().Count(static seen => seen is { Look: Node, Alpha: > 0.1f and < 0.9f }));
        driver.Settle();
        Assert.Equal(9, driver.World.SeenLooks().Count(static seen => seen is { Look: Node, Alpha: 1 }));
    }

    /// <summary>Every button on the pages starts its example, whose nodes are chosen again after the way back. Its forest is the learner's then.</summary>
    [Fact]
    public void Each_example_is_played_there_and_back()
    {
        var examples = UnionFindExample.Unites.Concat(UnionFindExample.Finds).ToList();
        Assert.Equal(9, examples.Count);
        foreach (var example in examples)
        {
            var pages = UnionFindPages.CreateInfo().SelectMany(static tab => tab.Pages).ToList();
            driver.World.Root.AddAll(pages);
            pages.SelectMany(static page => page.FindAll<SmallActionButton>()).Single(button => button.Caption == example.Title).Click();
            driver.Settle();
            pages.ForEach(static page => page.Destroy());

            Assert.Equal(example.Elements.Order(), ChosenNodes());
            driver.Press("Node B");
            driver.Tick(30);
            driver.Click(Ground);
            driver.Tick(10);
            Assert.Null(driver.TryFind("HintPanel"));
            Assert.NotEqual(0, ThereAndBack.Play(driver));
            End();
            var log = example.Unions.Count(static letter => letter == ' ') + (example.Unions == "" ? 0 : 1);
            Assert.Equal((log + 1, 0), (State.Log.Count, ChosenNodes().Count));
            Assert.DoesNotContain(driver.World.Seen<Tag>(), static tag => tag.Text == "root");
            AssertNodesStandApart();
        }
        GameController.Instance.OnRestart();
        driver.Settle();
        Assert.Equal((9, 0), (driver.World.Root.FindAll<Node>().Count(), State.Log.Count));
    }

    [Fact]
    public void No_node_covers_another_one_while_a_tree_moves()
    {
        foreach (var example in UnionFindExample.Unites.Concat(UnionFindExample.Finds))
        {
            SceneArguments.SetPayload(example);
            GameController.Instance.OnRandom();
            driver.Settle();
            while (driver.TryFind("button_done") is null)
                for (driver.Press("NextButton"); driver.World.IsMoving; driver.Tick())
                    AssertNodesStandApart();
        }
    }

    /// <summary>What the unions of the examples leave, as parents and ranks.</summary>
    [Theory]
    [InlineData("CD", "012345678", "000000000")]
    [InlineData("AC", "002245678", "101000000")]
    [InlineData("AF", "000245578", "201001000")]
    [InlineData("DF", "000245557", "201002010")]
    [InlineData("IE", "000040557", "301002010")]
    public void The_forest_of_an_example_comes_out_of_its_unions(string elements, string parents, string ranks)
    {
        var sets = UnionFindExample.Unites.Single(example => example.Elements == elements).Sets;
        Assert.Equal((parents, ranks), (string.Concat(sets.Parents.Take(9)), string.Concat(sets.Ranks.Take(9))));
        Assert.All(Enumerable.Range(9, sets.Count - 9), element => Assert.Equal((element, 0), (sets.Parents[element], sets.Ranks[element])));
    }

    [Theory]
    [MemberData(nameof(TextsFitTests.Languages), MemberType = typeof(TextsFitTests))]
    public void Every_text_has_room(TranslationLanguage language)
    {
        driver.Speak(language);
        foreach (var example in UnionFindExample.Unites)
        {
            SceneArguments.SetPayload(example);
            GameController.Instance.OnRandom();
            driver.Settle();
            for (; driver.TryFind("button_done") is null; driver.PressAndSettle("NextButton"))
                TextsFitTests.AssertAllFit(driver, driver.Message!);
            TextsFitTests.AssertAllFit(driver, driver.Message!);
            Assert.True(TextRoles.StepMessage.Size - driver.World.Root.Find<MessagePanel>()!.Object.FindAll<Label>().First().Layout.Size < 3, driver.Message);
        }
        // The name of the operation stands between the title and the buttons.
        var name = driver.Find("Context").Get<Tag>()!;
        Assert.InRange(name.StageBounds.X, TopPanelCanvas.EndOf(TextLookup.GetPlain("game_title_union_find")) + 16, Stage.Width);
    }

    private UnionFindState State => driver.World.Root.Find<Commands<UnionFindState>>()!.State;

    /// <summary>Plays what runs to its end.</summary>
    private void End()
    {
        while (driver.TryFind("button_done") is null)
            driver.PressAndSettle("NextButton");
        driver.PressAndSettle("button_done");
    }

    /// <summary>All that is seen when no union runs and nothing is chosen.</summary>
    private IReadOnlyList<string> LookAtRest()
    {
        driver.Settle();
        driver.Click(Ground);
        AssertNodesStandApart();
        return ThereAndBack.Look(driver);
    }

    private List<char> ChosenNodes() =>
        driver.World.Root.FindAll<Node>().Where(static node => node.Look.IsChosen).Select(static node => node.Text[0]).ToList();

    private void AssertNodesStandApart()
    {
        var nodes = driver.World.Seen<Node>().Select(static node => node.StageBounds).ToList();
        Assert.All(nodes, static node => Assert.True(node.X > 32 && node.Right < Stage.Width - 32 && node.Y > 104 && node.Bottom < 600));
        for (var i = 0; i < nodes.Count; i++)
            Assert.All(nodes.Skip(i + 1), other => Assert.True((other.Middle - nodes[i].Middle).Length >= nodes[i].Width));
    }
}
