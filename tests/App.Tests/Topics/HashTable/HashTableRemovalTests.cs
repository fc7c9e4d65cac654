using Merovane.App.Topics.HashTable;

namespace Merovane.App.Tests.Topics.HashTable;

public sealed class HashTableRemovalTests : IDisposable
{
    private readonly AppDriver driver = new();

    public HashTableRemovalTests() => driver.Open(AlgorithmKind.HashTableRemove);

    public void Dispose() => driver.Dispose();

    /// <summary>In any order, with any number of steps back and forth again on the way.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void All_elements_can_be_removed_and_each_step_taken_back(int seed)
    {
        var random = new Random(seed);
        var pictures = new Stack<IReadOnlyList<string>>([Look()]);
        while (Items.Count > 0)
        {
            if (random.Next(4) == 0)
            {
                for (var back = random.Next(8); back > 0 && pictures.Count > 1; back--)
                    Undo();
                continue;
            }
            if (driver.IsEnabled("NextButton"))
                driver.Press("NextButton");
            else
                driver.Press(Items[random.Next(Items.Count)]);
            pictures.Push(Look());
        }
        Assert.EndsWith("Choose Restart in the menu to fill the table again.", driver.Message);
        Assert.Equal((1f, false), (Notice, driver.IsEnabled("NextButton")));
        while (pictures.Count > 1)
            Undo();
        Assert.False(driver.IsEnabled("UndoButton"));
        Assert.Equal(0, Notice);

        void Undo()
        {
            driver.Press("UndoButton");
            pictures.Pop();
            Assert.Equal(pictures.Peek(), Look());
        }
    }

    [Fact]
    public void An_impatient_learner_spoils_nothing()
    {
        var start = Look();
        var random = new Random(4);
        for (var click = 0; click < 3000; click++)
        {
            var items = Items;
            driver.Press(random.Next(7) switch { 0 => "UndoButton", 1 or 2 when items.Count > 0 => items[random.Next(items.Count)], _ => "NextButton" });
            driver.Tick(random.Next(20));
        }
        Assert.True(Items.Count < 6);
        driver.PressToTheEnd("UndoButton");
        Assert.Equal(start, Look());
    }

    [Fact]
    public void The_search_goes_along_the_chain_and_says_what_it_compares()
    {
        driver.Press("Item Li");
        Assert.Equal("You have chosen <b>Li</b> (Lithium). Press Next to compute its slot, or choose another element.", driver.Message);
        Assert.Equal(
            [
                "The hash of <b>Li</b> is a number computed from its letters. Divided by 5 it leaves the remainder 0, so <b>Li</b> can only be in slot 0.",
                "Only the zeroth slot, counted from 0, has to be searched for <b>Li</b>. All others can be left out, however full they are.",
                "This key is <b>Au</b>, not <b>Li</b>. The search goes on to the next item of the list.",
                "This key is <b>Ir</b>, not <b>Li</b>. The search goes on to the next item of the list.",
                "This is <b>Li</b>. Press Next to take it out of the list.",
                "<b>Li</b> has been removed. Choose another element.",
            ], PlayToTheEnd());
        Assert.False(AppPrefs.HasKey("HashTableRemove"));
        Assert.DoesNotContain(driver.World.SeenLooks(), static seen => seen.Look is HashItem && seen.Alpha < 1);

        driver.Press("Item Mg");
        Assert.Equal("Only the 3<i>rd</i> slot, counted from 0, has to be searched for <b>Mg</b>. All others can be left out, however full they are.", PlayToTheEnd()[1]);

        IReadOnlyList<string?> PlayToTheEnd()
        {
            var messages = new List<string?>();
            for (driver.Settle(); driver.IsEnabled("NextButton"); messages.Add(driver.Message))
                driver.PressAndSettle("NextButton");
            return messages;
        }
    }

