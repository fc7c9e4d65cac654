using Merovane.App.Topics.Lessons;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ArrayLesson;

/// <summary>A chat on a phone, whose messages lie in an array. The phone stays, only what is on its screen changes.</summary>
public sealed class ChatPhone : LessonPicture
{
    private const float SideWidth = 290;

    private static readonly Vector2 Middle = (667, 332);

    private readonly ChatScreen[] screens =
    [
        new(places: 0, messages: 3),
        new(places: 4, messages: 5),
        new(places: 12, messages: 2),
        new(places: 6, messages: 5),
    ];

    private readonly LessonPicture question = Words("array_picture_chat", "array_picture_chat_question");
    private readonly LessonPicture answer = Words("array_picture_chat_dynamic", "array_picture_chat_room");

    private readonly LessonPicture error = new()
    {
        Children =
        [
            new Sheet { Position = Stage.ToWorld((962, 332)), Size = (290, 84) },
            new Picture { Source = "Icons/warning", Tint = Palette.Alert, Position = Stage.ToWorld((855, 332)), Size = (44, 44) },
            new Label { Text = "messages[4]", Style = TextRoles.BoardCode, Position = Stage.ToWorld((985, 332)) },
        ],
    };

    public ChatPhone()
    {
        screens[0].Alpha = 1;
        question.Alpha = 1;
        Object.AddAll([
            new Shape { Position = Stage.ToWorld(Middle), Size = (232, 440), Radius = 34, Color = Palette.Ink },
            new Shape { Position = Stage.ToWorld(Middle), Size = (208, 416), Radius = 24, Color = Palette.Page },
            .. screens, question, answer, error]);
    }

    public Animation ShowShortArray() => Together(Moves.Switch(screens[0], screens[1]), question.FadeTo(0));

    public Animation ShowError() => error.FadeTo(1);

    public Animation ShowLongArray() => Together(Moves.Switch(screens[1], screens[2]), error.FadeTo(0));

    public Animation ShowDynamicArray() => Together(Moves.Switch(screens[2], screens[3]), answer.FadeTo(1));

    /// <summary>Two short sentences, one on each side of the phone.</summary>
    private static LessonPicture Words(string left, string right) => new()
    {
        Children = [Side(left, Middle.X - 140 - SideWidth / 2, HorizontalAlign.Right), Side(right, Middle.X + 140 + SideWidth / 2, HorizontalAlign.Left)],
    };

    private static Label Side(string key, float x, HorizontalAlign align) => new()
    {
        Text = TextLookup.Get(key), Style = TextRoles.BoardWords with { Align = align }, Position = Stage.ToWorld((x, Middle.Y)), Size = (SideWidth, 300),
    };
}
