using Merovane.App.Topics.SearchTrees;

namespace Merovane.App.Tests.Topics.SearchTrees;

public sealed class SearchTreeTests : IDisposable
{
    private readonly AppDriver driver = new();

    public void Dispose() => driver.Dispose();

    [Theory]
    [InlineData(TreeKind.Bst)]
    [InlineData(TreeKind.Avl)]
    [InlineData(TreeKind.RedBlack)]
    [InlineData(TreeKind.RedBlack, false)]
    public void The_board_shows_what_the_model_holds_after_random_operations_and_each_can_be_taken_back(TreeKind kind, bool isDetailed = true)
    {
        AppPrefs.SetBool("RedBlackDetailedPresentationKey", isDetailed);
        driver.Open(kind);
        TreeModel tree = kind == TreeKind.RedBlack ? new RedBlackTreeModel() : new SearchTreeModel(IsSelfBalancing: kind == TreeKind.Avl);
        var random = new Random(11);
        for (var i = 0; i < 30; i++)
        {
            var key = random.Next(100);
            // Fills the tree to six rows, then empties it.
            if (tree.Find(key) is null && i < 20 && tree.CanTake(key))
            {
                driver.Choose(key);
                tree = tree.Insert(key);
            }
            else
            {
                var nodes = tree.GetNodesBreadthFirst();
                key = nodes[random.Next(nodes.Count)].Key;
                driver.Press($"Node {key}");
                tree = tree.Delete(key);
            }
            PlayThereAndBack();
            AssertShown(tree);
        }
    }

    /// <summary>Every button on the pages starts its case, which plays to its end and back, and the next random tree is random again.</summary>
    [Theory]
    [InlineData(TreeKind.Avl, 12)]
    [InlineData(TreeKind.RedBlack, 25)]
    [InlineData(TreeKind.RedBlack, 25, false)]
    public void Each_case_that_the_pages_offer_can_be_played(TreeKind kind, int count, bool isDetailed = true)
    {
        AppPrefs.SetBool("RedBlackDetailedPresentationKey", isDetailed);
        driver.Open(kind);
        var pages = (kind == TreeKind.Avl ? AvlPages.CreateInfo() : RedBlackPages.CreateInfo()).SelectMany(static tab => tab.Pages).ToList();
        driver.World.Root.AddAll(pages);
        var buttons = pages.SelectMany(static page => page.FindAll<SmallActionButton>()).ToList();
        Assert.Equal(count, buttons.Count);
        foreach (var button in buttons)
        {
            button.Click();
            driver.Settle();
            Assert.Equal(button.Caption, Context);
            PlayThereAndBack();
        }

        GameController.Instance.OnRandom();
        driver.Settle();
        Assert.Equal("", Context);
        Assert.Equal(10, driver.World.Root.FindAll<Node>().Count());
    }

    /// <summary>A black node is missing on the left at last, where the tree has its long paths, and a turn takes that side one row lower.</summary>
    [Fact]
    public void A_red_black_deletion_can_lead_to_a_seventh_row()
    {
        var longSide = Black(Full(3), Black(Full(2), Black(Full(1), Full(1) with { IsBlack = false, Left = Full(1), Right = Full(1) })));
        var next = 0;
        var tree = new RedBlackTreeModel(Number(Black(longSide, Black(Full(4), Full(4)) with { IsBlack = false })));
        Assert.Equal(6, tree.Height);

        var board = new BstTree(RedBlackLook.Of);
        driver.World.Root.Add(board);
        board.Build(tree);
        var steps = TreeSteps.Delete(board, tree, 0);
        Assert.Equal(7, steps.Tree.Height);
        for (var i = 0; i < steps.Count; i++)
        {
            steps[i].Play();
            driver.Settle();
        }
        Assert.All(board.Object.FindAll<Node>(), static node => Assert.InRange(node.Position.Y, -2.45f, 2.5f));
        board.ClearMarks().Play();
        driver.Settle();
        AssertShown(steps.Tree);

        static TreeModelNode Black(TreeModelNode? left, TreeModelNode? right) => new(0, left, right, IsBlack: true);

        static TreeModelNode Full(int rows) => rows == 1 ? Black(null, null) : Black(Full(rows - 1), Full(rows - 1));

        TreeModelNode? Number(TreeModelNode? node)
        {
            if (node is null)
                return null;
            var left = Number(node.Left);
            return node with { Left = left, Key = next++, Right = Number(node.Right) };
        }
    }

