namespace Merovane.App.Topics.SearchTrees;

/// <summary>Hears what an insertion or deletion does, one event after another.</summary>
/// <param name="tree">The whole tree as it is after the event.</param>
public delegate void TreeReport(TreeEvent happened, TreeModel tree);
