using Merovane.App.Topics.TreeTraversal;
using static Merovane.App.Tests.Topics.TreeTraversal.TraversalLesson;

namespace Merovane.App.Tests.Topics.TreeTraversal;

public sealed class TreeConstructorTests : IDisposable
{
    private readonly AppDriver driver = Open(AlgorithmKind.PreOrderTraversal, Trees.Read("4 2 6 1"));

    public TreeConstructorTests() => OpenDialog();

    public void Dispose() => driver.Dispose();

    [Fact]
    public void Whatever_is_clicked_the_tree_has_a_root_and_no_node_without_its_parent()
    {
        var random = new Random(5);
        string[] buttons = ["SetMode", "RemoveMode", "ResetButton", "Slider", "OkButton"];
        for (var click = 0; click < 2000; click++)
        {
            var name = random.Next(4) > 0 ? $"Place {random.Next(BinaryTree.PlaceCount)}" : buttons[random.Next(buttons.Length)];
            if (name == "Slider")
                driver.Click((random.Next(327, 1008), 545));
            else if (driver.TryFind(name) is not null)
                driver.Press(name);
            driver.Tick(random.Next(4));
            if (name != "OkButton")
                continue;
            var tree = new BinaryTree(DataFactory.Instance.GetDsTreeDataProvider().GetValues());
            Assert.Contains(BinaryTree.Root, tree.Places);
            Assert.All(tree.Places.Skip(1), place => Assert.True(tree.Has((place - 1) / 2)));
            driver.Settle();
            Assert.Equal(string.Join(' ', tree.Values.OfType<int>()), ReadBoard(driver));
            OpenDialog();
        }
    }

    [Fact]
    public void A_click_sets_a_value_that_the_slider_changes()
    {
        driver.Press("Place 5");
        Assert.InRange(int.Parse(ReadDialog(driver).Split(' ')[4]), 0, 99);
        // That is the current mode already, so the place stays chosen.
        driver.Press("SetMode");
        driver.Click((327, 545));
        Assert.Equal("4 2 6 1 0", ReadDialog(driver));
        driver.Press("Place 1");
        driver.Click((1007, 545));
        Assert.Equal("4 99 6 1 0", ReadDialog(driver));
    }

    [Theory]
    [InlineData(9, 4)] // its parent is empty
    [InlineData(13, 6)]
    public void A_locked_place_shakes_the_one_that_needs_a_value_first(int locked, int shaken)
    {
        var places = driver.World.Root.Find<TreeEditor>()!.Object.FindAll<Node>().ToDictionary(static node => node.Name, static node => node.Position);
        driver.Press($"Place {locked}");
        driver.Tick(2);
        var moved = driver.World.Root.Find<TreeEditor>()!.Object.FindAll<Node>().Where(node => node.Position != places[node.Name]);
        Assert.Equal([$"Place {shaken}"], moved.Select(static node => node.Name));
        Assert.Equal("4 2 6 1", ReadDialog(driver));
    }

    [Fact]
    public void A_node_goes_with_all_below_it_but_the_root_stays()
    {
        driver.Press("RemoveMode");
        driver.Press("Place 0");
        Assert.Equal("4 2 6 1", ReadDialog(driver));
        driver.Press("Place 1");
        Assert.Equal("4 6", ReadDialog(driver));
        driver.Press("Place 2");
        Assert.Contains(TextLookup.Get("tree_binary_tree_constructor_cannot_delete_root"), string.Join('\n', driver.Describe()));
    }

    [Fact]
    public void Escape_leaves_the_tree_as_it_was()
    {
        driver.Press("ResetButton");
        driver.Escape();
        driver.Settle();
        Assert.Equal("4 2 6 1", ReadBoard(driver));
        OpenDialog();
        Assert.Equal("4 2 6 1", ReadDialog(driver));
    }

    private void OpenDialog()
    {
        GameController.Instance.OnManual();
        driver.Settle();
    }
}
