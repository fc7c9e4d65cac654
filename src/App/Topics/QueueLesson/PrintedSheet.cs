namespace Merovane.App.Topics.QueueLesson;

/// <summary>What comes out of the printer: it rises from behind it.</summary>
internal sealed class PrintedSheet : Component
{
    private const float HiddenY = -0.7f;
    private const float Speed = 0.25f;

    public PrintedSheet(FileType type, float x)
    {
        Position = Stage.ToWorld((x, 0)).WithY(HiddenY);
        Object.Attach(new CanvasGroup { Alpha = 0 });
        Object.AddAll([
            new Shape { Size = (80, 108), Color = Palette.Paper, Outline = Palette.Slate, OutlineWidth = 4, Radius = 2 },
            new Shape { Size = (52, 30), Radius = 4, Position = Stage.ToWorldWay((0, -23)), Color = type.Color },
            new Label { Text = type.Name, Style = TextRoles.FileType, Position = Stage.ToWorldWay((0, -23)) },
            new Shape { Size = (53, 5), Radius = 2.5f, Position = Stage.ToWorldWay((0, 6)), Color = Palette.Rule },
            new Shape { Size = (41, 5), Radius = 2.5f, Position = Stage.ToWorldWay((-6, 18)), Color = Palette.Rule }]);
    }

    public Animation Rise() => Animations.Together(this.FadeTo(1), this.MoveTo(Position.WithY(0), Speed));
}
