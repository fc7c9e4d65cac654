namespace Merovane.App.Topics.Sorting;

/// <summary>The values a scene starts from, in a list of its own: making the steps sorts it.</summary>
public sealed class SortInput(IEnumerable<int> values) : IAlgorithmInput
{
    public List<int> Values { get; } = [.. values];
}
