namespace Merovane.App;

/// <summary>What a program needs from outside to be one of its own.</summary>
public sealed record AppOptions
{
    /// <summary>Where choices are kept; without a folder they last as long as the program.</summary>
    public string? PreferencesFolder { get; init; }

    public required IPlatform Platform { get; init; }

    /// <summary>Read from the file beside the program when they are not given.</summary>
    public AppSettings? Settings { get; init; }

    /// <summary>What the program teaches.</summary>
    public IEnumerable<Topic> Topics { get; init; } = TopicTable.All;

    /// <summary>Hears of every failure, and the program goes on. Without it a failure ends the tick it happened in, as tests want it.</summary>
    public Action<Exception>? Failed { get; init; }

    public string ResourceFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "Resources");
}
