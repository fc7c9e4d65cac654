using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.StackLesson;

/// <summary>The upper edge of a browser: the back button and the field with the address.</summary>
internal sealed class AddressBar : Component
{
    private static readonly Vector3 BackButton = Stage.ToWorldWay((-276, 0));
    private static readonly Vector3 Field = Stage.ToWorldWay((34, 0));

    private readonly Shape highlight = new() { Position = Field, Size = (538, 62), Radius = 31, Color = Palette.Look, Outline = Palette.Ink, OutlineWidth = 2.5f, Alpha = 0 };
    private readonly ArrowPill caption = new() { Text = TextLookup.Get("stack_caption_address"), Position = Stage.ToWorldWay((332, 0)), Alpha = 0 };
    private readonly TypedText address = new() { Position = Stage.ToWorldWay((-204, 0)) };
    private readonly ClickRing ring = new() { Position = BackButton };

    public AddressBar() => Object.AddAll([
        new Picture { Source = "Images/Stack/Bar", Size = (640, 76) },
        highlight,
        new Shape { Position = Field, Size = (524, 48), Radius = 24 },
        caption, address,
        new Shape { Position = BackButton, Size = (48, 48), Radius = 24 },
        new Picture { Position = BackButton, Source = "Icons/back", Size = (32, 32), Tint = Palette.ButtonText, LineWidth = 6 },
        ring]);

    public Animation Highlight() => Together(highlight.FadeTo(1), caption.FadeTo(1));

    public Animation EndHighlight() => highlight.FadeTo(0, 0.125f);

    public Animation Type(string text) => address.Type(text);

    public Animation Erase() => address.Erase();

    public Animation Replace(string text) => InTurn(address.FadeTo(0, 0.125f), address.Set(text), address.FadeTo(1, 0.125f));

    public Animation PressBack() => ring.Press();
}
