namespace Merovane.App;

/// <summary>One thing to learn: its scene, and all that the program around the scene needs to know of it.</summary>
public sealed record Topic(AlgorithmKind Kind, string SceneName)
{
    /// <summary>Makes the scene.</summary>
    public required Func<SceneObject> Build { get; init; }

    /// <summary>The key of the title in the frame; a scene without one brings its own frame.</summary>
    public string? TitleKey { get; init; }

    /// <summary>Topics without a card are opened from elsewhere.</summary>
    public TopicCard? Card { get; init; }

    public GameMenuMode Menu { get; init; } = GameMenuMode.CodeRandomRestartClose;

    /// <summary>Which tree the search-tree scene shows.</summary>
    public TreeKind Tree { get; init; }

    /// <summary>Whether the frame has a button for the scene's own use.</summary>
    public bool HasActivityButton { get; init; }

    /// <summary>Whether the scene fills the upper edge with buttons of its own.</summary>
    public bool HasFullBar { get; init; }

    public bool BringsFrame => TitleKey is null;

    /// <summary>Opened from within a lesson and lying on top of it, where all others are opened from the home screen.</summary>
    public bool IsPartOfLesson => Card is null && BringsFrame;
}