    /// <summary>The frame around the chosen item would draw the eye from the key that the sentence speaks of.</summary>
    [Fact]
    public void While_keys_are_compared_nothing_else_in_the_list_stands_out()
    {
        driver.Press("Item Li");
        driver.Settle();
        Assert.Equal(["Li"], Marked("framed"));
        driver.PressAndSettle("NextButton", "NextButton", "NextButton");
        Assert.StartsWith("This key is <b>Au</b>", driver.Message);
        Assert.Equal(["Au"], Marked("compared"));
        Assert.Empty(Marked("framed"));
        // Its badge still says that it shall go.
        Assert.Equal(["Li"], Marked("chosen"));

        IEnumerable<string> Marked(string mark) =>
            driver.World.Root.FindAll<HashItem>().Where(item => item.Describe().Contains($"{mark} 1.00")).Select(static item => item.Text);
    }

    [Theory]
    [InlineData("Au", "Ir Li Xe")]
    [InlineData("Ir", "Au Li Xe")]
    public void Arrows_lead_to_all_other_items_while_one_goes(string symbol, string others)
    {
        driver.Press($"Item {symbol}");
        for (driver.Settle(); !driver.Message!.StartsWith("This is "); driver.Settle())
            driver.Press("NextButton");
        var items = others.Split(' ').Select(other => driver.Find($"Item {other}").Get<HashItem>()!).ToList();
        driver.Press("NextButton");
        Assert.True(driver.Find($"Item {symbol}").Get<HashItem>()!.Alpha < 1, $"{symbol} waits for something");
        for (; driver.World.IsMoving; driver.Tick())
            Assert.All(items, item => Assert.True(Lists.IsPointedAt(driver.World, item), $"{item.Text} hangs in the air"));
    }

    /// <summary>Also when the first search was taken back: there is never more than one choice to undo.</summary>
    [Fact]
    public void Another_choice_takes_the_place_of_the_one_before()
    {
        var start = Look();
        driver.Press("Item Li");
        driver.Press("Item Fe");
        driver.Press("Item Fe");
        driver.PressAndSettle("NextButton");
        Assert.StartsWith("The hash of <b>Fe</b>", driver.Message);
        driver.PressAndSettle("UndoButton");
        driver.Press("Item Ca");
        Assert.StartsWith("You have chosen <b>Ca</b>", driver.Message);
        driver.Press("UndoButton");
        Assert.Equal(start, Look());
        Assert.False(driver.IsEnabled("UndoButton"));
    }

    [Fact]
    public void During_a_search_a_click_on_an_item_only_points_to_Next()
    {
        driver.Press("Item Li");
        driver.Press("NextButton");
        // Something moves.
        driver.Tick(5);
        driver.Press("Item Fe");
        Assert.Null(driver.TryFind("HintPanel"));
        driver.Settle();
        driver.Press("Item Fe");
        driver.Tick(30);
        Assert.Equal("First play these steps to their end with Next.", driver.Find("HintPanel").FindAll<Label>().First().Text);
        driver.PressAndSettle("NextButton");
        Assert.StartsWith("Only the zeroth slot, counted from 0, has to be searched for <b>Li</b>.", driver.Message);
    }

    [Fact]
    public void The_arrows_beside_the_key_are_seen_once()
    {
        var arrows = driver.World.Root.Find<GlowArrows>()!;
        driver.Press("Item Li");
        Assert.Equal(1, Hash());
        driver.Settle();
        driver.PressAndSettle("UndoButton");
        Assert.Equal(0, Hash());

        float Hash()
        {
            driver.Press("NextButton");
            driver.Tick(80);
            return arrows.Alpha;
        }
    }

    [Theory]
    [MemberData(nameof(TextsFitTests.Languages), MemberType = typeof(TextsFitTests))]
    public void Every_text_has_room(TranslationLanguage language)
    {
        driver.Speak(language);
        driver.Escape();
        driver.Settle();
        driver.Open(AlgorithmKind.HashTableRemove);
        foreach (var item in new[] { "Item Xe", "Item Mg" })
        {
            driver.Press(item);
            for (TextsFitTests.AssertAllFit(driver, item); driver.IsEnabled("NextButton"); TextsFitTests.AssertAllFit(driver, driver.Message!))
                driver.Press("NextButton");
        }
    }

    private List<string> Items => [.. driver.World.Root.FindAll<HashItem>().Select(static item => item.Name)];

    private float Notice => driver.Find("Empty notice").Get<Tag>()!.Alpha;

    private IReadOnlyList<string> Look() => ThereAndBack.Look(driver);
}
