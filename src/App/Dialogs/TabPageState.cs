namespace Merovane.App;

/// <summary>Where the learner is within a tab: the page, and the place on each page when it was left.</summary>
internal sealed class TabPageState(int pageCount)
{
    public int CurrentPage { get; set; }

    public float[] Offsets { get; } = new float[pageCount];
}
