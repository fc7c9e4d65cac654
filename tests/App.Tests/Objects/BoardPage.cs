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

            .. Node(62, "node", new NodeDisc()),
            .. Node(174, "tinted", new NodeDisc { Color = Color.FromHex("#FA9191") }),
            .. Node(286, "considered", new NodeDisc { Color = Palette.Look, HasRing = true }),
            .. Node(398, "settled", new NodeDisc { Color = Palette.Done, Badge = Badge.Settled }),
            .. Node(520, "not allowed", new NodeDisc { Color = Color.FromHex("#FF7156"), Badge = Badge.NotAllowed }),
            .. Node(640, "dimmed", new NodeDisc { Alpha = 0.25f }),

            Line(780, 0.08f, Palette.Paper, 0), Name(840, 484, "tree edge"),
            Line(940, 5 / 75f, Palette.Edge, 3), Name(1000, 484, "coloured"),
            new Shape { Position = At(1180, 416), Size = (180, 90), Color = Palette.Paper, Radius = 18, Shadow = Shadows.Lip }, Name(1180, 484, "sheet"),
            new Tag { Position = At(260, 600), Text = "Nothing is stored here yet", TextSize = 28 }, Name(260, 660, "empty notice"),
            Letter(62, "P"), Name(62, 334, "letter mark"),
            Box(200, "A"), Name(200, 334, "box"),
            new ArrayCell { Position = At(340, 280), Size = (78, 44), Index = "3", Strip = CellStrip.Left }, Name(330, 334, "in a column"),
            new Bracket { Position = At(480, 250), Length = 108, Text = "long caption" }, Name(480, 334, "narrow bracket"),
        ],
    };

    private static LetteringHolder Box(float x, string text)
    {
        var box = new LetteringHolder { Position = At(x, 280) };
        box.GetText().Text = text;
        return box;
    }

    private static LetterLabel Letter(float x, string text)
    {
        var label = new LetterLabel { Position = At(x, 280) };
        label.SetLabel(text);
        label.SetColor(Color.FromHex("#7CD9FF"));
        return label;
    }

    /// <summary>The little machines of the lessons, and what moves on the board.</summary>
    public static SceneObject BuildWidgets()
    {
        var speedometer = new SpeedometerWidget { Position = At(400, 400) };
        var printer = new PrinterWidget { Position = At(980, 400), Text = "A B C D" };
        speedometer.PointAt("O(n)")(static () => { });
        var arrow = new LineArrow { StartColor = Palette.Look, EndColor = Palette.Look, IsActive = false };
        return new("Widget page")
        {
            Components = [new Backdrop { Color = Palette.Board }],
            Children =
            [
                speedometer, printer,
                new LineDrawer { Arrow = arrow }, arrow,
                new PulsingAnimation { Position = At(700, 640), Size = (75, 75) }, new NodeDisc { Position = At(700, 640) },
            ],
        };
    }

    private static SceneObject[] Cell(float x, string name, Color color, float alpha) =>
    [
        new ArrayCell { Position = At(x, 86), Size = (100, 100), Index = "2", Color = color, Alpha = alpha },
        new ValueLabel { Position = At(x, 86), Text = "7", Alpha = alpha },
        Name(x, 190, name),
    ];

    private static SceneObject[] Node(float x, string name, NodeDisc disc)
    {
        disc.Position = At(x, 416);
        return [disc, new ValueLabel { Position = At(x, 416), Text = "42", Style = TextRoles.TreeKey, Alpha = disc.Alpha }, Name(x, 484, name)];
    }

    private static Polyline Line(float x, float width, Color color, float casing) => new()
    {
        [0] = At(x, 440), [1] = At(x + 120, 392), StartWidth = width, EndWidth = width, StartColor = color, EndColor = color,
        Casing = Palette.Paper, CasingWidth = casing,
    };

    private static Label Name(float x, float y, string text) => new() { Position = At(x, y), Text = text, Style = Caption with { VerticalAlign = VerticalAlign.Baseline } };

    private static Vector3 At(float x, float y) => Stage.ToWorld((x, y));
}
