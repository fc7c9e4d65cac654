using SkiaSharp;

namespace Merovane.Engine.Tests;

public sealed class DrawnPictureTests : IDisposable
{
    private const int Count = 8;

    private readonly World world = new();
    private readonly Shape[] row = [.. Enumerable.Range(0, Count).Select(static i => new Shape { Position = (i - 4, 0, i), Size = (30, 30) })];
    private readonly SKPictureRecorder recorder = new();

    public DrawnPictureTests()
    {
        world.Root.AddAll(row.Select(static shape => shape.Object));
        Redraw(isKept: false);
    }

    public void Dispose()
    {
        recorder.Dispose();
        world.Dispose();
    }

    [Theory]
    [InlineData(0, Count)] // To the bottom.
    [InlineData(Count - 1, -1)] // To the top.
    [InlineData(3, 5.5f)]
    public void What_comes_to_lie_over_or_under_the_others_is_drawn_again_and_they_are_not(int moved, float depth)
    {
        row[moved].Position = row[moved].Position with { Z = depth };
        Assert.Equal([Place(moved)], Redraw(isKept: true));
    }

    /// <summary>Nothing has changed in it, but what it stands on has come nearer.</summary>
    [Fact]
    public void What_is_lifted_over_the_others_is_drawn_again()
    {
        var holder = new SceneObject { Children = [row[3]] };
        world.Root.Add(holder);
        Redraw(isKept: false);
        holder.Position = (0, 0, -4);
        Assert.NotEmpty(Redraw(isKept: true));
    }

    private static int Place(int index) => (int)(Stage.Width / 2 + (index - 4) * Stage.UnitsPerWorldUnit);

    /// <summary>The middles of what was drawn.</summary>
    private int[] Redraw(bool isKept)
    {
        var canvas = recorder.BeginRecording(new SKRect(0, 0, Stage.Width, Stage.Height));
        var parts = world.Redraw(canvas, SKMatrix.Identity, isKept).ToArray();
        recorder.EndRecording().Dispose();
        return [.. parts.Select(static part => part.MidX)];
    }
}
