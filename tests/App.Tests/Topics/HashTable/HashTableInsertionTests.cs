using Merovane.App.Topics.HashTable;

namespace Merovane.App.Tests.Topics.HashTable;

public sealed class HashTableInsertionTests : IDisposable
{
    private const int Last = 19;

    private readonly AppDriver driver = new();

    public HashTableInsertionTests() => driver.Open(AlgorithmKind.HashTableInsert);

    public void Dispose() => driver.Dispose();

    [Fact]
    public void The_slot_of_a_key_is_seen_before_it_is_inserted()
    {
        Assert.Equal("The key Zn (Zinc) has the value 65.38. Its hash selects the slot that the arrow shows. Press Insert to put it there.", driver.Message);
        Assert.Equal((4, true, false), (PointedSlot, driver.IsEnabled("Insert"), driver.IsEnabled("UndoButton")));
        Assert.Equal(1, Notice);

        MoveTo(11);
        Assert.Equal("The next pair: key He (Helium), value 4.0026. The arrow shows the slot that its hash selects.", driver.Message);
        MoveTo(1);
        Assert.Equal(0, PointedSlot);
        // Whoever reads "Choose the next element" clicks on its name.
        driver.ClickText("Ni");
        Assert.Equal(2, PointedSlot);
    }

    /// <summary>Beside plain chains, whatever the learner does and however fast.</summary>
    [Fact]
    public void The_table_holds_what_was_put_into_it_after_thousands_of_random_actions()
    {
        var random = new Random(15);
        var inserted = new Stack<int>();
        var sizes = new HashSet<int>();
        var position = 0;
        for (var action = 0; action < 3000; action++)
        {
            // Fills the table slowly, up to the last element, and empties it again.
            var isFilling = action / 300 % 2 == 0;
            switch (random.Next(5))
            {
                case 0 or 1 when inserted.Count <= Last:
                    var wished = random.Next(Last + 1);
                    MoveTo(wished);
                    // A click on the place of the handle moves nothing, also when that element is in the table by now.
                    position = wished == position ? position
                        : Enumerable.Range(0, Last + 1).Except(inserted).OrderBy(i => (Math.Abs(i - wished), i)).First();
                    break;
                case 2 or 3 when isFilling:
                    driver.Press("Insert");
                    if (inserted.Contains(position))
                        break;
                    inserted.Push(position);
                    Hurry();
                    break;
                default:
                    if (isFilling && random.Next(3) > 0)
                        break;
                    driver.Press("UndoButton");
                    if (!inserted.TryPop(out var last))
                        break;
                    position = last;
                    Hurry();
                    break;
            }
            driver.Settle();
            Assert.Equal(Enumerable.Range(0, HTable.SlotCount).Select(slot => string.Join(' ', inserted.Where(i => SlotOf(i) == slot).Select(SymbolOf))), Chains);
            Assert.Equal(!inserted.Contains(position), driver.IsEnabled("Insert"));
            Assert.Equal(inserted.Count > 0, driver.IsEnabled("UndoButton"));
            Assert.Equal(inserted.Count > 0 ? 0 : 1, Notice);
            Assert.Equal(SlotOf(position), PointedSlot);
            sizes.Add(inserted.Count);
        }
        Assert.Equal(Last + 2, sizes.Count);

        // Whatever is pressed while something moves is dropped.
        void Hurry()
        {
            for (var click = random.Next(3); click > 0; click--)
            {
                driver.Tick(random.Next(1, 4));
                driver.Press(random.Next(2) > 0 ? "Insert" : "UndoButton");
                if (driver.TryFind("SliderRow") is not null)
                    MoveTo(random.Next(Last + 1), settles: false);
            }
        }
    }

    [Fact]
    public void Each_insertion_says_what_it_met_and_can_be_taken_back()
    {
        var pictures = new Stack<IReadOnlyList<string>>();
        foreach (var (symbol, message) in new[]
        {
            ("Zn", "Slot 4 was empty. Now a list begins there, and this pair is its first item. Choose the next element."),
            ("Xe", "Slot 0 was empty. Now a list begins there, and this pair is its first item. Choose the next element."),
            ("Li", "<b>Li</b> and <b>Xe</b> share one slot. Such a collision does no harm: the slot keeps them in a list. Choose the next element."),
            ("Ir", "<b>Ir</b>, <b>Li</b> and <b>Xe</b> share one slot. Such a collision does no harm: the slot keeps them in a list. Choose the next element."),
        })
        {
            MoveTo(PositionOf(symbol));
            pictures.Push(ThereAndBack.Look(driver));
            driver.PressAndSettle("Insert");
            Assert.Equal(message, driver.Message);
        }
        while (pictures.TryPop(out var picture))
        {
            // The learner looks at other elements first.
            MoveTo(Last);
            driver.Press("UndoButton");
            if (pictures.Count > 0)
                Assert.Equal(picture, ThereAndBack.Look(driver));
        }
        driver.Settle();
        Assert.StartsWith("The key Zn (Zinc) has the value 65.38.", driver.Message);
    }

