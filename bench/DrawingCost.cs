namespace Merovane.Bench;

/// <summary>What a tick costs while 60 labelled boxes move.</summary>
internal static class DrawingCost
{
    private const int Boxes = 60;
    private const int WarmUp = 240;
    private const int Ticks = 1200;

    public static void Measure(int scale)
    {
        using var app = new AppDriver();
        foreach (var permanent in app.World.Root.Children)
            permanent.IsActive = false;
        for (var i = 0; i < Boxes; i++)
            app.World.Root.Add(new MovingBox(i));

        using var frames = new FrameTimes(scale);
        for (var i = -WarmUp; i < Ticks; i++)
        {
            if (i == 0)
                frames.Clear();
            frames.Run(app.World);
        }
        frames.Report($"{Boxes} moving boxes");
    }

    /// <summary>A card with a number that swings over the board.</summary>
    private sealed class MovingBox : Component, ITicked
    {
        private readonly int number;

        public MovingBox(int number)
        {
            this.number = number;
            Size = (100, 100);
            Object.Attach(new Shape { Color = Palette.Paper, Radius = 14, Shadow = Shadows.Lip });
            Object.Add(new Label { Text = $"{number}", Style = TextRoles.CellValue });
        }

        public void OnTick()
        {
            var time = World.Current.Time + number;
            Position = (8 * MathF.Sin(time * 0.7f + number), 4 * MathF.Cos(time * 0.9f));
        }
    }
}
