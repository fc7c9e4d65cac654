namespace Merovane.App;

/// <summary>Shows a hint for the first steps of a scene, until the learner has seen it through in two runs.</summary>
public sealed class MenuHintCounter(string prefKey)
{
    private const int EnoughRuns = 2;
    private const int LastStep = 3;

    private readonly int savedCount = AppPrefs.GetInt(prefKey);
    private int stepCount = 1;
    private bool isDismissed;

    public bool IsShown { get; private set; }

    private bool IsEnabled => savedCount < EnoughRuns;

    private static HintPanel HintPanel => GameController.Instance.HintPanel;

    public void ShowOnce(string text)
    {
        if (!IsEnabled || IsShown)
            return;
        IsShown = true;
        HintPanel.ShowHint(text);
    }

    /// <summary>Counts a step; the third one that finds the hint at rest takes it away.</summary>
    public void OnStep()
    {
        if (!IsEnabled)
            return;
        if (stepCount < LastStep)
        {
            stepCount++;
            return;
        }
        if (!IsShown || isDismissed || !HintPanel.IsVisible())
            return;
        isDismissed = true;
        HintPanel.HideHint();
        AppPrefs.SetInt(prefKey, savedCount + 1);
    }
}
