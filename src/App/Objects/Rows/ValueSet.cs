namespace Merovane.App;

/// <summary>
/// The values on the cells of a row or on the nodes of a tree. The places stay and the values trade them: an index always
/// means the value that lies there now. A hole is a value that is not seen, and trades places like any other.
/// </summary>
public sealed class ValueSet : Component
{
    private readonly Func<int, Vector3> placeOf;
    private ValueLabel[] order;
    private ValueLabel? held;

    /// <param name="placeOf">Where the value of an index lies now.</param>
    /// <param name="card">The colour of the cards on which values fly.</param>
    public ValueSet(int count, Func<int, Vector3> placeOf, float scale = 1, Color? card = null)
    {
        this.placeOf = placeOf;
        order = [.. Enumerable.Range(0, count).Select(i => new ValueLabel { Position = placeOf(i), Scale = Vector3.One * scale, CardColor = card ?? Palette.Look })];
        Object.AddAll(order.Select(value => value.Object));
    }

    public ValueLabel this[int index] => order[index];

    public void Set(IReadOnlyList<int> numbers) => Set([.. numbers.Select(AppUtils.NumberText)]);

    public void Set(IReadOnlyList<string> texts)
    {
        for (var i = 0; i < texts.Count; i++)
            order[i].Text = texts[i];
    }

    /// <summary>Animates the value that lies at an index when the animation begins.</summary>
    public Animation At(int index, Func<ValueLabel, Animation> animate) => done => animate(order[index])(done);

    /// <summary>Two values trade places.</summary>
    public Animation Swap(int a, int b, float speed) => done =>
    {
        var (first, second) = (order[a], order[b]);
        Trade(a, b);
        Animations.Together(first.FlyTo(placeOf(b), speed), second.FlyTo(placeOf(a), speed))(done);
    };

    /// <summary>A value takes another one's place and leaves a hole. What lay there vanishes under it, unless it is held aside.</summary>
    public Animation Fly(int from, int to, float speed) => done =>
    {
        var (value, old) = (order[from], order[to]);
        Trade(from, to);
        var makeWay = old == held ? Animations.Nothing : old.FadeText(0).Then(() => old.Position = placeOf(from));
        Animations.Together(value.FlyTo(placeOf(to), speed), makeWay)(done);
    };

    /// <summary>Takes a value out of the row and holds it beside its place.</summary>
    public Animation Hold(int index, Vector3 aside, float speed) => done =>
    {
        this.Change(static at => ref at.held, order[index]);
        held!.FlyTo(placeOf(index) + aside, speed, staysLifted: true)(done);
    };

    /// <summary>The held value moves on beside another place.</summary>
    public Animation MoveHeld(int index, Vector3 aside, float speed) => done =>
        held!.MoveTo((placeOf(index) + aside).WithZ(held!.Position.Z), speed)(done);

    /// <summary>The held value goes back into the row, where its hole is by now.</summary>
    public Animation PutBack(int index, float speed) => done =>
    {
        var value = held!;
        this.Change(static at => ref at.held, null);
        value.FlyTo(placeOf(index), speed)(done);
    };

    private void Trade(int a, int b)
    {
        ValueLabel[] next = [.. order];
        (next[a], next[b]) = (next[b], next[a]);
        this.Change(static at => ref at.order, next);
    }
}
