namespace Merovane.App;

/// <summary>A step's message, put into words at the moment it is shown.</summary>
public interface IMessageBuilder
{
    string BuildMessage();
}
