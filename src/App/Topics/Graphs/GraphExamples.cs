namespace Merovane.App.Topics.Graphs;

/// <summary>The graphs that a lesson offers, and which of them the learner has chosen.</summary>
/// <param name="key">Under which key the choice is kept.</param>
/// <param name="name">What it is called there, before its number: "Case3".</param>
public sealed class GraphExamples(string key, IReadOnlyList<ExampleGraph> graphs, string name = "Case")
{
    public IReadOnlyList<ExampleGraph> Graphs => graphs;

    /// <summary>Without a choice, or with one that does not exist, it is the first.</summary>
    public int CurrentIndex => Enumerable.Range(0, graphs.Count).FirstOrDefault(index => NameOf(index) == AppPrefs.GetString(key));

    public ExampleGraph Current => graphs[CurrentIndex];

    /// <summary>Remembers the choice and starts the lesson anew with it, also if it is the one that is shown.</summary>
    public void Choose(int index)
    {
        AppPrefs.SetString(key, NameOf(index));
        GameController.Instance.OnRandom();
    }

    private string NameOf(int index) => $"{name}{index + 1}";
}
