namespace Merovane.Engine;

public sealed partial class World
{
    /// <summary>The film that notes what changes on the board now.</summary>
    internal Film? Film { get; set; }

    /// <summary>Brings everything that moves on a board, or on one thing there, to its end at once, with all that follows on it.</summary>
    internal void FinishMotions(SceneObject? on = null) => WithoutMotion(() =>
    {
        while (FindMotionOnBoard(on) is { } motion)
            motion.Finish();
    });

    /// <summary>Ends everything that moves on a board where it is; nobody hears of it.</summary>
    internal void CutMotions()
    {
        while (FindMotionOnBoard() is { } motion)
            motion.Cut();
    }

    private Motion? FindMotionOnBoard(SceneObject? on = null)
    {
        foreach (var motion in Motions.Values)
            if (motion.IsOnBoard(on))
                return motion;
        return null;
    }
}
