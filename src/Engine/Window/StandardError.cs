namespace Merovane.Engine;

/// <summary>Says what goes wrong to whoever looks for it. The program goes on where nobody can: on a full disk, for example, where the desktop keeps such lines in a file.</summary>
public static class StandardError
{
    public static void Write(string? text)
    {
        try
        {
            Console.Error.WriteLine(text);
        }
        catch (Exception)
        {
            // There is no other place to tell of it.
        }
    }
}
