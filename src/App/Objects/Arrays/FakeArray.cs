namespace Merovane.App;

/// <summary>The empty places under an array, which appear one after another.</summary>
public sealed class FakeArray : Component
{
    private readonly IReadOnlyList<ArrayCell> items = [];

    public required IReadOnlyList<ArrayCell> Items
    {
        get => items;
        init
        {
            items = value;
            foreach (var item in value)
            {
                item.Alpha = 0;
                Object.Add(item);
            }
        }
    }

    public void Animate(float speed, Action? done) => Tweens.FadeInRenderersOneByOne(items, 0, done, true, Fade.GetDuration(speed));
}
