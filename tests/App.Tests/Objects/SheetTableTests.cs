namespace Merovane.App.Tests;

public sealed class SheetTableTests : StageTest
{
    public SheetTableTests() =>
        World.Provide(new FontLibrary(FontFolder, "OpenSans-Regular SDF"));

    [Fact]
    public void A_table_looks_as_it_was_approved()
    {
        var table = new SheetTable(
            [new(50, TextRoles.TableHeading), new(64, TextRoles.TableValue) { HasRule = true }, new(46, TextRoles.TableNote) { Color = Palette.Index }],
            [104, 65, 65, 65, 65, 65, 65], TextRoles.TableName);
        table.Position = Stage.ToWorld((1055, 294));
        World.Root.Add(table);
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 7; column++)
                table[row, column].Text = column == 0 ? "from A" : row == 0 ? $"{"ABCDEF"[column - 1]}" : row == 1 ? $"{column * 4}" : "( A )";
        table.PointAt(3, "AC").Play();
        table.PointAt(6, "AF").Play();
        Ticks(60);
        table.Write(1, 6, "7", letsOldRise: true).Play();
        table.Write(2, 6, "( B )").Play();
        // The old text is behind the pointer now, which can be read all the time.
        Ticks(34);
        StagePicture.Check(World, "table");
    }
}
