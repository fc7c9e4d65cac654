namespace Merovane.Engine;

/// <summary>What the program asks of the system around it.</summary>
public interface IPlatform
{
    /// <summary>Puts a text on the clipboard; false when that failed, as it does on Windows while another program uses it.</summary>
    bool CopyText(string text);

    /// <summary>Opens a web or mail address in the learner's own program; false when that failed.</summary>
    bool OpenLink(Uri link);
}