    /// <summary>The number after each step; 0 for none.</summary>
    [Theory]
    [InlineData(TreeExampleCase.InsertAdditionalCase123, "000110002222233330")]
    [InlineData(TreeExampleCase.DeleteCase134, "000001111111333333444440")]
    [InlineData(TreeExampleCase.DeleteCase24, "000002220044440")]
    public void The_number_of_a_case_is_seen_until_its_repair_is_over(TreeExampleCase name, string numbers)
    {
        driver.Open(TreeKind.RedBlack);
        var (example, board) = (TreeExamples.All[name], driver.World.Root.Find<BstTree>()!);
        var tree = example.Begin(new RedBlackTreeModel()).Tree;
        var steps = example.ToInsert is { } key ? TreeSteps.Insert(board, tree, key) : TreeSteps.Delete(board, tree, example.ToDelete!.Value);
        Assert.Equal(numbers, string.Concat(Enumerable.Range(1, steps.Count).Select(steps.FixCaseAfter)));
    }

    [Fact]
    public void A_choice_in_the_settings_counts_from_the_next_operation_on()
    {
        AppPrefs.SetString("RedBlackDetailedPresentationKey", "whatever");
        driver.Open(TreeKind.RedBlack);
        foreach (var key in new[] { 20, 10, 30 })
            driver.Insert(key);
        driver.Choose(5);
        driver.Press("tree_apply");
        GameController.Instance.OnSettings();
        driver.Settle();
        driver.Press("Detailed");
        driver.Escape();
        driver.Settle();
        Assert.Equal(8, CountSteps());
        while (driver.TryFind("button_done") is null)
            driver.PressAndSettle("NextButton");
        driver.PressAndSettle("button_done");
        driver.Choose(3);
        driver.Press("tree_apply");
        Assert.Equal(6, CountSteps());

        int CountSteps() => driver.World.Root.Find<Commands<TreeViewState>>()!.State.Steps!.Count;
    }

    [Fact]
    public void To_open_a_tree_takes_back_no_choice_that_was_made_in_another_window()
    {
        const string key = "RedBlackDetailedPresentationKey";
        using var preferences = new TemporaryFolder();
        AppPrefs.Open(preferences.Path);
        driver.Open(TreeKind.RedBlack);
        Assert.Equal("1", new PreferenceStore(preferences.Path).Get(key));

        new PreferenceStore(preferences.Path).Set(key, "0");
        driver.GoHome();
        driver.Open(TreeKind.Bst);
        Assert.Equal("0", new PreferenceStore(preferences.Path).Get(key));
    }

    [Theory]
    [InlineData(new int[0], 50, "The tree is empty, so 50 would be its root.")]
    [InlineData(new[] { 50, 30 }, 20, "20 is smaller than 30, so it would become the left child of 30.")]
    [InlineData(new[] { 50, 30 }, 40, "40 is larger than 30, so it would become the right child of 30.")]
    public void While_a_key_is_chosen_its_place_is_explained(int[] inserted, int key, string message)
    {
        driver.Open(TreeKind.Bst);
        foreach (var other in inserted)
            driver.Insert(other);
        driver.Choose(key);
        Assert.Equal(message, driver.Message);
    }

    [Fact]
    public void A_key_that_is_there_or_finds_no_place_cannot_be_inserted()
    {
        driver.Open(TreeKind.Bst);
        foreach (var key in Enumerable.Range(0, 6))
            driver.Insert(key);
        driver.Choose(3);
        Assert.False(driver.IsEnabled("tree_apply"));
        Assert.Equal("3 is in the tree already, and a search tree holds each key only once.", driver.Message);
        Assert.Equal(["3"], Nodes(Badge.Attention));

        // While the slider is dragged only the marks change.
        driver.World.Pointer.Press((290, 620));
        driver.World.Pointer.Move((600, 620));
        driver.Settle();
        Assert.Equal(("", 0, 1), (driver.Message, Nodes(Badge.Attention).Count, Nodes(Badge.NotAllowed).Count));
        driver.World.Pointer.Release((600, 620));
        driver.Settle();
        Assert.Contains("seventh level", driver.Message);

        driver.PressAndSettle("tree_why");
        Assert.True(BaseDialog.IsAnyVisible);
        driver.Settle();
        driver.Escape();
        driver.PressAndSettle("button_cancel");
        Assert.Equal(Enumerable.Range(0, 6).Select(static key => $"{key}"), Nodes(Badge.None));
    }

