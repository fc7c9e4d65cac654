namespace Merovane.App;

/// <summary>A view whose state can be taken and applied again.</summary>
public interface IStatefulView<T>
{
    void OnPreviousState(T state);

    T GetStateToSave();
}
