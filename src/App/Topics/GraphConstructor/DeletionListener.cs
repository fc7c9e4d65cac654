namespace Merovane.App.Topics.GraphConstructor;

/// <summary>Hears that something was deleted.</summary>
/// <param name="messageKey">The key of the sentence that says so, with the name and the seconds left to have it back.</param>
public delegate void DeletionListener(string messageKey, string name, Action restore);
