namespace Merovane.App;

/// <summary>Tells its owner when a topic is entered from the home screen, left, or started anew.</summary>
public sealed class GameStateListener(Action onGameStarted, Action onMenu, Action onGameRestarted)
{
    public void Subscribe() => GameManager.Instance.GameStateChanged += OnGameStateChanged;

    public void Unsubscribe()
    {
        if (GameManager.IsInitialized)
            GameManager.Instance.GameStateChanged -= OnGameStateChanged;
    }

    private void OnGameStateChanged(GameState before, GameState now)
    {
        if (now == GameState.Menu)
            onMenu();
        else if (before == GameState.Menu)
            onGameStarted();
        else
            onGameRestarted();
    }
}
