namespace Merovane.App.Topics.Lessons;

/// <summary>A lesson that follows a script. What stands beside its board depends on the position in it alone, so nothing there needs a way back.</summary>
public sealed class Lesson : BaseAlgoActivity
{
    private const float NoteX = 1078;

    private readonly SmallActionButton noteButton = FrameButton.Create("Note", "hint", NoteX);
    private readonly Tag chapterTag = FrameTag.Context();

    public Lesson()
    {
        noteButton.Object.Attach(new CanvasGroup { Alpha = 0 });
        Canvas.Object.AddAll([noteButton, chapterTag]);
    }

    /// <summary>Writes the steps and gives the first picture.</summary>
    public required Func<StepTable, Animation> Start { get; init; }

    /// <summary>What is going on, by the position from which on it does: the key of its name, or an empty one.</summary>
    public IReadOnlyList<(int First, string Key)> Chapters { get; init; } = [];

    public IReadOnlyList<LessonNote> Notes { get; init; } = [];

    /// <summary>What else stands beside the board from one position to another, such as buttons to play with.</summary>
    public IReadOnlyList<(int First, int Last, Component Thing)> Parts
    {
        get;
        init
        {
            field = value;
            Canvas.Object.AddAll(value.Select(static part => part.Thing.Object));
        }
    } = [];

    /// <summary>Whether the progress is seen at a position. With the last step it always goes.</summary>
    public Func<int, bool> HasProgress { get; init; } = static _ => true;

    protected override Animation Begin(StepTable steps, bool isRandom) => Start(steps);

    protected override void Show(int position)
    {
        base.Show(position);
        Dock.Progress = position < StepCount && HasProgress(position) ? $"{position + 1} / {StepCount + 1}" : "";

        var chapter = Chapters.LastOrDefault(chapter => chapter.First <= position).Key;
        chapterTag.Text = string.IsNullOrEmpty(chapter) ? "" : TextLookup.Get(chapter);
        chapterTag.IsActive = chapterTag.Text != "";

        var note = Notes.FirstOrDefault(note => note.First <= position && position <= note.Last);
        noteButton.Callback = note is null ? null : note.Open;
        noteButton.FadeTo(note is null ? 0 : 1).Play();

        foreach (var (first, last, thing) in Parts)
            thing.FadeTo(first <= position && position <= last ? 1 : 0).Play();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (Notes.Count > 0 && GameManager.IsInitialized)
            GameManager.Instance.InfoDialog.DestroySingleScrollViewContent();
    }
}
