namespace Merovane.App.Topics.GraphConstructor;

/// <summary>The kinds of graph side by side; the current one lies on a shelf of its own.</summary>
public sealed class KindTabs : Component
{
    private const float Pitch = 186;

    private static readonly Vector2 TabSize = (178, 92);
    private static readonly ButtonStyle Other = ButtonStyle.Secondary with { Radius = 16 };

    private static readonly ButtonStyle Current = Other with
    {
        Fill = Palette.Shelf,
        Content = Palette.Ink,
        ActiveContent = Palette.Ink,
        IconContent = Palette.Blue,
        Text = Other.Text with { IsBold = true },
    };

    private readonly Shape bar = new() { Name = "Bar", Size = (60, 5), Radius = 2.5f, Color = Palette.Blue };
    private readonly List<SmallActionButton> tabs;

    public KindTabs()
    {
        tabs = ConstructorAlgoType.All.Select(CreateTab).ToList();
        Object.AddAll([.. tabs, bar]);
    }

    public Action<ConstructorAlgoType>? Clicked { get; set; }

    public void Choose(ConstructorAlgoType type)
    {
        var chosen = ConstructorAlgoType.All.TakeWhile(other => other != type).Count();
        foreach (var (i, tab) in tabs.Index())
        {
            tab.Style = i == chosen ? Current : Other;
            tab.Arrange();
        }
        bar.Position = (chosen * Pitch + (TabSize.X - bar.Size.X) / 2, 84);
    }

    private SmallActionButton CreateTab(ConstructorAlgoType type, int place) => new()
    {
        Name = type.CaptionKey, Icon = type.Icon, CaptionKey = type.CaptionKey, Style = Other,
        Position = (place * Pitch, 0), Size = TabSize, Callback = () => Clicked?.Invoke(type),
    };
}
