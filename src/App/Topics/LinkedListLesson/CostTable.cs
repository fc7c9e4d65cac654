using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.LinkedListLesson;

/// <summary>What something costs in an array and in a linked list. Costs that are not known yet are question marks.</summary>
internal sealed class CostTable : LessonPicture
{
    private const int ArrayRow = 1;
    private const int ListRow = 2;
    private const float WriteTime = 0.125f;

    // The cost makes room for its cup.
    private static readonly Vector3 CupSpace = (0.4f, 0);
    private static readonly Vector3 CupPlace = (0.67f, 0);

    private static readonly TextStyle Names = TextRoles.PrimaryButton with { Align = HorizontalAlign.Left };
    private static readonly SheetRow Headings = new(96, TextRoles.Button) { Color = Palette.Label };
    private static readonly SheetRow Costs = new(116, TextRoles.ListNode);

    private readonly SheetTable table;

    public CostTable(string headingKey, params IReadOnlyList<(string HeadingKey, string Array, string List)> columns)
    {
        var width = columns.Count > 1 ? (1100 - 250f) / columns.Count : 275;
        table = new SheetTable([Headings, Costs with { HasRule = true }, Costs], [columns.Count > 1 ? 250 : 450, .. columns.Select(_ => width)], Names);
        table[0, 0].Text = TextLookup.Get(headingKey);
        table[0, 0].Style = Headings.Style with { Align = HorizontalAlign.Left };
        table[ArrayRow, 0].Text = TextLookup.Get("game_title_array");
        table[ListRow, 0].Text = TextLookup.Get("game_title_linked_list");
        for (var i = 0; i < columns.Count; i++)
        {
            table[0, i + 1].Text = TextLookup.Get(columns[i].HeadingKey);
            table[ArrayRow, i + 1].Text = TextLookup.Get(columns[i].Array);
            table[ListRow, i + 1].Text = TextLookup.Get(columns[i].List);
        }
        Position = Stage.ToWorld((667, 328));
        Object.Add(table);
    }

    /// <summary>Tells what it costs in the list.</summary>
    public Animation Tell(int column, string costKey)
    {
        var cost = table[ListRow, column];
        return cost.FadeTo(0, WriteTime).Then(() => cost.Text = TextLookup.Get(costKey)).Then(cost.FadeTo(1, WriteTime));
    }

    public Animation GiveCupToArray(int column) => GiveCup(ArrayRow, column);

    public Animation GiveCupToList(int column) => GiveCup(ListRow, column);

    private Animation GiveCup(int row, int column) => done =>
    {
        var place = table.PlaceOf(row, column);
        var cup = new Picture { Source = "Images/LinkedList/Cup", Size = (56, 56), Position = place + CupPlace, Alpha = 0 };
        table.Object.Add(cup);
        Animations.Together(table[row, column].MoveTo(place - CupSpace), cup.FadeTo(1))(done);
    };
}
