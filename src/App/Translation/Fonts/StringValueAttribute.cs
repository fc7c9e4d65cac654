namespace Merovane.App;

/// <summary>Gives a member of an enumeration the text that it stands for.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StringValueAttribute(string value) : Attribute
{
    public string Value { get; } = value;
}