    [Fact]
    public void The_way_back_of_an_operation_leads_to_where_it_was_chosen()
    {
        driver.Open(TreeKind.Bst);
        Assert.Equal([TextLookup.GetPlain("tree_no_actions_yet")], ReadLog());
        driver.Escape();
        driver.Settle();
        driver.Insert(40);
        driver.Choose(70);
        var chosen = ThereAndBack.Look(driver);
        driver.Press("tree_apply");
        // Even before the slider has gone.
        driver.Tick(2);
        driver.Settle();
        driver.Press("UndoButton");
        driver.Tick(2);
        Assert.NotEqual(ButtonState.Disabled, driver.Find("tree_apply").Get<UiButton>()!.State);
        Assert.Equal(chosen, ThereAndBack.Look(driver));

        // Another key now, and from there it is a new insertion.
        driver.Press("plus");
        driver.PressAndSettle("tree_apply", "button_done");
        Assert.Equal(["40", "71"], Nodes(Badge.None));
        Assert.Equal(["1. 40 inserted", "2. 71 inserted"], ReadLog());
    }

    [Fact]
    public void A_node_is_chosen_by_a_click_and_left_by_a_click_on_the_board()
    {
        driver.Open(TreeKind.Avl);
        foreach (var key in new[] { 50, 30, 70, 20 })
            driver.Insert(key);
        driver.Press("Node 30");
        driver.PressAndSettle("Node 70");
        Assert.Equal(["70"], Nodes(Badge.Delete));
        Assert.Equal((true, false), (driver.IsEnabled("button_delete"), driver.IsEnabled("button_add")));
        driver.Click((667, 550));
        driver.Settle();
        Assert.Equal(4, Nodes(Badge.None).Count);
        Assert.Equal((null, true), (driver.TryFind("button_delete"), driver.IsEnabled("button_add")));

        driver.PressAndSettle("Node 70", "button_delete");
        // Each click is answered, also while the answer to the one before is there.
        foreach (var key in new[] { 20, 50 })
        {
            driver.Press($"Node {key}");
            driver.Tick(30);
            Assert.Equal($"You can choose {key} when the deletion is over: 4 more steps.", driver.Find("HintPanel").FindAll<Label>().First().Text);
        }
    }

    [Fact]
    public void Only_a_tree_that_would_be_lost_keeps_the_learner()
    {
        driver.Open(TreeKind.Bst);
        driver.PressAndSettle("button_add");
        driver.Escape();
        Assert.True(BaseDialog.IsAnyVisible);
        driver.Settle();
        driver.Escape();
        driver.PressAndSettle("button_cancel");
        driver.Escape();
        driver.Settle();
        Assert.Null(driver.World.Root.Find<BstTree>());

        driver.Open(TreeKind.Bst);
        driver.Insert(5);
        driver.Escape();
        driver.Settle();
        driver.ClickText("OK");
        driver.Settle();
        Assert.Null(driver.World.Root.Find<BstTree>());
        driver.Open(AlgorithmKind.HeapSort);
        driver.Escape();
        driver.Settle();
        Assert.Null(driver.TryFind("HeapSortBoard"));
    }

