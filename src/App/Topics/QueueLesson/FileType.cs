namespace Merovane.App.Topics.QueueLesson;

internal sealed record FileType(string Name, Color Color);
