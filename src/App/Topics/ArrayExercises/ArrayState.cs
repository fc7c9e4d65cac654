namespace Merovane.App.Topics.ArrayExercises;

/// <summary>A row of seven places whose values stand without a gap, and the index that the learner has chosen, or tried to choose.</summary>
public sealed record ArrayState(params IReadOnlyList<int> Values)
{
    public const int Capacity = 7;

    private const int None = -1;

    public int Chosen { get; init; } = None;

    /// <summary>An index behind a gap: nothing can be put there yet.</summary>
    public int Refused { get; init; } = None;

    public bool IsFull => Values.Count == Capacity;

    public bool CanAdd => Chosen != None && !IsFull;

    public bool CanDelete => Chosen != None && Chosen < Values.Count;

    public bool CanChoose(int index) => index <= Values.Count;

    /// <summary>Whether an empty place lies before the index that was refused.</summary>
    public bool IsInTheWay(int index) => index >= Values.Count && index < Refused;

    public ArrayState Add(int value) => new([.. Values.Take(Chosen), value, .. Values.Skip(Chosen)]);

    public ArrayState Delete() => new([.. Values.Take(Chosen), .. Values.Skip(Chosen + 1)]);
}
