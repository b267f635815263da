using System.Numerics;

namespace Engine;

public sealed partial class Node
{
    Vector3 position, scale = Vector3.One, angles;
    Quaternion rotation = Quaternion.Identity;
    bool anglesGiven = true;                // a written pair of angles reads back as it was written

    bool stale = true;                      // the world's values below are to be made anew
    Matrix4x4 toWorld;
    Quaternion worldRotation;
    Vector3 worldSigns;                     // -1 on the axes that mirrored parents have flipped

    /// <summary>Counts up whenever the node has moved in the world and somebody had read its old place.</summary>
    internal int Moves;

    /// <summary>The same, counted over all living nodes: unchanged means that nothing at all has moved.</summary>
    internal static int AllMoves;

    /// <summary>The step in which the node was told to jump: no picture glides from its old place.</summary>
    public int JumpedAt { get; private set; } = -1;

    // ---------------------------------------------------------------- in the parent

    public Vector3 LocalPosition
    {
        get => position;
        set
        {
            position = value;
            Moved();
        }
    }

    public Quaternion LocalRotation
    {
        get => rotation;
        set
        {
            rotation = Quaternion.Normalize(value);
            anglesGiven = false;
            Moved();
        }
    }

    /// <summary>Pitch, yaw, roll in degrees, from 0 up to 360.</summary>
    public Vector3 LocalAngles
    {
        get
        {
            if (!anglesGiven) (angles, anglesGiven) = (Angles.Of(rotation), true);
            return angles;
        }
        set
        {
            angles = Angles.Wrap(value);
            rotation = Angles.Turn(value);
            anglesGiven = true;
            Moved();
        }
    }

    public Vector3 LocalScale
    {
        get => scale;
        set
        {
            scale = value;
            Moved();
        }
    }

    // ---------------------------------------------------------------- in the world

    /// <summary>From the node's own space to the world (row vectors).</summary>
    public ref readonly Matrix4x4 ToWorld
    {
        get
        {
            Refresh();
            return ref toWorld;
        }
    }

    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get
        {
            Refresh();
            return worldRotation;
        }
        set
        {
            if (Parent == null) LocalRotation = value;
            else
            {
                Parent.Refresh();
                LocalRotation = Angles.Mirror(Quaternion.Conjugate(Parent.worldRotation) * value, Parent.worldSigns);
            }
        }
    }

    /// <summary>Pitch, yaw, roll in the world, in degrees from 0 up to 360.</summary>
    public Vector3 WorldAngles
    {
        get => Angles.Of(Rotation);
        set => Rotation = Angles.Turn(value);
    }

    /// <summary>All scales from the top down; exact as long as turned parents are scaled evenly.</summary>
    public Vector3 WorldScale => Parent == null ? scale : Parent.WorldScale * scale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 ToWorldPoint(Vector3 local) => Vector3.Transform(local, ToWorld);

    public Vector3 ToLocal(Vector3 world) =>
        Matrix4x4.Invert(ToWorld, out var back) ? Vector3.Transform(world, back) : Vector3.Zero;

    /// <summary>Turns the node so that it looks at a point, the world's up above it.</summary>
    public void LookAt(Vector3 point) => Rotation = Angles.Look(point - Position);

    /// <summary>The next picture shows the node where it stands, without gliding there from its last place.</summary>
    public void Jump()
    {
        JumpedAt = Time.Frame;
        foreach (var child in children) child.Jump();
    }

    internal void CopyTurn(Node from) => (rotation, angles, anglesGiven) = (from.rotation, from.angles, from.anglesGiven);

    void Moved()
    {
        if (stale) return;      // then all below is stale as well
        stale = true;
        Moves++;
        if (!IsPrototype) AllMoves++;       // templates are read beside the main thread
        foreach (var child in children) child.Moved();
    }

    void Refresh()
    {
        if (!stale) return;
        var m = Matrix4x4.CreateFromQuaternion(rotation);
        (m.M11, m.M12, m.M13) = (m.M11 * scale.X, m.M12 * scale.X, m.M13 * scale.X);
        (m.M21, m.M22, m.M23) = (m.M21 * scale.Y, m.M22 * scale.Y, m.M23 * scale.Y);
        (m.M31, m.M32, m.M33) = (m.M31 * scale.Z, m.M32 * scale.Z, m.M33 * scale.Z);
        m.Translation = position;
        if (Parent == null) (toWorld, worldRotation, worldSigns) = (m, rotation, Angles.Signs(scale));
        else
        {
            Parent.Refresh();
            toWorld = m * Parent.toWorld;
            worldRotation = Quaternion.Normalize(Parent.worldRotation * Angles.Mirror(rotation, Parent.worldSigns));
            worldSigns = Parent.worldSigns * Angles.Signs(scale);
        }
        stale = false;
    }

    (Vector3 At, Quaternion Turn, Vector3 Scale) WorldPlace() => (Position, Rotation, WorldScale);

    void SetWorldPlace((Vector3 At, Quaternion Turn, Vector3 Scale) place)
    {
        var above = Parent?.WorldScale ?? Vector3.One;
        float Part(float whole, float part) => part == 0 ? 0 : whole / part;
        LocalScale = new(Part(place.Scale.X, above.X), Part(place.Scale.Y, above.Y), Part(place.Scale.Z, above.Z));
        Rotation = place.Turn;
        Position = place.At;
    }
}
