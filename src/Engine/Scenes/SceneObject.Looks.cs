using System.Runtime.InteropServices;

namespace Merovane.Engine;

// What a picture asks every object for, at hand without a search.
public sealed partial class SceneObject
{
    private List<Renderer>? looks;

    /// <summary>In the order in which they are drawn.</summary>
    internal ReadOnlySpan<Renderer> Looks => CollectionsMarshal.AsSpan(looks);

    /// <summary>On a scene the deepest is drawn first.</summary>
    internal float DrawnDepth
    {
        get
        {
            var drawn = Depth;
            foreach (var look in Looks)
                drawn -= look.Forward;
            return drawn;
        }
    }

    internal ReadOnlySpan<SceneObject> Below => CollectionsMarshal.AsSpan(children);

    /// <summary>Fades the object with all below it.</summary>
    internal CanvasGroup? Group { get; private set; }

    internal Mask? Mask { get; private set; }

    /// <summary>A canvas lies where its own order says, also below another one.</summary>
    internal bool IsCanvas { get; private set; }

    private void Keep(Component component)
    {
        if (component is Renderer look)
            (looks ??= []).Add(look);
        Group ??= component as CanvasGroup;
        Mask ??= component as Mask;
        IsCanvas |= component is Canvas;
    }
}
