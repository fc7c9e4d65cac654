using Merovane.App.Topics.Lessons;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ArrayLesson;

/// <summary>
/// How a dynamic array grows: F finds no room, all values move into an array twice as long, and that takes the old one's place.
/// Both arrays begin at the same x, so each value falls straight down.
/// </summary>
public sealed class GrowingArray : LessonPicture
{
    private const float OldLine = 276;
    private const float NewLine = 466;
    private const float WaitingLine = 170;
    private const float FadeTime = 0.2f;
    private const int E = 4;
    private const int F = 5;

    private readonly CellRow oldArray = Rows.Small(5, At(0, OldLine));
    private readonly CellRow newArray = Rows.Small(10, At(0, NewLine));
    private readonly ValueLabel[] letters = [.. "ABCDEF".Select(static (letter, i) => Rows.NewValue($"{letter}", At(i, i < E ? OldLine : WaitingLine)))];
    private readonly ValueLabel question = Rows.NewValue("?", (771, OldLine));
    private readonly Tag staticArray = new() { Text = TextLookup.Get("array_picture_static"), Position = Stage.ToWorld((795, OldLine)) };
    private readonly CountPill size = new("array_picture_growth_size", "4") { Position = Stage.ToWorld((133, 142)) };
    private readonly CountPill capacity;

    public GrowingArray()
    {
        capacity = new("array_picture_growth_capacity", "5") { Position = size.Position, Before = size };
        newArray.Object.Attach(new CanvasGroup { Alpha = 0 });
        for (var i = 0; i < E; i++)
            letters[i].Alpha = 1;
        Object.AddAll([oldArray, newArray, .. letters, question, staticArray, size, capacity]);
    }

    public Animation ShowEAndF() => Together(letters[E].FadeTo(1, FadeTime), letters[F].FadeTo(1, FadeTime));

    public Animation AddE() => Together(MoveTo(E, OldLine, 1), size.ChangeTo("5"), staticArray.FadeTo(0));

    public Animation TryToAddF() => MoveTo(F, OldLine, 1).Then(question.FadeTo(1, FadeTime));

    public Animation ShowNewArray() => newArray.FadeTo(1);

    public Animation Copy(int index) => MoveTo(index, NewLine, 1);

    /// <summary>The new array slides under F, which has been waiting where the sixth place will be.</summary>
    public Animation ReplaceOldArray() => InTurn(
        oldArray.FadeTo(0),
        Together(
            newArray.MoveTo(newArray.Position + (0, (NewLine - OldLine) / Stage.UnitsPerWorldUnit), 0.5f),
            Together(Enumerable.Range(0, F).Select(i => MoveTo(i, OldLine, 0.5f))),
            question.FadeTo(0, FadeTime)),
        Together(size.ChangeTo("6"), capacity.ChangeTo("10")));

    private Animation MoveTo(int letter, float y, float speed) => letters[letter].MoveTo(Stage.ToWorld(At(letter, y)).WithZ(letters[letter].Position.Z), speed);

    private static Vector2 At(int index, float y) => (181 + Rows.SmallPitch * index, y);
}
