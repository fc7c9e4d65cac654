namespace Merovane.App.Tests;

public sealed class BoardPageTests : StageTest
{
    public BoardPageTests() =>
        World.Provide(new FontLibrary(FontFolder, "OpenSans-Regular SDF"));

    [Fact]
    public void Every_piece_looks_as_it_was_approved()
    {
        World.Root.Add(BoardPage.Build());
        StagePicture.Check(World, "board");
    }

    [Fact]
    public void Nodes_and_links_look_as_they_were_approved()
    {
        World.Root.Add(NodesPage.Build());
        Ticks(60);
        StagePicture.Check(World, "nodes");
    }

    [Fact]
    public void Lists_look_as_they_were_approved()
    {
        World.Root.Add(ListsPage.Build());
        StagePicture.Check(World, "lists");
    }

    [Fact]
    public void Widgets_look_as_they_were_approved()
    {
        World.Root.Add(BoardPage.BuildWidgets());
        Ticks(110);
        StagePicture.Check(World, "widgets");
    }
}
