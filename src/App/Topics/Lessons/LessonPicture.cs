namespace Merovane.App.Topics.Lessons;

/// <summary>A picture of a lesson, or a part of one: it fades as a whole and is not seen at first.</summary>
public class LessonPicture : Component
{
    private readonly CanvasGroup group = new() { Alpha = 0 };

    public LessonPicture() => Object.Attach(group);

    public float Alpha { get => group.Alpha; set => group.Alpha = value; }
}
