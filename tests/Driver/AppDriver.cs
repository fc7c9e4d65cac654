namespace Merovane.Driver;

/// <summary>Drives the program as a learner does, without a display.</summary>
public sealed class AppDriver;
