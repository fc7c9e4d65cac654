namespace Merovane.App;

public static partial class Tweens
{
    public static void SetUniformScale(SceneObject target, float scale) => target.Scale = (scale, scale, scale);

    /// <summary>Scales the object by an even share of what is left in every tick: fast at first, then ever gentler.</summary>
    public static void StartScaleTo(SceneObject target, Vector3 scale, float speed, Action? done = null)
    {
        var scaling = (target, nameof(SceneObject.Scale));
        Motion.Stop(scaling);
        var start = target.Scale;
        Approach(target, scaling, Vector3.Distance(start, scale), speed,
            share => target.Scale = Vector3.Lerp(start, scale, share), done);
    }

    public static void SetSpriteColor(Renderer sprite, Color color)
    {
        Motion.Stop(ColorOf(sprite));
        sprite.Color = color;
    }

    public static void SetRichTextColor(Label text, Color color) => SetColor(text, color);

    public static void SetSceneRichTextColor(Label text, Color color) => SetColor(text, color);

    public static void SetLineColor(Polyline line, Color color) => SetColor(line, color);

    /// <summary>Brings the line's colour to another one, fast at first, then ever gentler.</summary>
    public static void TintLineAtSpeed(Polyline line, Color startColor, Color endColor, float speed, Action? done = null) =>
        Approach(line, ColorOf(line), startColor == endColor ? 0 : 1, speed, share => Paint(line, Color.Lerp(startColor, endColor, share)), done);

    /// <summary>Blends the colour from the one that is seen.</summary>
    public static void TintSpriteOverDuration(Renderer sprite, Color targetColor, float duration, Action? done = null)
    {
        Motion.Stop(ColorOf(sprite));
        var start = sprite.Color;
        Tint(sprite, duration, share => sprite.Color = Color.Lerp(start, targetColor, share), done);
    }

    public static void TintImageOverDuration(Renderer image, Color startColor, Color endColor, float duration, Action? done = null) =>
        Tint(image, duration, share => Paint(image, Color.Lerp(startColor, endColor, share)), done);

    /// <summary>The colour of a value: from light red for the lowest to light green for the highest.</summary>
    public static Color ValueToRedGreenColor(int min, int max, float value)
    {
        var share = min > 0 || max < 1 ? Math.Clamp((value - min) / (max - min), 0, 1) : value;
        return new(Math.Clamp(1.5f - share, 0.5f, 1), Math.Clamp(0.5f + share, 0.5f, 1), 0.5f);
    }

    /// <summary>Gives a number on its way from start to end once a tick, as long as the host is seen.</summary>
    public static void CountFloatOverDuration(SceneObject host, float startNumber, float endNumber, float duration, Action<float>? callback, Action? done = null)
    {
        if (duration <= 0)
            throw new InvalidOperationException($"Duration = {duration}");
        new Motion(host)
        {
            Ticks = duration / World.TickTime,
            Change = share => callback?.Invoke(share < 1 ? startNumber + (endNumber - startNumber) * share : endNumber),
            Done = done,
        }.Play();
    }

    public static void CountIntOverDuration(SceneObject host, float startNumber, float endNumber, float duration, Action<int>? callback, Action? done = null) =>
        CountFloatOverDuration(host, startNumber, endNumber, duration, number => callback?.Invoke((int)number), done);

    /// <summary>Gives every whole number from the start to the one before the end once, several in a tick when it must.</summary>
    public static void CountEveryIntOverDuration(SceneObject host, int startNumber, int endNumber, float duration, Action<int> callback)
    {
        var next = startNumber;
        CountIntOverDuration(host, startNumber, endNumber, duration, reached =>
        {
            for (; next <= reached && next < endNumber; next++)
                callback(next);
        });
    }

    /// <summary>Closes the same share of the gap in every tick until nothing of it can be seen.</summary>
    internal static void Approach(SceneObject seenOn, object target, float gap, float speed, Action<float> change, Action? done)
    {
        const float unseen = 0.001f;
        var left = 1 - Math.Clamp(speed * World.TickTime, 0, 1);
        var ticks = gap <= unseen ? 0 : left == 0 ? 1 : MathF.Ceiling(MathF.Log(unseen / gap) / MathF.Log(left));
        new Motion(seenOn)
        {
            Target = target,
            Ticks = ticks,
            Change = share => change(share < 1 ? 1 - MathF.Pow(left, share * ticks) : 1),
            Done = done,
        }.Play();
    }

    private static void Tint(Renderer look, float duration, Action<float> change, Action? done)
    {
        if (duration <= 0)
            change(1);
        new Motion(look)
        {
            Target = ColorOf(look),
            Ticks = duration / World.TickTime,
            Change = change,
            Done = done,
        }.Play();
    }

    private static object ColorOf(Renderer look) => (look, nameof(Renderer.Color));

    private static void SetColor(Renderer look, Color color)
    {
        Motion.Stop(ColorOf(look));
        Paint(look, color);
    }

    // A colour brings its transparency along, but a fade under way keeps its own.
    private static void Paint(Renderer look, Color color)
    {
        var opaque = color with { A = 1 };
        if (look is Polyline line)
            line.StartColor = line.EndColor = opaque;
        else
            look.Color = opaque;
        if (!look.Opacity.IsFading)
            look.Alpha = color.A;
    }
}
