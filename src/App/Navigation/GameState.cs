namespace Merovane.App;

/// <summary>Whether the home screen or a topic has the stage.</summary>
public enum GameState
{
    Menu,
    Game,
}
