using Merovane.App.Topics.Lessons;

namespace Merovane.App.Topics.StackLesson;

/// <summary>Says by colour and sign whether an expression is right.</summary>
internal sealed class Verdict : LessonPicture
{
    public Verdict(bool isRight) => Object.AddAll([
        new Shape { Size = (96, 96), Radius = 48, Color = isRight ? Palette.Settled : Palette.Wrong },
        new Picture { Size = (64, 64), Source = isRight ? "Icons/apply" : "Icons/close", Tint = Palette.Paper, LineWidth = 7 }]);
}
