namespace Merovane.App.Topics.GraphConstructor;

/// <summary>What stands around the board, for drawing or for watching. One face comes while the other goes.</summary>
public abstract class Face : Component
{
    /// <summary>How long the change takes.</summary>
    public const float FadeTime = 1 / 12f;

    private readonly CanvasGroup group = new();

    protected Face(bool isSeen)
    {
        Object.Attach(new Canvas { Order = Layers.Topic });
        Object.Attach(group);
        (group.Alpha, IsActive) = (isSeen ? 1 : 0, isSeen);
    }

    /// <summary>A face that is not seen is off, so nothing on it answers any more.</summary>
    public void Show(bool isSeen)
    {
        IsActive = true;
        this.FadeTo(isSeen ? 1 : 0, FadeTime)(() => IsActive = group.Alpha > 0);
    }
}
