namespace Merovane.Engine;

/// <summary>Gives one release of Escape to one taker: the one that appeared last and wants it.</summary>
public sealed class BackKey
{
    internal List<IBackKeyTaker> Takers { get; } = [];

    public bool Release()
    {
        for (var i = Takers.Count - 1; i >= 0; i--)
            if (Takers[i].TakeBackKey())
                return true;
        return false;
    }
}
