namespace Merovane.App;

/// <summary>How a topic presents itself on the home screen.</summary>
/// <param name="Picture">The name of its picture in "Images/HomeScreen".</param>
public sealed record TopicCard(string TitleKey, string Picture, Color Color);
