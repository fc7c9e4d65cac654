namespace Merovane.App;

/// <summary>The strip at the foot of every topic: Undo on the left, the message, Next on the right.</summary>
public sealed class Dock : Component
{
    private const float Width = 1270;
    private const float Height = 120;
    private const float Rule = 72;
    private const float GrowthTicks = 8;

    private static readonly Box LeftSlot = new(14, 14, 104, 92);
    private static readonly Box RightSlot = new(1084, 18, 168, 80);

    private readonly Shape ground = new() { Color = Palette.Paper, Radius = 26, Shadow = Shadows.Soft };
    private readonly Shape rule = new() { Color = Palette.Rule, Radius = 1 };
    private float extraHeight;

    public Dock()
    {
        Position = (32, 606);
        Size = (Width, Height);
        Object.AddAll([ground, rule, MessagePanel]);
        AddLeft(UndoButton);
        AddRight(NextButton);
        MessagePanel.ExtraHeightChanged = GrowTo;
        Grow(0);
    }

    public MessagePanel MessagePanel { get; } = new() { Position = (146, 0), Size = (910, Height) };

    public UndoButton UndoButton { get; } = new();

    public NextButton NextButton { get; } = new();

    /// <summary>Gives the left place to one more button; the scene shows one of them at a time.</summary>
    public void AddLeft(UiButton button) => Add(button, LeftSlot);

    /// <summary>Gives the right place to one more button; the scene shows one of them at a time.</summary>
    public void AddRight(UiButton button) => Add(button, RightSlot);

    private void Add(UiButton button, Box slot)
    {
        button.Position = (slot.X, slot.Y);
        button.Size = (slot.Width, slot.Height);
        Object.Add(button);
    }

    private void GrowTo(float extra)
    {
        var from = extraHeight;
        new Motion(Object)
        {
            Target = ground,
            Ticks = from == extra ? 0 : GrowthTicks,
            Change = share => Grow(from + (extra - from) * share),
        }.Play();
    }

    /// <summary>Makes room for a long message above; the buttons stay where they are.</summary>
    private void Grow(float extra)
    {
        extraHeight = extra;
        ground.Position = (0, -extra);
        ground.Size = (Width, Height + extra);
        rule.Position = (130, (Height - Rule) / 2 - extra);
        rule.Size = (2, Rule + extra);
    }
}
