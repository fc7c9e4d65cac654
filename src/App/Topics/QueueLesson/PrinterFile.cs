namespace Merovane.App.Topics.QueueLesson;

/// <summary>A file of some type, as it is sent to the printer.</summary>
internal sealed class PrinterFile : Component
{
    private const float Enlargement = 1.08f;

    public PrinterFile(FileType type)
    {
        Scale = Vector3.One * Enlargement;
        Object.Attach(new CanvasGroup { Alpha = 0 });
        Object.AddAll([
            new Picture { Source = "Images/Queue/File", Size = (64, 80) },
            new Shape { Size = (60, 28), Position = Stage.ToWorldWay((0, 16)), Color = type.Color },
            new Label { Text = type.Name, Style = TextRoles.FileType, Position = Stage.ToWorldWay((0, 16)) }]);
    }
}
