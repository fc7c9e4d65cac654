using System.Runtime.CompilerServices;

namespace Merovane.App;

/// <summary>What steps are built from. A newer move of the same thing replaces one that runs or still waits.</summary>
public static class Moves
{
    /// <summary>How many world units a second a thing covers at speed 1.</summary>
    public const float UnitSpeed = 9;

    /// <summary>Fades a look, or all that is on and below an object without one. What is not seen takes no clicks, so nothing need be switched off.</summary>
    public static Animation FadeTo(this Component thing, float alpha, float seconds = 0.25f) =>
        done => OpacityOf(thing).Fade(alpha, seconds, done);

    /// <summary>Lets one thing go and another come in its place.</summary>
    public static Animation Switch(Component from, Component to) => Animations.Together(from.FadeTo(0), to.FadeTo(1));

    /// <summary>Moves a thing to a place in its parent at an even speed.</summary>
    public static Animation MoveTo(this Component thing, Vector3 place, float speed = 1, float delay = 0) => done =>
    {
        Motion.Stop(thing.Object);
        var way = Vector3.Distance(thing.Position, place);
        thing.GlideTo(place, way / (speed * UnitSpeed), delay)(done);
    };

    /// <summary>Moves a thing to a place in its parent in a given time, so that things with different ways arrive together.</summary>
    public static Animation GlideTo(this Component thing, Vector3 place, float seconds = 0.25f, float delay = 0) =>
        Play(thing, thing.Object, () => thing.Position, position => thing.Position = position, place, seconds, delay);

    /// <summary>Scales a thing about its middle.</summary>
    public static Animation ScaleTo(this Component thing, float scale, float seconds = 0.25f) =>
        Play(thing, (thing.Object, nameof(Component.Scale)), () => thing.Scale, size => thing.Scale = size, Vector3.One * scale, seconds);

    /// <summary>Turns a thing about its middle, to so many degrees against the clock.</summary>
    public static Animation TurnTo(this Component thing, float degrees, float seconds) =>
        Play(thing, (thing.Object, nameof(Component.Rotation)), () => thing.Rotation, turned => thing.Rotation = turned, degrees, seconds);

    /// <summary>Blends a look's colour into another one.</summary>
    public static Animation TintTo(this Renderer look, Color color, float seconds = 0.25f) =>
        Play(look, (look, nameof(Renderer.Color)), () => look.Color, blend => look.Color = blend, color, seconds);

    /// <summary>Brings a field evenly to a new value: a number, a place or a colour.</summary>
    /// <param name="name">Tells fields apart: the same lambda written in two places makes two delegates that are not equal.</param>
    public static Animation Go<TThing, T>(this TThing thing, Field<TThing, T> field, T to, float seconds, [CallerArgumentExpression(nameof(field))] string name = "") where TThing : Component =>
        Play(thing, (thing, name), () => field(thing), value => thing.Change(field, value), to, seconds);

    private static Animation Play<T>(Component seenOn, object target, Func<T> get, Action<T> set, T to, float seconds, float delay = 0) => done =>
    {
        Motion.Stop(target);
        var from = get();
        var isThere = EqualityComparer<T>.Default.Equals(from, to);
        if (isThere && delay <= 0)
        {
            done();
            return;
        }
        var between = Blend<T>.Between ?? throw new ArgumentException($"There is no way between two {typeof(T).Name}");
        new Motion(seenOn)
        {
            Target = target,
            Ticks = isThere ? 0 : seconds / World.TickTime,
            Delay = delay,
            Change = share => set(share < 1 ? between(from, to, share) : to),
            Done = done,
        }.Play();
    };

    private static Opacity OpacityOf(Component thing) =>
        thing is Renderer look ? look.Opacity : (thing.Object.Get<CanvasGroup>() ?? thing.Object.Attach(new CanvasGroup())).Opacity;
}
