namespace Merovane.App;

/// <summary>Under which name a topic remembers its example; both spanning-tree topics share one.</summary>
public enum ExamplePrefKey
{
    Undefined,
    MstExamplePrefKey,
    DijkstraPrefKey,
    BellmanFordPrefKey,
    TopologicalSortBfsExamplePrefKey,
}
