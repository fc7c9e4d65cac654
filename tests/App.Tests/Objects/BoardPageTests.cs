namespace Merovane.App.Tests.Objects;

public sealed class BoardPageTests : StageTest
{
    public BoardPageTests() =>
        World.Provide(new FontLibrary(Path.Combine(AppContext.BaseDirectory, "Resources", "Fonts"), "OpenSans-Regular SDF"));

    [Fact]
    public void Every_piece_looks_as_it_was_approved()
    {
        World.Root.Add(BoardPage.Build());
        StagePicture.Check(World, "board");
    }

    [Fact]
    public void Widgets_look_as_they_were_approved()
    {
        World.Root.Add(BoardPage.BuildWidgets());
        StagePicture.Check(World, "widgets");
    }
}
