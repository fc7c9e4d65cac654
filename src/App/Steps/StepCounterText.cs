namespace Merovane.App;

/// <summary>The progress a lesson shows: it counts the states of the scene, the first picture included.</summary>
public static class StepCounterText
{
    public static string ProgressText(StepViewModel viewModel) => $"{viewModel.PlayedCount + 1} / {viewModel.StepCount + 1}";

    public static void ShowProgress(Label label, StepViewModel viewModel) => label.Text = ProgressText(viewModel);
}
