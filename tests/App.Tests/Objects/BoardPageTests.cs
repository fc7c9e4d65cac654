namespace Merovane.App.Tests.Objects;

public sealed class BoardPageTests : StageTest
{
    [Fact]
    public void Every_piece_looks_as_it_was_approved()
    {
        World.Provide(new FontLibrary(Path.Combine(AppContext.BaseDirectory, "Resources", "Fonts"), "OpenSans-Regular SDF"));
        World.Root.Add(BoardPage.Build());
        StagePicture.Check(World, "board");
    }
}
