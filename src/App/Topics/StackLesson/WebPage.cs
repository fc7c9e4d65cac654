using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.StackLesson;

/// <summary>One page in the window of the browser: a place to travel to.</summary>
internal sealed class WebPage : LessonPicture
{
    public WebPage(string name)
    {
        Position = Stage.ToWorld((452, 373));
        Object.AddAll([
            new Picture { Source = $"Images/Stack/{name}", Size = (640, 354) },
            new Label { Text = name, Style = TextRoles.WebPageTitle, Position = Stage.ToWorldWay((-65, -112)), Size = (430, 60) }]);
    }
}
