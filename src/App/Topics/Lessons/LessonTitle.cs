namespace Merovane.App.Topics.Lessons;

/// <summary>The title of a chapter, alone on the board: a moment of rest.</summary>
public sealed class LessonTitle : Label
{
    public LessonTitle(string key)
    {
        Text = TextLookup.Get(key);
        Style = TextRoles.ChapterTitle;
        Position = Stage.ToWorld((667, 340));
        Size = (1000, 140);
        Alpha = 0;
    }
}
