using static Merovane.App.PanelElement;

namespace Merovane.App.Tests;

/// <summary>Pages with every kind of element.</summary>
internal static class SamplePages
{
    public static readonly IReadOnlyList<PanelElement> Code = [Title("title"), Text("text"), Snippet(2), Note("note")];

    public static readonly IReadOnlyList<PanelElement> Explanation =
        [SectionTitle("section"), Note("note"), Snippet(3), Caption("caption"), TextLangDepend("way")];
}