    /// <summary>Until then nothing is said, and nobody can go on.</summary>
    [Fact]
    public void An_item_is_there_as_soon_as_it_has_room()
    {
        foreach (var (symbol, ticks) in new[] { ("Xe", 16), ("Li", 31), ("Ir", 46) })
        {
            MoveTo(PositionOf(symbol));
            driver.Press("Insert");
            driver.Tick(ticks);
            Assert.True(driver.IsEnabled("UndoButton"), $"{symbol} takes longer");
            driver.Settle();
        }
    }

    [Fact]
    public void Arrows_lead_to_all_items_while_they_make_room()
    {
        foreach (var symbol in new[] { "Xe", "Li", "Ir" })
        {
            MoveTo(PositionOf(symbol));
            var items = driver.World.Root.FindAll<HashItem>().ToList();
            driver.Press("Insert");
            for (; driver.World.IsMoving; driver.Tick())
                Assert.All(items, item => Assert.True(Lists.IsPointedAt(driver.World, item), $"{item.Text} hangs in the air while {symbol} comes"));
        }
    }

    [Fact]
    public void With_the_last_element_the_lesson_is_over_until_it_is_taken_back()
    {
        for (var i = 0; i <= Last; i++)
        {
            Assert.False(AppPrefs.HasKey("HashTableInsert"));
            MoveTo(i);
            driver.PressAndSettle("Insert");
        }
        Assert.StartsWith("All 20 elements are in the table.", driver.Message);
        Assert.Null(driver.TryFind("SliderRow"));
        Assert.NotNull(driver.TryFind("CheckTheCodeHint"));
        Assert.True(AppPrefs.HasKey("HashTableInsert"));
        Assert.False(driver.IsEnabled("Insert"));

        driver.PressAndSettle("UndoButton");
        Assert.NotNull(driver.TryFind("SliderRow"));
        Assert.Equal(1, driver.Find("ElementSlider").Get<CanvasGroup>()!.Alpha);
        Assert.StartsWith("The next pair: key Ag (Silver), value 107.87.", driver.Message);
        Assert.True(driver.IsEnabled("Insert"));
    }

    /// <summary>Above the slider there is room for two rows of the message; a third one would cover the table.</summary>
    [Theory]
    [MemberData(nameof(TextsFitTests.Languages), MemberType = typeof(TextsFitTests))]
    public void Every_message_fits_below_the_slider(TranslationLanguage language)
    {
        driver.Speak(language);
        driver.Escape();
        driver.Settle();
        driver.Open(AlgorithmKind.HashTableInsert);
        AssertFits();
        for (var i = 0; i <= Last; i++)
        {
            MoveTo(i);
            AssertFits();
            driver.Press("Insert");
            AssertFits();
        }

        void AssertFits()
        {
            TextsFitTests.AssertAllFit(driver, driver.Message!);
            var rows = driver.World.Root.Find<MessagePanel>()!.Object.FindAll<MessageText>().Single(static text => text.IsShown).LineCount;
            Assert.True(rows <= 2 || driver.TryFind("SliderRow") is null, $"{rows} rows: {driver.Message}");
        }
    }

    private static string SymbolOf(int position) => ChemicalElement.All[position].Symbol;

    private static int SlotOf(int position) => HTable.GetIndex(SymbolOf(position));

    private static int PositionOf(string symbol) => Enumerable.Range(0, Last + 1).Single(i => SymbolOf(i) == symbol);

    private int PointedSlot => driver.World.Root.Find<SlotPointer>()!.Slot;

    private float Notice => driver.Find("Empty notice").Get<Tag>()!.Alpha;

    /// <summary>The keys of each slot from the left to the right, each linked to the next.</summary>
    private IEnumerable<string> Chains => driver.World.Root.FindAll<HashRow>().Select(static row =>
    {
        var items = row.Object.FindAll<HashItem>().Where(static item => item.Alpha == 1).OrderBy(static item => item.Position.X).ToList();
        Assert.Equal(items.Skip(1), items.Select(static item => item.Next.Target).OfType<HashItem>());
        return string.Join(' ', items.Select(static item => item.Text));
    });

    private void MoveTo(int position, bool settles = true)
    {
        driver.Click((84 + 1166f * position / Last, 620));
        if (settles)
            driver.Settle();
    }
}
