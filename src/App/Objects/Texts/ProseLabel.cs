namespace Merovane.App;

/// <summary>A text of the interface with its arguments, which fades in and out and knows what was last asked of it.</summary>
public sealed class ProseLabel : Label
{
    private bool isShown;

    public ProseLabel() => Color = AppColors.SystemText;

    public required string StringId { get; init; }

    /// <summary>What stands in the places of {0}, {1} and so on.</summary>
    public string[]? PlaceHolders { get; init; }

    public bool IsShown() => isShown;

    public void Show(Action? done)
    {
        float? start = IsActiveInHierarchy ? null : 0;
        (isShown, IsActive) = (true, true);
        new Fade([Opacity], start, 1).PlayAtSpeed(1, done);
    }

    public void Hide(Action? done, float speed)
    {
        isShown = false;
        new Fade([Opacity], null, 0).PlayAtSpeed(speed, done, () => IsActive = false);
    }

    protected override void OnCreate() =>
        Text = PlaceHolders is null ? TextLookup.GetPlain(StringId) : TextLookup.FormatPlain(StringId, PlaceHolders);
}
