using SkiaSharp;

namespace Merovane.Engine.Tests;

public sealed class DrawingTests : IDisposable
{
    private static readonly Color Red = new(1, 0, 0);
    private static readonly Color Blue = new(0, 0, 1);

    private readonly World world = new();
    private readonly SKBitmap bitmap = new((int)Stage.Width, (int)Stage.Height);

    public void Dispose()
    {
        bitmap.Dispose();
        world.Dispose();
    }

    [Fact]
    public void Smaller_depths_lie_in_front_and_canvases_over_everything()
    {
        world.Root.AddAll([
            new Canvas { Children = [new Shape { Position = (767, 275), Size = (10, 10), Color = Color.Black }] },
            new Shape { Position = (0, 0, -0.2f), Size = (100, 100), Color = Red },
            new Shape { Size = (300, 300), Color = Blue }]);
        Draw();
        Assert.Equal(Red.ToSkia(), bitmap.GetPixel(667, 375));
        Assert.Equal(Blue.ToSkia(), bitmap.GetPixel(767, 375));
        Assert.Equal(Color.Black.ToSkia(), bitmap.GetPixel(772, 280));
    }

    [Fact]
    public void A_group_fades_as_one_picture_and_a_mask_cuts()
    {
        world.Root.Add(new Canvas
        {
            Children =
            [
                new SceneObject { Size = (100, 100), Components = [new CanvasGroup { Alpha = 0.5f }, new Mask()], Children = [
                    new Shape { Size = (200, 100), Color = Blue },
                    new Shape { Size = (200, 100), Color = Red }] },
            ],
        });
        Draw();
        Assert.InRange(bitmap.GetPixel(50, 50).Green, 126, 129);
        Assert.InRange(bitmap.GetPixel(50, 50).Blue, 126, 129);
        Assert.Equal(SKColors.White, bitmap.GetPixel(150, 50));
    }

    [Fact]
    public void A_fading_group_shows_what_stands_out_and_survives_a_missing_font()
    {
        var failures = new List<string>();
        world.RaisesFailures = false;
        world.Failed += failure => failures.Add(failure.Message);
        world.Provide(new FontLibrary("nowhere"));
        world.Root.Add(new Canvas
        {
            Children =
            [
                new SceneObject { Position = (100, 100), Components = [new CanvasGroup { Alpha = 0.5f }], Children = [
                    new Label { Text = "?", Style = new TextStyle("None", 20) },
                    new Shape { Size = (100, 100), Color = Red },
                    new Shape { Size = (100, 100), Color = Blue, Shadow = new Shadow(40, 0, Color.Black) }] },
            ],
        });
        Draw();
        Assert.Equal(["Font not found: None in nowhere"], failures);
        Assert.InRange(bitmap.GetPixel(150, 150).Red, 126, 129);
        Assert.InRange(bitmap.GetPixel(150, 230).Blue, 126, 129);
    }

    [Fact]
    public void A_faded_shape_hides_its_own_shadow()
    {
        world.Root.Add(new Shape { Size = (100, 100), Color = Blue, Shadow = new Shadow(4, 0, Color.Black), Alpha = 0.5f });
        Draw();
        Assert.Equal(255, bitmap.GetPixel(667, 375).Blue);
        Assert.InRange(bitmap.GetPixel(667, 375 + 52).Blue, 126, 129);
    }

    [Fact]
    public void A_shadow_leaves_no_notch_in_the_soft_edge_of_its_shape()
    {
        world.Root.Add(new Canvas
        {
            Children = [new Shape { Position = (10.5f, 10), Size = (100, 100), Radius = 20, Color = Blue, Shadow = new Shadow(4, 0, Color.Black) }],
        });
        Draw();
        Assert.Equal(bitmap.GetPixel(10, 60), bitmap.GetPixel(10, 89));
    }

    [Fact]
    public void A_canvas_below_another_is_seen_once_and_where_its_own_order_says()
    {
        world.Root.Add(new Canvas
        {
            Order = 1,
            Children = [new Canvas { Children = [new Shape { Size = (100, 100), Color = Blue.Faded(0.5f) }] }],
        });
        Draw();
        Assert.InRange(bitmap.GetPixel(50, 50).Red, 126, 129);
        Assert.Single(world.SeenLooks());
    }

    [Fact]
    public void Only_a_change_asks_for_a_new_picture()
    {
        var box = new Shape { Size = (100, 100) };
        world.Root.Add(box);
        Draw();
        world.Tick();
        Assert.False(world.NeedsDrawing);

        box.Position = (0, 0);
        Assert.False(world.NeedsDrawing);
        box.Position = (1, 0);
        Assert.True(world.NeedsDrawing);
        Draw();
        box.Alpha = 0.5f;
        Assert.True(world.NeedsDrawing);
        Draw();
        box.Object.Attach(new Ring());
        Assert.True(world.NeedsDrawing);
    }

    [Fact]
    public void A_missing_picture_names_itself_once_and_hides_nothing_else()
    {
        var failures = new List<string>();
        world.RaisesFailures = false;
        world.Failed += failure => failures.Add(failure.Message);
        world.Provide(new PictureLibrary("nowhere"));
        var missing = new Picture { Source = "Icons/none", Size = (10, 10) };
        world.Root.AddAll([missing, new Shape { Size = (100, 100), Color = Red }]);
        Draw();
        Draw();
        Assert.Equal(["Picture not found: Icons/none"], failures);
        missing.Source = "Icons/another";
        Draw();
        Assert.Equal(2, failures.Count);
        missing.IsActive = false;
        missing.IsActive = true;
        Draw();
        Assert.Equal(3, failures.Count);
        Assert.Equal(Red.ToSkia(), bitmap.GetPixel(667, 375));
    }

    [Fact]
    public void Pictures_are_found_in_a_folder_whose_name_reads_like_part_of_an_address()
    {
        var folder = Directory.CreateTempSubdirectory("é%20");
        try
        {
            File.WriteAllText(Path.Combine(folder.FullName, "dot.svg"), """<svg xmlns="http://www.w3.org/2000/svg" width="24" height="12"/>""");
            Assert.Equal((24, 12), new PictureLibrary(folder.FullName).SizeOf("dot"));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    private void Draw()
    {
        using var canvas = new SKCanvas(bitmap);
        world.Draw(canvas, SKMatrix.Identity);
    }
}
