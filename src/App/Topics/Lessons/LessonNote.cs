namespace Merovane.App.Topics.Lessons;

/// <summary>Something to read beside a lesson. Its button is there from one position in the lesson to another.</summary>
public sealed record LessonNote(int First, int Last, Action Open)
{
    public static LessonNote Text(int first, int last, string key) =>
        new(first, last, () => GameManager.Instance.InfoDialog.ShowStaticStretchableText(key));

    /// <summary>A page, with code for example, that is made when it is first read.</summary>
    public static LessonNote Page(int first, int last, Func<CheckTheCodeContent> create)
    {
        CheckTheCodeContent? page = null;
        return new(first, last, () =>
            GameManager.Instance.InfoDialog.ShowRectInsideSingleScrollableView(page ??= create(), DialogWidth.Normal));
    }
}
