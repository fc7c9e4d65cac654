namespace Merovane.App.Tests;

public sealed class PlacingTests : StageTest
{
    public PlacingTests() => World.Provide(new FontLibrary(FontFolder));

    [Theory]
    [InlineData(HorizontalAlign.Left)]
    [InlineData(HorizontalAlign.Center)]
    public void A_text_comes_to_stand_in_the_middle_of_its_anchor(HorizontalAlign align)
    {
        var bar = new Shape { Position = (2, 1), Size = (150, 75), Scale = (0.5f, 2, 1) };
        var label = new Label { Position = (0, 3, -1), Style = TextRoles.CellValue with { Align = align } };
        World.Root.AddAll([bar, new SceneObject { Position = (1, 1), Children = [label] }]);
        Assert.Equal((1, 2), (RendererUtils.GetWidth((SceneObject)bar), RendererUtils.GetHeight(bar)));

        RendererUtils.PlaceLabelLeftOf(bar, label, "42");
        var seen = label.StageBounds.Middle;
        Assert.Equal(Stage.ToStage((2, 0)).X, seen.X, 2);
        Assert.Equal(4, label.WorldPosition.Y, 4);

        label.WorldPosition = RendererUtils.GetLabelTopLeft(bar, label);
        Assert.Equal(Stage.ToStage((2, 1)).Y, label.StageBounds.Middle.Y, 2);
        Assert.Equal(-1, label.WorldPosition.Z);
    }

    [Fact]
    public void Parts_of_the_interface_stand_in_a_column()
    {
        var part = new SceneObject { Size = (200, 50) };
        World.Root.Add(new Canvas { Children = [new SceneObject { Size = (600, 400), Children = [part] }] });
        RectLayoutUtils.SetTopY(part, 40);
        Assert.Equal(new Vector3(200, 40), part.Position);
        RectLayoutUtils.SetTopYAligned(part, 90, 500, RectAlignment.Left);
        Assert.Equal(new Vector3(50, 90), part.Position);
    }
}
