namespace Merovane.Engine;

/// <summary>Gives one release of Escape to one taker: the one that appeared last and wants it.</summary>
public sealed class BackKey
{
    private readonly List<IBackKeyTaker> takers = [];

    public bool Release()
    {
        for (var i = takers.Count - 1; i >= 0; i--)
            if (takers[i].TakeBackKey())
                return true;
        return false;
    }

    internal void Add(IBackKeyTaker taker) => takers.Add(taker);

    internal void Remove(IBackKeyTaker taker) => takers.Remove(taker);
}
