using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ArrayExercises;

/// <summary>Ten values in a row, the value that is looked for above them, and a frame around the one that is looked at.</summary>
public class SearchBoard : Component
{
    public const int Count = 10;

    private const float FadeTime = 0.2f;
    private const float Pitch = 108 / Stage.UnitsPerWorldUnit;

    // The strip with the index belongs to what is framed.
    private static readonly Vector3 FrameShift = (0, -15 / Stage.UnitsPerWorldUnit, -0.01f);

    private readonly Tag result = new() { Name = "Result", TextSize = 28, Position = (0, 150 / Stage.UnitsPerWorldUnit), Alpha = 0 };
    private readonly CellFrame frame = new() { Size = (96, 130) };

    public SearchBoard()
    {
        Position = Stage.ToWorld((667, 300));
        Object.AddAll([Row, frame, result]);
    }

    public CellRow Row { get; } = new(Count, Pitch, (96, 100));

    /// <summary>Shows new values one after another, and nothing of a search.</summary>
    public Animation Show(IReadOnlyList<int> values) => done =>
    {
        Row.Values.Set(values);
        Together(EndSearch(), frame.FadeTo(0, FadeTime), result.FadeTo(0, FadeTime), Row.ShowInTurn())(done);
    };

    /// <summary>Clears away the search before and names the value that is looked for now.</summary>
    public Animation Begin(int value) => Together(EndSearch(), frame.FadeTo(0, FadeTime), Tell("array_search_value_formatted", value));

    /// <summary>The frame goes to another value; at first it appears there.</summary>
    public Animation LookAt(int index) => done =>
    {
        if (frame.Alpha > 0)
        {
            frame.MoveTo(Row.PlaceOf(index) + FrameShift)(done);
            return;
        }
        (frame.Position, frame.Color) = (Row.PlaceOf(index) + FrameShift, Palette.Look);
        frame.FadeTo(1, FadeTime)(done);
    };

    public Animation Find(int index, int value) => Together(
        EndSearch(), LookAt(index).Then(frame.TintTo(Palette.Done, FadeTime)), Tell("array_found_value_formatted", value));

    public Animation Miss(int value) => Together(EndSearch(), frame.FadeTo(0, FadeTime), Tell("array_not_found_value_formatted", value));

    /// <summary>Leaves nothing of how the search went.</summary>
    protected virtual Animation EndSearch() => Row.Focus(static _ => true);

    private Animation Tell(string key, int value) => InTurn(
        result.FadeTo(0, FadeTime), AtOnce(() => result.Text = TextLookup.Format(key, value)), result.FadeTo(1, FadeTime));
}
