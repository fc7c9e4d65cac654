namespace Merovane.App.Topics.Demo;

/// <summary>The values the demonstration starts from.</summary>
public sealed class DemoInput : IAlgorithmInput
{
    public static int[] Values => [100, 0, 9, 8, 1, 5, 4, 3, 15, 7];
}
