using System.Numerics;

namespace Merovane.Engine;

public sealed partial class SceneObject
{
    private Vector3 position;
    private Vector3 scale = Vector3.One;
    private float rotation;
    private Vector2 size;
    private Matrix3x2 matrix;
    private float depth;
    private bool isInterface;
    private bool isPlaced;

    /// <summary>The place in the parent. On a scene: the middle, in world units, y up. On a canvas: the upper left corner, in stage units, y down.</summary>
    public Vector3 Position
    {
        get => position;
        set => this.Change(static at => ref at.position, value);
    }

    public Vector3 Scale
    {
        get => scale;
        set => this.Change(static at => ref at.scale, value);
    }

    /// <summary>Degrees against the clock, about the middle.</summary>
    public float Rotation
    {
        get => rotation;
        set => this.Change(static at => ref at.rotation, value);
    }

    /// <summary>The object's box in stage units; its looks fill it and the pointer hits it.</summary>
    public Vector2 Size
    {
        get => size;
        set
        {
            if (!this.Change(static at => ref at.size, value))
                return;
            Arrange();
            Parent?.Arrange();
        }
    }

    /// <summary>The place on the whole scene or canvas, whatever the parents are.</summary>
    public Vector3 WorldPosition
    {
        get
        {
            var point = System.Numerics.Vector2.Transform(new(position.X, position.Y), Around);
            return new(point.X, point.Y, position.Z + (Parent?.depth ?? 0));
        }
        set
        {
            Matrix3x2.Invert(Around, out var inverse);
            var point = System.Numerics.Vector2.Transform(new(value.X, value.Y), inverse);
            Position = new(point.X, point.Y, value.Z - (Parent?.depth ?? 0));
        }
    }

    /// <summary>Below a canvas, where places are stage units from the upper left corner.</summary>
    public bool IsInterface
    {
        get
        {
            Update();
            return isInterface;
        }
    }

    /// <summary>How far behind the stage's front it stands, whatever the parents are.</summary>
    internal float Depth
    {
        get
        {
            Update();
            return depth;
        }
    }

    /// <summary>The box around the object's own origin, in stage units, y down.</summary>
    public Box LocalBox => IsInterface
        ? new(0, 0, size.X, size.Y)
        : new(-size.X / 2, -size.Y / 2, size.X, size.Y);

    /// <summary>The box of another object as this one sees it, in its own stage units.</summary>
    public Box BoxOf(SceneObject other)
    {
        Matrix3x2.Invert(StageMatrix, out var inverse);
        return other.LocalBox.Transformed(other.StageMatrix * inverse);
    }

    /// <summary>Leads from the object's own stage units (y down) to the stage.</summary>
    internal Matrix3x2 StageMatrix
    {
        get
        {
            Update();
            return isInterface ? matrix : Stage.FromWorld(matrix);
        }
    }

    /// <summary>A point of the stage as the object sees it, in its own stage units.</summary>
    internal Vector2 FromStage(Vector2 point)
    {
        Matrix3x2.Invert(StageMatrix, out var inverse);
        var own = System.Numerics.Vector2.Transform(new(point.X, point.Y), inverse);
        return (own.X, own.Y);
    }

    /// <summary>Leads from the parent's units to the scene or canvas, which a canvas itself starts anew.</summary>
    private Matrix3x2 Around
    {
        get
        {
            if (Parent is null || IsCanvas)
                return Matrix3x2.Identity;
            Parent.Update();
            return Parent.matrix;
        }
    }

    private void InvalidatePlace()
    {
        if (!isPlaced)
            return;
        isPlaced = false;
        foreach (var child in children)
            child.InvalidatePlace();
    }

    private void Update()
    {
        if (isPlaced)
            return;
        Parent?.Update();
        isInterface = IsCanvas || Parent is { isInterface: true };
        depth = position.Z + (Parent?.depth ?? 0);
        matrix = isInterface ? InterfaceMatrix() : WorldMatrix();
        matrix *= Around;
        isPlaced = true;
    }

    private Matrix3x2 WorldMatrix() =>
        Matrix3x2.CreateScale(scale.X, scale.Y)
        * Matrix3x2.CreateRotation(float.DegreesToRadians(rotation))
        * Matrix3x2.CreateTranslation(position.X, position.Y);

    private Matrix3x2 InterfaceMatrix()
    {
        var middle = new System.Numerics.Vector2(size.X / 2, size.Y / 2);
        return Matrix3x2.CreateScale(scale.X, scale.Y, middle)
            * Matrix3x2.CreateRotation(-float.DegreesToRadians(rotation), middle)
            * Matrix3x2.CreateTranslation(position.X, position.Y);
    }
}
