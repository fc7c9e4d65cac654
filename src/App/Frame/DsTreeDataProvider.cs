namespace Merovane.App;

/// <summary>The fifteen places of a binary tree, level by level; a place without a value has no node.</summary>
public sealed class DsTreeDataProvider : ExampleDataProvider
{
    private static readonly int?[] DefaultValues = [7, 24, 62, 92, 11, 76, 13, 1, 9, 84, 53, 72, 33, 32, 83];

    private int?[]? userValues;

    public override bool IsEmpty => userValues is null;

    public override void Clear() => userValues = null;

    public int?[] GetValues() => [.. userValues ?? DefaultValues];

    public void SetValues(IEnumerable<int?> values) => userValues = values.ToArray();
}
