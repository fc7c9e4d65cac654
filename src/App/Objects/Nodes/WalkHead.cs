using SkiaSharp;

namespace Merovane.App;

/// <summary>The arrow head in front of a piece of a walk. It lies over the edges, but under weights and nodes.</summary>
public sealed class WalkHead : Figure
{
    internal static readonly ArrowHead Shape = new(32, 46);

    private const float OverEdges = -0.025f;

    private readonly WalkPiece piece;

    public WalkHead(WalkPiece piece)
    {
        this.piece = piece;
        Position = (0, 0, OverEdges);
    }

    public override Box Bounds
    {
        get
        {
            var middle = piece.At(piece.Front + Shape.Length / 2);
            return new Box(middle.X, middle.Y, 0, 0).Grown(Shape.Width / 2);
        }
    }

    protected override int Surroundings => HashCode.Combine(piece.Way, piece.Front);

    public override string Describe() => "head";

    protected override void Draw(SKCanvas canvas)
    {
        // It points straight on from where the band ends.
        var (neck, tip) = (piece.At(piece.Front), piece.At(piece.Front + Shape.Length));
        new LinkDrawing(canvas, new LinkWay(neck, tip, 0, 0), hasArrow: false).DrawHead(Shape, WalkPiece.Width, Palette.Look);
    }
}
