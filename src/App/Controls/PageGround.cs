namespace Merovane.App;

/// <summary>Covers everything behind a page, the bands beside the stage too, and takes the pointer from it.</summary>
public class PageGround : Shape, IPointerTarget
{
    private const float DoubleClickTime = 0.4f;

    private Routine? opening;

    public PageGround()
    {
        Size = (Stage.Width, Stage.Height);
        Growth = Stage.Surroundings;
    }

    /// <summary>What a click beside the things in front does.</summary>
    public Action? Clicked { get; set; }

    bool IPointerTarget.Contains(Vector2 point, Box box) => true;

    void IPointerTarget.OnClick()
    {
        if (opening is not { IsRunning: true })
            Clicked?.Invoke();
    }

    protected override void OnEnable() => opening = StartRoutine(Open());

    /// <summary>The second half of a double click must not close what the first has opened.</summary>
    private static IEnumerator<Wait> Open()
    {
        yield return Wait.Seconds(DoubleClickTime);
    }
}
