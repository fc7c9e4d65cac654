namespace Merovane.App.Topics.Lessons;

/// <summary>Says what happens at a place: something is inserted or deleted there. Nobody can press it, so it has no lip.</summary>
public sealed class LessonSign : LessonPicture
{
    /// <param name="place">Its middle on the stage.</param>
    public LessonSign(bool isDelete, Vector2 place)
    {
        Position = Stage.ToWorld(place);
        Object.AddAll([
            new Shape { Size = (52, 52), Radius = 26 },
            new Picture { Source = isDelete ? "Icons/delete" : "Icons/next", Tint = isDelete ? Palette.Wrong : Palette.Settled, Size = (34, 34), Rotation = isDelete ? 0 : -90 }]);
    }
}
