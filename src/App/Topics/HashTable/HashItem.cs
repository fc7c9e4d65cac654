using SkiaSharp;

namespace Merovane.App.Topics.HashTable;

/// <summary>An element in the chain of its slot. It can be clicked, chosen, and its key compared with the one that is searched.</summary>
public sealed class HashItem : ListNode, IPointerTarget
{
    private const float MarkTime = 0.2f;
    private const float Margin = 14;

    private float chosen;
    private float framed;
    private float compared;
    private float found;
    private bool isHovered;

    public HashItem(ChemicalElement element)
    {
        Element = element;
        Name = $"Item {element.Symbol}";
        Text = element.Symbol;
        Size = (172, 60);
        LinkWidth = 30;
    }

    public ChemicalElement Element { get; }

    /// <summary>What a click does; without it clicks go to whatever lies behind.</summary>
    public Action<ChemicalElement>? Clicked { get; init; }

    bool IPointerTarget.IsClickable => true;

    private TextLayout Key => TextRoles.HashKey.Layout(Text);

    /// <summary>Marks the item as the one that shall go.</summary>
    public Animation Choose(bool isChosen) => Animations.Together(this.Go(static at => ref at.chosen, isChosen ? 1 : 0, MarkTime), Frame(isChosen));

    /// <summary>Without its frame the chosen item keeps the badge, and the eye stays with the key that a search compares.</summary>
    public Animation Frame(bool isFramed) => this.Go(static at => ref at.framed, isFramed ? 1 : 0, MarkTime);

    /// <summary>Lays a marker on the key: another one when the search has found it.</summary>
    public Animation Compare(bool isFound) => isFound ? this.Go(static at => ref at.found, 1, MarkTime) : this.Go(static at => ref at.compared, 1, MarkTime);

    public Animation Uncompare() => Animations.Together(this.Go(static at => ref at.compared, 0, MarkTime), this.Go(static at => ref at.found, 0, MarkTime));

    public override string Describe() => $"{base.Describe()} {Element.Value} chosen {chosen:F2} framed {framed:F2} compared {compared:F2} found {found:F2}{(isHovered ? " hovered" : "")}";

    bool IPointerTarget.Contains(Vector2 point, Box box) => Clicked is not null && box.Contains(point);

    void IPointerTarget.OnPointerEnter() => Hover(true);

    void IPointerTarget.OnPointerLeave() => Hover(false);

    void IPointerTarget.OnClick() => Clicked?.Invoke(Element);

    protected override void Draw(SKCanvas canvas)
    {
        // Rings lie under the link, which leads across them.
        if (framed > 0)
        {
            DrawRing(canvas, 0, 6, Palette.Look.Faded(framed));
            DrawRing(canvas, 6, 2, Palette.Ink.Faded(framed));
        }
        else if (isHovered)
            DrawRing(canvas, 4, 4, Palette.Ink);
        base.Draw(canvas);
        Badge.Delete.Draw(canvas, (Bounds.Right - 3, Bounds.Y + 1), chosen);
    }

    protected override void DrawValue(SKCanvas canvas, Box field, Color ink)
    {
        var key = Key;
        var marker = new Box(field.X + Margin, field.Middle.Y, key.Width, 0).Grown(9) with { Y = field.Y + 9, Height = field.Height - 18 };
        DrawMarker(canvas, marker, Palette.Look, compared);
        DrawMarker(canvas, marker, Palette.Done, found);
        if (found > 0)
            marker.Draw(canvas, 10, Paints.Stroke(Palette.Ink, found, 3));
        key.Draw(canvas, field.X + Margin, field.Middle.Y, ink);
        TextRoles.HashValue.Layout(Element.Value).Draw(canvas, field.Right - 8, field.Middle.Y, Palette.Index);
    }

    private static void DrawMarker(SKCanvas canvas, Box box, Color color, float alpha)
    {
        if (alpha > 0)
            box.Draw(canvas, 10, Paints.Fill(color, alpha));
    }

    private void DrawRing(SKCanvas canvas, float distance, float width, Color color)
    {
        var middle = distance + width / 2;
        Bounds.Grown(middle).Draw(canvas, Radius + middle, Paints.Stroke(color, 1, width));
    }

    // No film notes it: it belongs to the pointer, not to the lesson.
    private void Hover(bool isOver)
    {
        isHovered = isOver;
        Touch();
    }
}
