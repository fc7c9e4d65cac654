namespace Merovane.App;

/// <summary>What a scene showed after one of its steps.</summary>
public interface IViewState;
