namespace Merovane.App;

/// <summary>The languages in which a topic's source code can be read; their names also name the listing folders.</summary>
public enum ProgrammingLanguage
{
    Java,
    Python,
}
