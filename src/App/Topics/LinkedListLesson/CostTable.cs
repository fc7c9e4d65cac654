using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.LinkedListLesson;

/// <summary>What something costs in an array and in a linked list. Costs that are not known yet are question marks.</summary>
internal sealed class CostTable : LessonPicture
{
    private const int RowOfArray = 1;
    private const int RowOfList = 2;
    private const float WriteTime = 0.125f;

    // The cost makes room for its cup.
    private static readonly Vector3 CupSpace = (0.4f, 0);
    private static readonly Vector3 CupPlace = (0.67f, 0);

    private static readonly TextStyle Names = TextRoles.PrimaryButton with { Align = HorizontalAlign.Left };
    private static readonly SheetRow Headings = new(96, TextRoles.Button) { Color = Palette.Label };
    private static readonly SheetRow Costs = new(116, TextRoles.ListNode);

    private readonly SheetTable table;

    /// <param name="widths">Of the names and of each column.</param>
    public CostTable(IReadOnlyList<float> widths, string headingKey, params IReadOnlyList<(string HeadingKey, string Array, string List)> columns)
    {
        table = new SheetTable([Headings, Costs with { HasRule = true }, Costs], widths, Names);
        table[0, 0].Text = TextLookup.Get(headingKey);
        table[0, 0].Style = Headings.Style with { Align = HorizontalAlign.Left };
        table[RowOfArray, 0].Text = TextLookup.Get("game_title_array");
        table[RowOfList, 0].Text = TextLookup.Get("game_title_linked_list");
        for (var i = 0; i < columns.Count; i++)
        {
            table[0, i + 1].Text = new LocalizedMessage(columns[i].HeadingKey).BuildMessage();
            table[RowOfArray, i + 1].Text = TextLookup.Get(columns[i].Array);
            table[RowOfList, i + 1].Text = TextLookup.Get(columns[i].List);
        }
        Position = Stage.ToWorld((667, 328));
        Object.Add(table);
    }

    /// <summary>Tells what it costs in the list.</summary>
    public Animation Tell(int column, string costKey)
    {
        var cost = table[RowOfList, column];
        return cost.FadeTo(0, WriteTime).Then(() => cost.Text = TextLookup.Get(costKey)).Then(cost.FadeTo(1, WriteTime));
    }

    public Animation GiveCupToArray(int column) => GiveCup(RowOfArray, column);

    public Animation GiveCupToList(int column) => GiveCup(RowOfList, column);

    private Animation GiveCup(int row, int column) => done =>
    {
        var place = table.PlaceOf(row, column);
        var cup = new Picture { Source = "Images/LinkedList/Cup", Size = (56, 56), Position = place + CupPlace, Alpha = 0 };
        table.Object.Add(cup);
        Animations.Together(table[row, column].MoveTo(place - CupSpace), cup.FadeTo(1))(done);
    };
}
