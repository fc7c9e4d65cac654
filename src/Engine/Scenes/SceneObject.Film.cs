namespace Merovane.Engine;

public sealed partial class SceneObject
{
    /// <summary>What the learner does with it and with all below it is no step: films leave it out.</summary>
    public bool IsFree { get; init; }

    /// <summary>It stands on a scene, below no canvas and nothing free.</summary>
    internal bool IsOnBoard { get; private set; }

    internal Film? Film => IsOnBoard ? world?.Film : null;

    Film? IFilmed.Film => Film;

    void IFilmed.OnChanged()
    {
        InvalidatePlace();
        Touch();
    }

    internal bool IsWithin(SceneObject other) => this == other || Parent is { } parent && parent.IsWithin(other);

    private bool BelongsToBoard(SceneObject? parent) =>
        !IsFree && !IsCanvas && parent is not null && (parent.IsOnBoard || parent == parent.Scene);

    private void NoteMove(SceneObject parent)
    {
        if (Parent is not { } before)
        {
            if (BelongsToBoard(parent))
                parent.world?.Film?.Note(Leave);
            return;
        }
        var place = before.children.IndexOf(this);
        Film?.Note(() => MoveInto(before, place));
    }
}
