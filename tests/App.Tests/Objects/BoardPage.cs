namespace Merovane.App.Tests;

/// <summary>Every piece of the board in every state, with its name beneath; for the eye only.</summary>
internal static class BoardPage
{
    private static readonly TextStyle Caption = TextRoles.SmallLabel with { Size = 18 };

    public static SceneObject Build() => new("Board page")
    {
        Components = [new Backdrop { Color = Palette.Board }],
        Children =
        [
            .. Cell(78, "cell", Palette.Paper, 1),
            .. Cell(196, "dimmed", Palette.Paper, 0.25f),
            .. Cell(314, "considered", Palette.Look, 1),
            .. Cell(432, "sorted", Palette.Done, 1),
            new PointerPill { Position = At(556, 120), Text = "min" }, Name(556, 190, "pointer"),
            new Bracket { Position = At(725, 84), Length = 170, Text = "sorted" }, Name(725, 190, "bracket"),
            new Tag { Position = At(900, 112), Text = "label" }, Name(900, 190, "tag"),
            new PointerPill { Position = At(1010, 164), Text = "pivot", PointsDown = true }, Name(1010, 190, "from above"),
            new Bracket { Position = At(1130, 100), Length = 100, Text = "right", Side = BracketSide.Right }, Name(1164, 190, "beside"),
            new Bracket { Position = At(1310, 270), Length = 100, Text = "left", Side = BracketSide.Left },

            new Shape { Position = At(1180, 416), Size = (180, 90), Color = Palette.Paper, Radius = 18, Shadow = Shadows.Lip }, Name(1180, 484, "sheet"),
            new Tag { Position = At(260, 600), Text = "Nothing is stored here yet", TextSize = 28 }, Name(260, 660, "empty notice"),
            new ArrayCell { Position = At(340, 280), Size = (78, 44), Index = "3", Strip = CellStrip.Left }, Name(330, 334, "in a column"),
            new Bracket { Position = At(480, 250), Length = 108, Text = "long caption" }, Name(480, 334, "narrow bracket"),
        ],
    };

    /// <summary>The little machines of the lessons, and what moves on the board.</summary>
    public static SceneObject BuildWidgets()
    {
        var speedometer = new SpeedometerWidget { Position = At(400, 400) };
        var printer = new PrinterWidget { Position = At(980, 400), Text = "A B C D" };
        speedometer.PointAt("O(n)").Play();
        return new("Widget page")
        {
            Components = [new Backdrop { Color = Palette.Board }],
            Children =
            [
                speedometer, printer,
                new PulsingAnimation { Position = At(700, 640), Size = (75, 75) }, new Node { Position = At(700, 640) },
            ],
        };
    }

    private static SceneObject[] Cell(float x, string name, Color color, float alpha) =>
    [
        new ArrayCell { Position = At(x, 86), Size = (100, 100), Index = "2", Color = color, Alpha = alpha },
        new ValueLabel { Position = At(x, 86), Text = "7", Alpha = alpha },
        Name(x, 190, name),
    ];

    private static Label Name(float x, float y, string text) => new() { Position = At(x, y), Text = text, Style = Caption with { VerticalAlign = VerticalAlign.Baseline } };

    private static Vector3 At(float x, float y) => Stage.ToWorld((x, y));
}
