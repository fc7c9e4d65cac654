using SkiaSharp;

namespace Merovane.App.Topics.QueueLesson;

/// <summary>A cog wheel that turns as long as it works. Its angle follows from the time, so turning is no motion that anybody waits for.</summary>
internal sealed class Wheel : Figure
{
    private const float DegreesPerSecond = 150;
    private const float ToothAngle = 45;
    private const float StopTime = 0.3f;

    private static readonly SKPath Cog = CreateCog();

    private bool isTurning;
    private int startedAt;
    private float angle;

    public Wheel() => Size = (96, 96);

    // It takes a second to come to full speed.
    private float CurrentAngle
    {
        get
        {
            var time = (World.Current.TickCount - startedAt) * World.TickTime;
            return isTurning ? DegreesPerSecond * (time < 1 ? time * time / 2 : time - 0.5f) % ToothAngle : angle;
        }
    }

    public void Start()
    {
        this.Change(static at => ref at.startedAt, World.Current.TickCount);
        this.Change(static at => ref at.isTurning, true);
    }

    /// <summary>Turns on to where the next tooth stands upright.</summary>
    public Animation Stop() => done =>
    {
        this.Change(static at => ref at.angle, CurrentAngle - ToothAngle);
        this.Change(static at => ref at.isTurning, false);
        this.Go(static at => ref at.angle, 0f, StopTime)(done);
    };

    protected override void Draw(SKCanvas canvas)
    {
        canvas.RotateDegrees(CurrentAngle);
        canvas.DrawPath(Cog, Paints.Fill(Palette.Slate));
        canvas.DrawPath(Cog, Paints.Stroke(Palette.Slate, 1, 5));
        canvas.DrawCircle(0, 0, 25, Paints.Fill(Palette.Paper));
        if (isTurning)
            DrawAgainIn(1);
    }

    public override string Describe() => isTurning ? "wheel at work" : "wheel at rest";

    private static SKPath CreateCog()
    {
        using var path = new SKPathBuilder();
        path.AddPoly([.. Enumerable.Range(0, 8).SelectMany(static tooth => new[] { At(tooth, -14.9f, 35), At(tooth, -9.7f, 44), At(tooth, 9.7f, 44), At(tooth, 14.9f, 35) })], close: true);
        return path.Detach();
    }

    private static SKPoint At(int tooth, float degrees, float radius)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(tooth * ToothAngle + degrees));
        return new(radius * cos, radius * sin);
    }
}
