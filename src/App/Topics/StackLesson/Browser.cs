using Merovane.App.Topics.Lessons;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.StackLesson;

/// <summary>A browser and, beside it, the pages to go back to. A page goes onto the stack in the moment in which the next one appears.</summary>
internal sealed class Browser : LessonPicture
{
    private const float LoadTime = 0.85f;

    private static readonly string[] Addresses = ["stack_url_page_1", "stack_url_page_2", "stack_url_page_3"];
    private static readonly string[] Entries = ["stack_page_1_html", "stack_page_2_html"];

    private readonly WebPage[] pages = [new("Mountain", "stack_page_1_title"), new("Sea", "stack_page_2_title"), new("Forest", "stack_page_3_title")];
    private readonly AddressBar bar = new() { Position = Stage.ToWorld((452, 158)) };
    private readonly LoadingBar progress = new() { Position = Stage.ToWorld((452, 196)) };
    private readonly StackDs stack = new()
    {
        Position = Stage.ToWorld((1030, 456)),
        Capacity = 4,
        BoxSize = (240, 50),
        Pitch = StackBoard.Pitch,
        WayIn = StackBoard.WayIn,
        TextSize = 28,
        Caption = { Text = TextLookup.Get("stack_caption_pages") },
    };

    public Browser() => Object.AddAll([
        new Sheet { Position = Stage.ToWorld((452, 335)), Size = (640, 430) }, .. pages.Select(static page => page.Object), bar, progress, stack]);

    public Animation ShowAddress() => bar.Highlight();

    /// <summary>Opens one of the three pages, the first is 0.</summary>
    public Animation Open(int page) => page == 0
        ? InTurn(Together(bar.EndHighlight(), bar.Type(Text(Addresses[0]))), Load(), pages[0].FadeTo(1))
        : InTurn(bar.Erase(), bar.Type(Text(Addresses[page])), Load(), Together(stack.Push(Text(Entries[page - 1])), pages[page].FadeTo(1)));

    /// <summary>Returns from a page to the one before.</summary>
    public Animation GoBackFrom(int page) =>
        InTurn(bar.PressBack(), stack.Pop(), bar.Replace(Text(Addresses[page - 1])), Load(), pages[page].FadeTo(0, 0.125f));

    private static string Text(string key) => TextLookup.GetPlain(key);

    private Animation Load() => progress.Run(LoadTime);
}
