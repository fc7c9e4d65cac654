namespace Merovane.App;

/// <summary>A step scene's view as its steps and its runner use it.</summary>
public interface IAlgoView
{
    IViewState GetCurrentState();

    void SaveState();

    void RestoreState();

    void UnblockUndoButton();

    void BlockUndoButton();

    void UnblockNextButton();

    void BlockNextButton();

    /// <summary>Shows the first picture and the opening message, saves them as the first state, then calls back.</summary>
    void ShowInitSceneView(IAlgorithmInput input, Action callback);
}
