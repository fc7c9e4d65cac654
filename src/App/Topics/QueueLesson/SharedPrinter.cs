using Merovane.App.Topics.Lessons;
using SkiaSharp;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.QueueLesson;

/// <summary>Two people send files to one printer. The files wait in its queue and come out in the order in which they came.</summary>
internal sealed class SharedPrinter : LessonPicture
{
    private const float Speed = 7.2f * Stage.UnitsPerWorldUnit;

    private static readonly FileType[] Types =
    [
        new("pdf", Color.FromHex("#F7776A")), new("jpg", Color.FromHex("#EBB95C")),
        new("gif", Color.FromHex("#88C5EA")), new("txt", Palette.DoneStrip),
    ];

    // From each computer to the end of the queue. The lower way is shorter by one file, so that two sent at once do not hide each other.
    private static readonly SKPathMeasure UpperWay = new(SKPath.ParseSvgPathData("M166 204H232C300 204 290 312 360 312"));
    private static readonly SKPathMeasure LowerWay = new(SKPath.ParseSvgPathData("M232 420C300 420 290 312 360 312"));

    // In the order in which they arrive.
    private static readonly (SKPathMeasure Way, float Delay)[] Sent = [(UpperWay, 0), (LowerWay, 1), (UpperWay, 1), (LowerWay, 2)];

    private readonly Picture cloud = new() { Source = "Images/Queue/Cloud", Size = (460, 210), Position = Stage.ToWorld((574, 284)), Alpha = 0 };
    private readonly PrintedSheet[] sheets = [.. Types.Select(static (type, index) => new PrintedSheet(type, 916 + 84 * index))];
    private readonly QueueDs queue = new() { Position = Stage.ToWorld((712, 312)), Capacity = 4, Pitch = -88, FrameColor = Color.Transparent };

    public SharedPrinter() => Object.AddAll([
        cloud, CreateComputer(204), CreateComputer(420),
        .. sheets.Select(static sheet => sheet.Object),
        new Picture { Source = "Images/Queue/Printer", Size = (372, 108), Position = Stage.ToWorld((1042, 456)) },
        queue]);

    public Animation SendFiles() => Together([cloud.FadeTo(1), .. Sent.Select((sent, index) => Send(Types[index], sent.Way).After(this, sent.Delay))]);

    /// <summary>Prints the file that has waited longest, the first is 0.</summary>
    public Animation Print(int number) => Together(queue.Dequeue(), sheets[number].Rise());

    private static Picture CreateComputer(float y) => new() { Source = "Images/Queue/Computer", Size = (120, 76), Position = Stage.ToWorld((166, y)) };

    private Animation Send(FileType type, SKPathMeasure way) => done =>
    {
        var file = new PrinterFile(type);
        Object.Add(file);
        Together(file.FadeTo(1), Follow(file, way)).Then(queue.Enqueue(file))(done);
    };

    private static Animation Follow(Component thing, SKPathMeasure way) => done => new Motion(thing)
    {
        Target = thing.Object,
        Ticks = way.Length / (Speed * World.TickTime),
        Change = share =>
        {
            var point = way.GetPosition(way.Length * share);
            thing.Position = Stage.ToWorld((point.X, point.Y));
        },
        Done = done,
    }.Play();
}
