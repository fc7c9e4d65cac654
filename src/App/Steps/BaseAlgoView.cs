namespace Merovane.App;

/// <summary>The view of a step scene, as activities, view models and steps hold it.</summary>
public abstract class BaseAlgoView : BaseAlgoViewGeneric<SavedViewState>;
