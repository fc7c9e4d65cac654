namespace Merovane.Driver;

/// <summary>A system that only writes down what the program asks of it.</summary>
public sealed class RecordingPlatform : IPlatform
{
    public string? CopiedText { get; private set; }

    /// <summary>Whether the clipboard is free.</summary>
    public bool CopiesTexts { get; set; } = true;

    public List<Uri> OpenedLinks { get; } = [];

    /// <summary>Whether there is a browser; links are written down either way.</summary>
    public bool OpensLinks { get; set; } = true;

    public bool CopyText(string text)
    {
        if (CopiesTexts)
            CopiedText = text;
        return CopiesTexts;
    }

    public bool OpenLink(Uri link)
    {
        OpenedLinks.Add(link);
        return OpensLinks;
    }
}
