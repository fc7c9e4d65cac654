namespace Merovane.App.Topics.ArrayExercises;

/// <summary>What stands around an exercise, which lies on its lesson: the way back, the title, an explanation and the dock.</summary>
public sealed class ExerciseFrame : Component
{
    private const float FadeTime = 0.15f;

    private readonly CanvasGroup group = new() { Alpha = 0 };
    private readonly TopPanelCanvas topPanel = new();

    /// <param name="parts">What else the exercise has beside its board; a note lies in front of the dock that it points at.</param>
    public ExerciseFrame(string titleKey, Dock dock, HelpDialog help, params IReadOnlyList<SceneObject> parts)
    {
        topPanel.SetTitle(TextLookup.GetPlain(titleKey));
        topPanel.SetBackButtonClickListener(GameController.Instance.OnBackClicked);
        Object.Attach(group);
        Object.Attach(new Canvas());
        Object.AddAll([topPanel, FrameButton.Create("Info", "info", 1238, () => help.Show()), dock, .. parts]);
    }

    public Animation Show() => group.FadeTo(1, FadeTime);
}
