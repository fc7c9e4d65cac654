namespace Merovane.App;

/// <summary>A message that was put into words when its step was made.</summary>
public sealed record ReadyMessage(string Text) : IMessageBuilder
{
    public string BuildMessage() => Text;
}
