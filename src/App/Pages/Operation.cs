namespace Merovane.App;

/// <summary>Something that the learner has done, as the log puts it.</summary>
/// <param name="key">The key of a text that begins with the number of the entry, {0}; the arguments follow.</param>
public sealed class Operation(string key, params object[] arguments)
{
    public string Describe(int number) => TextLookup.Format(key, [number, .. arguments]);
}
