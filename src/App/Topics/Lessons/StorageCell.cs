namespace Merovane.App.Topics.Lessons;

/// <summary>One cell of an array with the value in it.</summary>
public sealed class StorageCell : LessonPicture
{
    private readonly Label label = new() { Style = TextRoles.CellValue, Position = (0, 0, -0.001f) };

    public StorageCell(int index) => Object.AddAll([new ArrayCell { Index = $"{index}", Strip = CellStrip.Below }, label]);

    public string Text { get => label.Text; set => label.Text = value; }
}
