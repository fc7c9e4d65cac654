using Merovane.App.Topics.Lessons;

namespace Merovane.App.Tests.Topics;

public sealed class DrawnLineTests : StageTest
{
    [Fact]
    public void Nothing_is_seen_of_a_line_before_it_is_drawn()
    {
        using var empty = StagePicture.Draw(World);
        var line = Add(new DrawnLine((300, 300), (600, 300)) { Color = Color.FromHex("#000000"), Arrow = 20, IsDrawn = false });
        using var before = StagePicture.Draw(World);
        Assert.Equal(empty.Bytes, before.Bytes);

        line.Grow(0.1f).Play();
        Ticks(10);
        using var after = StagePicture.Draw(World);
        Assert.NotEqual(empty.Bytes, after.Bytes);
    }
}
