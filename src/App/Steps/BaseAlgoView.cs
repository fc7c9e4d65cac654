namespace Merovane.App;

/// <summary>The view of a step scene, as activities, view models and steps hold it. Unless a scene has more to remember, it saves the message.</summary>
public abstract class BaseAlgoView : BaseAlgoViewGeneric<SavedViewState>
{
    public override SavedViewState GetStateToSave() => new() { Message = MessagePanel.GetShownText() };
}
