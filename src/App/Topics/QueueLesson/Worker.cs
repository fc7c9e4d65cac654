using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.QueueLesson;

/// <summary>A worker of the server: its wheel turns while it has a task, and a check mark says that it is ready.</summary>
internal sealed class Worker : Component
{
    private readonly Wheel wheel = new();
    private readonly Shape task;
    private readonly Picture check = new() { Source = "Icons/apply", Size = (34, 34), Tint = Palette.Settled, LineWidth = 9, Alpha = 0 };

    public Worker(Color color)
    {
        task = new() { Size = (26, 32), Radius = 5, Color = color, Alpha = 0 };
        Object.AddAll([wheel, task, check]);
    }

    /// <summary>Nobody waits for the beginning of the work.</summary>
    public void Start()
    {
        wheel.Start();
        task.FadeTo(1).Play();
    }

    public Animation Finish() => wheel.Stop().Then(Together(task.FadeTo(0, 0.125f), check.FadeTo(1)));
}
