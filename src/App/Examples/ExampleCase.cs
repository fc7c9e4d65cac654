namespace Merovane.App;

/// <summary>The worked examples of a graph topic; without a choice the first one is shown.</summary>
public enum ExampleCase
{
    Case1,
    Case2,
    Case3,
    Case4,
    None,
}
