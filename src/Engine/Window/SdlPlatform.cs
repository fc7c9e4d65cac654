using static SDL.SDL3;

namespace Merovane.Engine;

/// <summary>The desktop's clipboard and link opener. For the thread of the open window.</summary>
public sealed class SdlPlatform : IPlatform
{
    public bool CopyText(string text) => SDL_SetClipboardText(text);

    // Links come from texts and settings: none may start a program or open a file.
    public bool OpenLink(Uri link) => link.IsAbsoluteUri && link.Scheme is "https" or "http" or "mailto" && SDL_OpenURL(link.AbsoluteUri);
}
