namespace Merovane.App.Topics.ArrayExercises;

/// <summary>A button with its index below each place. Those that cannot be chosen yet look pale, but still tell why.</summary>
public sealed class IndexButtons : Component
{
    private static readonly ButtonStyle Usable = new(TextRoles.PrimaryButton) { Radius = 14, Lip = Shadows.Lip };
    private static readonly ButtonStyle Unusable = Usable with { Lip = null, Fill = Palette.Paper.Faded(0.5f), Content = Palette.Slate, ActiveContent = Palette.Slate };

    private readonly SmallActionButton[] buttons;

    public IndexButtons(Action<int> choose)
    {
        buttons = [.. Enumerable.Range(0, ArrayState.Capacity).Select(i => new SmallActionButton
        {
            Name = $"Index {i}", Style = Unusable, Caption = $"{i}", Callback = () => choose(i),
            Position = (253 + InsertDeleteBoard.Pitch * i, 370), Size = (108, 52),
            Components = [new ShakeComponent { Amplitude = 6 }],
        })];
        Object.Attach(new CanvasGroup { Alpha = 0 });
        Object.AddAll(buttons.Select(static button => button.Object));
    }

    public void Show(ArrayState state)
    {
        for (var i = 0; i < buttons.Length; i++)
            buttons[i].Style = state.CanChoose(i) ? Usable : Unusable;
    }

    /// <summary>Draws the eye to the buttons that can be used; neighbours swing against each other.</summary>
    public void Shake()
    {
        foreach (var (i, button) in buttons.Index().Where(static entry => entry.Item.Style == Usable))
            if (i % 2 == 0)
                button.Object.Get<ShakeComponent>()!.StartShaking();
            else
                button.Object.Get<ShakeComponent>()!.StartShakingInOppositeDirection();
    }
}
