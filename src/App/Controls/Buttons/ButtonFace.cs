using System.Diagnostics.CodeAnalysis;

namespace Merovane.App;

/// <summary>What is seen of a button: its ground with an icon, a label or both in the middle.</summary>
public sealed class ButtonFace : Shape
{
    private const float PressDepth = 3;
    private const float IconGap = 12;
    private const float Margin = 12;
    private const float NarrowMargin = 10;
    private const float EdgeMargin = 20;
    private const float MarginBelowIcon = 4;
    private const float SmallestText = 18;
    private const float LineHeight = 1.2f;

    private readonly Picture icon = new();
    private readonly Label label = new();
    private ButtonStyle style;

    public ButtonFace()
    {
        Object.AddAll([icon, label]);
        Style = ButtonStyle.Action;
    }

    public ButtonStyle Style
    {
        get => style;
        [MemberNotNull(nameof(style))]
        set
        {
            style = value;
            Radius = style.Radius;
            Color = style.Fill;
            Paint(ButtonState.Normal);
        }
    }

    /// <summary>The name of the icon among the program's pictures, or none.</summary>
    public string Icon
    {
        get;
        set
        {
            field = value;
            icon.Source = value == "" ? "" : $"Icons/{value}";
        }
    } = "";

    public string Caption { get => label.Text; set => label.Text = value; }

    /// <summary>Shows a state: the pointer tints the ground softly, everything else changes at once.</summary>
    public void Show(ButtonState state, ButtonState before)
    {
        Hover.Tint(this, style.FillIn(state), state, before);
        Paint(state);
    }

    /// <summary>Puts icon and label into their places on a button of this size; a long label wraps on a high button, else it gets smaller.</summary>
    public void Arrange(Vector2 size)
    {
        Size = size;
        var iconSize = Icon == "" ? 0 : style.IconShare * size.Y ?? style.IconSize;
        icon.Size = (iconSize, iconSize);
        icon.LineWidth = style.IconLineWidth;
        label.Style = style.Text with { MinSize = SmallestText, LineHeight = LineHeight * style.Text.Size };
        if (label.Text == "")
            icon.Position = ((size.X - iconSize) / 2, (size.Y - iconSize) / 2);
        else if (iconSize == 0)
            Place(Margin, size.X - 2 * Margin);
        else if (style.IconPlace == IconPlace.AboveLabel)
            ArrangeBelowEachOther(size, iconSize);
        else if (style.IconPlace == IconPlace.AtEdge)
            ArrangeAtEdge(size, iconSize);
        else
            ArrangeSideBySide(size, iconSize);
    }

    private void ArrangeBelowEachOther(Vector2 size, float iconSize)
    {
        var lineHeight = 1.4f * style.Text.Size;
        var top = (size.Y - iconSize - lineHeight) / 2;
        icon.Position = ((size.X - iconSize) / 2, top);
        label.Position = (MarginBelowIcon, top + iconSize + 1);
        label.Size = (size.X - 2 * MarginBelowIcon, lineHeight);
    }

    private void ArrangeAtEdge(Vector2 size, float iconSize)
    {
        icon.Position = (EdgeMargin, (size.Y - iconSize) / 2);
        var left = EdgeMargin + iconSize + IconGap;
        Place(left, size.X - left - Margin);
    }

    private void ArrangeSideBySide(Vector2 size, float iconSize)
    {
        // The drawing of an icon does not reach its edges, so the label may come nearer to that of the button.
        var room = size.X - iconSize - IconGap - 2 * NarrowMargin;
        Place(0, room);
        icon.IsActive = !style.KeepsTextSize || label.Layout is { LineCount: 1 } layout && layout.Size == style.Text.Size;
        if (!icon.IsActive)
        {
            Place(Margin, size.X - 2 * Margin);
            return;
        }
        var width = label.Layout.Width;
        var left = (size.X - iconSize - IconGap - width) / 2;
        var (iconLeft, labelLeft) = style.IconPlace == IconPlace.BeforeLabel ? (left, left + iconSize + IconGap) : (left + width + IconGap, left);
        Place(labelLeft - (room - width) / 2, room);
        icon.Position = (iconLeft, (size.Y - iconSize) / 2);
    }

    private void Place(float left, float width)
    {
        label.Position = (left, Margin / 2);
        label.Size = (width, Size.Y - Margin);
    }

    private void Paint(ButtonState state)
    {
        Shadow = state is ButtonState.Normal or ButtonState.Hovered ? style.Lip : null;
        Position = (0, state == ButtonState.Pressed && style.Lip is not null ? PressDepth : 0);
        Outline = state == ButtonState.Disabled ? style.Outline.Faded(0.4f) : style.Outline;
        OutlineWidth = style.Outline.A > 0 ? 3 : 0;
        label.Color = style.ContentIn(state);
        icon.Tint = style.IconContent ?? label.Color;
    }
}