    /// <summary>Clicks whatever is there at any moment. Now and then the tree is cleared, filled anew or left in the middle of a step.</summary>
    [Theory]
    [InlineData(TreeKind.Bst)]
    [InlineData(TreeKind.Avl)]
    [InlineData(TreeKind.RedBlack)]
    public void An_impatient_learner_spoils_nothing(TreeKind kind)
    {
        driver.Open(kind);
        string[] buttons = ["button_add", "tree_apply", "NextButton", "NextButton", "UndoButton", "button_done", "button_cancel", "button_delete", "plus", "minus"];
        var random = new Random(5);
        var examples = TreeExamples.All.Values.ToList();
        for (var click = 0; click < 3000; click++)
        {
            var nodes = driver.World.Root.FindAll<Node>().ToList();
            if (click % 200 == 199)
                StartAnew(click / 200 % 4);
            else if (random.Next(8) == 0 && nodes.Count > 0)
                driver.Press(nodes[random.Next(nodes.Count)].Name);
            else if (buttons[random.Next(buttons.Length)] is var button && driver.TryFind(button) is not null)
                driver.Press(button);
            driver.Tick(random.Next(15));
        }

        // Whatever is under way comes to its end.
        string[] onwards = ["button_cancel", "NextButton", "button_done"];
        for (driver.Settle(); onwards.FirstOrDefault(button => driver.TryFind(button) is not null) is { } next; driver.Settle())
            driver.Press(next);
        driver.Click((667, 550));
        driver.Settle();
        AssertShown(driver.World.Root.Find<Commands<TreeViewState>>()!.State.Tree);

        void StartAnew(int way)
        {
            if (way == 3)
            {
                driver.Escape();
                driver.Settle();
                if (BaseDialog.IsAnyVisible)
                    driver.ClickText("OK");
                driver.Settle();
                driver.Open(kind);
            }
            else if (way == 2)
                GameController.Instance.OnClear();
            else
            {
                SceneArguments.SetPayload(way == 1 ? examples[random.Next(examples.Count)] : null);
                GameController.Instance.OnRandom();
            }
        }
    }

    private string Context => driver.TryFind("Context")?.Get<Tag>()!.Text ?? "";

    /// <summary>All that stands on the panel of the log below its name.</summary>
    private List<string> ReadLog()
    {
        driver.PressAndSettle("Activity");
        var texts = driver.World.Root.Find<OperationLog>()!.Object.FindAll<Label>().Select(static text => TextMarkup.Strip(text.Text));
        return texts.Where(static text => text != "").Skip(1).ToList();
    }

    /// <summary>The texts of all nodes with this sign.</summary>
    private List<string> Nodes(Badge badge) =>
        driver.World.Root.FindAll<Node>().Where(node => node.Look.Badge == badge).Select(static node => node.Text).Order().ToList();

    /// <summary>Plays an operation to its end, back and to its end again.</summary>
    private void PlayThereAndBack()
    {
        var seen = new List<IReadOnlyList<string>> { ThereAndBack.Look(driver) };
        Forward();
        for (var position = seen.Count - 2; position >= 0; position--)
        {
            driver.Press("UndoButton");
            Assert.Equal(seen[position], ThereAndBack.Look(driver));
        }
        Forward();
        driver.PressAndSettle("button_done");

        void Forward()
        {
            for (var position = 1; driver.TryFind("button_done") is null; position++)
            {
                driver.Press(position > 1 ? "NextButton" : driver.TryFind("tree_apply")?.Name ?? driver.TryFind("button_delete")?.Name ?? "NextButton");
                var look = ThereAndBack.Look(driver);
                // Each operation of a plain tree is a single step, so nothing is said of its progress.
                if (driver.Find("Progress").Get<Tag>()!.Text.Split(' ') is [_, var played, ..])
                    Assert.Equal($"{position}", played);
                if (position == seen.Count)
                    seen.Add(look);
                Assert.Equal(seen[position], look);
            }
        }
    }

    /// <summary>What all operations have left is the same as a board that is built at once.</summary>
    private void AssertShown(TreeModel tree)
    {
        var fresh = new BstTree(tree is RedBlackTreeModel ? RedBlackLook.Of : static _ => NodeLook.Plain);
        driver.World.Root.Add(fresh);
        fresh.Build(tree);
        var expected = Read(fresh);
        fresh.Destroy();
        Assert.Equal(expected, Read(driver.World.Root.Find<BstTree>()!));
    }

    private static List<string> Read(BstTree board) => board.Object.FindAll<Figure>().Where(static look => look is Node or Link)
        // After a turn a line may run from the child to the parent.
        .Select(static look => $"{look.Position} {look.Scale} {look.Alpha} {string.Join(' ', look.Describe().Split(' ').Order())}").Order().ToList();
}
