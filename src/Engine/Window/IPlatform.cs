namespace Merovane.Engine;

/// <summary>What the program asks of the system around it.</summary>
public interface IPlatform
{
    void CopyText(string text);

    /// <summary>Opens a web or mail address in the learner's own program; false when that failed.</summary>
    bool OpenLink(Uri link);
}
