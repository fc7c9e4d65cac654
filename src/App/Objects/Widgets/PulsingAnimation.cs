namespace Merovane.App;

/// <summary>Rings that run out from behind a vertex, one after another, until the round in which they are stopped is over.</summary>
public sealed class PulsingAnimation : Component
{
    private const int RoundTicks = 90;
    private const float RingShare = 0.6f;
    private const float Growth = 0.6f;
    private const float Strength = 0.6f;

    private bool isLooping;
    private Routine? rounds;

    /// <summary>Three discs as large as the vertex, which lies over them.</summary>
    public required IReadOnlyList<Renderer> Layers { get; init; }

    public void StartAnimation()
    {
        isLooping = true;
        if (rounds is not { IsRunning: true })
            rounds = StartRoutine(Pulse());
    }

    /// <summary>Lets the round under way come to its end.</summary>
    public void StopAnimation() => isLooping = false;

    public void SetColor(Color color)
    {
        foreach (var layer in Layers)
            layer.Color = color with { A = layer.Color.A };
    }

    protected override void OnCreate() => Show(0);

    protected override void OnDisable() => Show(0);

    private IEnumerator<Wait> Pulse()
    {
        do
            for (var tick = 1; tick <= RoundTicks; tick++)
            {
                Show((float)tick / RoundTicks);
                yield return Wait.Tick;
            }
        while (isLooping);
    }

    private void Show(float share)
    {
        for (var i = 0; i < Layers.Count; i++)
        {
            var way = (share - i * (1 - RingShare) / (Layers.Count - 1)) / RingShare;
            Layers[i].Alpha = way is > 0 and < 1 ? Strength * (1 - way) : 0;
            Tweens.SetUniformScale(Layers[i], 1 + Growth * Math.Clamp(way, 0, 1));
        }
    }
}
