namespace Merovane.Engine;

/// <summary>The old values of one field, the newest last.</summary>
internal abstract class Track
{
    /// <summary>Gives the field the value it had before its last change.</summary>
    public abstract void TakeBack();

    /// <summary>Takes the field's present value for the beginning of its way back.</summary>
    public virtual void BeginGlide() { }

    /// <summary>Shows the field on its way from there to its oldest value; what knows no way between two values waits for the end.</summary>
    public virtual void GlideBack(float share) { }
}

internal sealed class Track<TOwner, T>(TOwner owner, Field<TOwner, T> field) : Track where TOwner : class, IFilmed
{
    private readonly List<T> values = [];

    // Where the glide begins: at the old value, if the field moved only after that.
    private T start = default!;

    public bool IsOf(TOwner otherOwner, Field<TOwner, T> otherField) => owner == otherOwner && field == otherField;

    public void Note(T value) => values.Add(start = value);

    public override void TakeBack()
    {
        Show(values[^1]);
        values.RemoveAt(values.Count - 1);
    }

    public override void BeginGlide() => start = field(owner);

    public override void GlideBack(float share)
    {
        if (Blend<T>.Between is { } between)
            Show(between(start, values[0], share));
    }

    private void Show(T value)
    {
        ref var place = ref field(owner);
        // What is as it was need not be drawn anew.
        if (EqualityComparer<T>.Default.Equals(place, value))
            return;
        place = value;
        owner.OnChanged();
    }
}
