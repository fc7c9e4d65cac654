namespace Merovane.App.Topics.Graphs;

/// <summary>A small picture of a graph, by which the learner chooses it. The current one has a ring and a check mark; where the lesson starts is dark.</summary>
public sealed class ExampleButton : Button
{
    public const float Width = 274;
    public const float Height = 198;

    private const float Shrinking = 0.335f;

    // Half as large as on the board, a node and the head of an arrow are still easy to see.
    private const float PictureScale = 0.5f;
    private const float NodeSize = 48;
    private const float LineWidth = 6;

    private readonly Shape field = new() { Color = Palette.Board, Radius = 18, Size = (Width, Height) };

    public ExampleButton(ExampleGraph example, int number, bool isCurrent)
    {
        Name = $"Example {number}";
        Size = (Width, Height);
        if (isCurrent)
            Object.AddAll([CreateFrame(5, Palette.Ink), CreateFrame(1, Palette.Paper)]);
        Object.AddAll([field, CreatePicture(example)]);
        Object.Add(new Label { Text = $"{number}", Style = TextRoles.Weight, Color = Palette.Ink, Position = (10, 8), Size = (40, 36) });
        if (isCurrent)
            Object.AddAll([
                new Node { Position = (230, 12), Size = (32, 32), RimWidth = 3, Look = new(Palette.Settled) },
                new Picture { Position = (237.5f, 19.5f), Size = (17, 17), Source = "Icons/apply", Tint = Palette.Paper, LineWidth = 9 },
            ]);
        OnStateChanged(State);
    }

    protected override void OnStateChanged(ButtonState before)
    {
        field.Shadow = State == ButtonState.Pressed ? null : Shadows.Lip;
        var light = State switch { ButtonState.Hovered => 0.15f, ButtonState.Pressed => 0.3f, _ => 0 };
        Hover.Tint(field, Color.Lerp(Palette.Board, Palette.Paper, light), State, before);
    }

    private static Shape CreateFrame(float width, Color color) => new()
    {
        Position = (-width, -width), Size = (Width + 2 * width, Height + 2 * width), Radius = 18 + width, Color = color,
    };

    private static SceneObject CreatePicture(ExampleGraph example)
    {
        var (xs, ys) = (example.Places.Select(static place => place.X), example.Places.Select(static place => place.Y));
        Vector2 middle = ((xs.Min() + xs.Max()) / 2, (ys.Min() + ys.Max()) / 2);
        var vertices = example.Places.Select((place, vertex) => new Node
        {
            Position = (place - middle) * (Shrinking / PictureScale) - (NodeSize / 2, NodeSize / 2),
            Size = (NodeSize, NodeSize),
            RimWidth = 8,
            Look = vertex == 0 && example.StartFlag is not null ? new(Palette.Ink) : NodeLook.Plain,
        }).ToArray();
        var links = example.Graph.Edges.Select(edge =>
            new Link(vertices[edge.From], vertices[edge.To]) { HasArrow = example.Graph.IsDirected, Width = LineWidth });
        return new SceneObject("Picture")
        {
            // The number stands above it.
            Position = (Width / 2, Height / 2 + 8),
            Scale = (PictureScale, PictureScale, 1),
            Children = [.. links, .. vertices],
        };
    }
}
