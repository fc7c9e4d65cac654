using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.StackLesson;

/// <summary>One page in the window of the browser: a place to travel to.</summary>
internal sealed class WebPage : LessonPicture
{
    /// <param name="picture">The name of its picture.</param>
    public WebPage(string picture, string titleKey)
    {
        Position = Stage.ToWorld((452, 373));
        Object.AddAll([
            new Picture { Source = $"Images/Stack/{picture}", Size = (640, 354) },
            new Label { Text = TextLookup.GetPlain(titleKey), Style = TextRoles.WebPageTitle, Position = Stage.ToWorldWay((-65, -112)), Size = (430, 60) }]);
    }
}
