using Merovane.App.Topics.ArrayExercises;

namespace Merovane.App.Tests.Topics;

public sealed class InsertDeleteTests : IDisposable
{
    private const string FullNoteKey = "ShowArrayDsPlusButtonDisabledBadgeKey";

    private readonly AppDriver driver = new();

    public InsertDeleteTests() => driver.Open(AlgorithmKind.ArrayInsertDelete);

    public void Dispose() => driver.Dispose();

    /// <summary>Thousands of clicks, many of them too early, beside a plain list.</summary>
    [Fact]
    public void The_cells_show_what_a_plain_list_holds()
    {
        var random = new Random(5);
        var (list, chosen) = (new List<int> { 8, 5, 0, 1 }, -1);
        for (var round = 0; round < 1500; round++)
        {
            switch (random.Next(60))
            {
                case < 30:
                    var index = random.Next(7);
                    driver.Press($"Index {index}");
                    chosen = index <= list.Count ? index : -1;
                    break;
                case < 46 when driver.IsEnabled("Add"):
                    driver.Press("Add");
                    var value = driver.World.Root.Find<InputValueScript>()!.GetDisplayValue();
                    driver.ClickText("OK");
                    list.Insert(chosen, value);
                    chosen = -1;
                    ClickTooEarly();
                    break;
                case < 59 when driver.IsEnabled("Delete"):
                    driver.Press("Delete");
                    list.RemoveAt(chosen);
                    chosen = -1;
                    ClickTooEarly();
                    break;
                case 59 when list.Count > 0:
                    driver.Press("Clear");
                    driver.ClickText("OK");
                    list.Clear();
                    chosen = -1;
                    ClickTooEarly();
                    break;
            }
            driver.Tick(150);
            Assert.Equal(list.Select((value, place) => $"{value} at {place}"), SeenCells());
            Assert.Equal((chosen >= 0 && list.Count < 7, chosen >= 0 && chosen < list.Count, list.Count > 0),
                (driver.IsEnabled("Add"), driver.IsEnabled("Delete"), driver.IsEnabled("Clear")));
        }

        void ClickTooEarly()
        {
            driver.Tick(random.Next(3));
            foreach (var button in new[] { $"Index {random.Next(7)}", "Delete", "Clear", "Add" })
                driver.Press(button);
        }
    }

    [Fact]
    public void The_chosen_place_is_framed_until_it_is_free()
    {
        driver.PressAndSettle("Index 1", "Add");
        driver.ClickText("OK");
        AssertFramedUntil("5 at 2");

        driver.PressAndSettle("Index 1");
        driver.Press("Delete");
        AssertFramedUntil("8 at 0, 5 at 2, 0 at 3, 1 at 4");

        void AssertFramedUntil(string cells)
        {
            for (; !string.Join(", ", SeenCells()).Contains(cells); driver.Tick())
            {
                Assert.True(driver.World.IsMoving);
                Assert.Single(driver.World.Seen<CellFrame>());
            }
            driver.Tick(2);
            Assert.Empty(driver.World.Seen<CellFrame>());
            driver.Settle();
            Assert.Empty(driver.World.Seen<CellFrame>());
        }
    }

    [Fact]
    public void The_note_on_a_full_row_counts_when_it_has_been_seen()
    {
        while (driver.World.Root.FindAll<ValueBox>().Count < 7)
        {
            driver.Press("Index 0");
            driver.Press("Add");
            driver.ClickText("OK");
            driver.Settle();
        }
        driver.Press("Index 3");
        driver.Tick(5);
        Assert.NotNull(World.Current.Root.Find<BaseBadge>());
        driver.PressAndSettle("Delete");
        Assert.Null(World.Current.Root.Find<BaseBadge>());
        Assert.False(AppPrefs.HasKey(FullNoteKey));

        driver.Press("Index 0");
        driver.Press("Add");
        driver.ClickText("OK");
        driver.Settle();
        driver.PressAndSettle("Index 3");
        Assert.True(AppPrefs.HasKey(FullNoteKey));
        // It lies in front of the dock that it points at.
        var looks = driver.Describe().ToList();
        Assert.True(looks.FindLastIndex(static look => look.Contains("/Dock/")) < looks.FindIndex(static look => look.Contains("/BaseBadge/")));
    }

    private IEnumerable<string> SeenCells() => driver.World.Seen<ValueBox>()
        .OrderBy(static box => box.Position.X).Select(static box => $"{box.Text} at {box.Position.X / 1.6f + 3:0.##}");
}
