using System.Numerics;

namespace Engine;

/// <summary>
/// Lets moving parts of the model beside it come off, each with all that hangs on it. They fly, fall, and vanish after a while;
/// queries pass them. Colliders of a part sit on nodes of their own below it.
/// </summary>
public sealed class LooseParts : Component
{
    const float Shrink = .35f;          // seconds at the end in which they get smaller
    const float Spread = .8f;           // away from the middle, for each unit of distance
    const float Lift = 1.1f;
    const float Golden = 2.4f;          // radians from one part to the next

    public string[] All = [];           // which come off when everything does, in that order
    public float Speed = 9;             // with which they leave each other
    public float Seconds = 4;

    /// <summary>A part that is off.</summary>
    sealed class Piece(Node part, Node home)
    {
        public readonly Node Node = part, Home = home;
        public readonly (Vector3 At, Quaternion Turn, Vector3 Size) Place = (part.LocalPosition, part.LocalRotation, part.LocalScale);
        public readonly List<Component> Physics = [];       // what lets it fall
        public readonly List<Node> Zones = [];              // what could be hit of it
    }

    Mesh? Model => field ??= Get<Mesh>();           // it is asked in each step

    readonly List<Piece> off = [];
    readonly List<Collider> silent = [];            // that it has switched off

    /// <summary>The part of a name, on or off; none when the model has no such.</summary>
    public Node? this[string name]
    {
        get
        {
            foreach (var part in Model?.Parts ?? []) if (part.Name == name) return part;
            return null;
        }
    }

    public bool IsOff(Node part)
    {
        foreach (var piece in off) if (piece.Node == part) return true;
        return false;
    }

    /// <summary>Even the part is off that carries all others: nothing stands there any more.</summary>
    public bool IsApart => Model is { Parts: [var body, ..] } && IsOff(body);

    /// <summary>Lets go of a part, once.</summary>
    /// <param name="velocity">Units a second.</param>
    /// <param name="spin">Turning speed about the world's axes.</param>
    public void Drop(Node part, Vector3 velocity, Vector3 spin)
    {
        if (part.Parent is not { } home || Model is not { Data: { } data } mesh || IsOff(part)) return;
        var piece = new Piece(part, home);
        off.Add(piece);
        foreach (var collider in part.GetAll<Collider>())
        {
            piece.Zones.Add(collider.Node);
            collider.Node.Shown = false;
        }
        part.SetParent(null);
        for (int i = 0; i < mesh.Parts.Length; i++)
        {
            var (low, high) = (data.Parts[i].Low, data.Parts[i].High);
            if (high == low || !mesh.Parts[i].IsBelow(part)) continue;
            piece.Physics.Add(mesh.Parts[i].Add(new BoxCollider { Centre = (low + high) / 2, Size = high - low, IsScrap = true }));
        }
        var body = new Body { Group = typeof(Debris), Velocity = velocity, Spin = spin };
        piece.Physics.Add(part.Add(body));
        Tween.After(MathF.Max(Seconds - Shrink, 0), () =>
        {
            body.Kinematic = true;
            part.ScaleTo(0, Shrink).Then(() => part.Shown = false);
        }, part);                                           // whatever becomes of the rest
    }

    /// <summary>Lets go of everything that can come off, and switches off the colliders here and below.</summary>
    /// <param name="push">Velocity that all parts share, say of what hit them.</param>
    public void DropAll(Vector3 push)
    {
        foreach (var collider in Node.GetAll<Collider>())
        {
            if (!collider.On) continue;
            collider.On = false;
            silent.Add(collider);
        }
        var middle = Vector3.Zero;
        foreach (string name in All) middle += MiddleOf(this[name] ?? Node) / All.Length;
        for (int i = 0; i < All.Length; i++)
        {
            if (this[All[i]] is not { } part) continue;
            var (sin, cos) = MathF.SinCos(i * Golden);          // parts that lie on each other go different ways, too
            var way = (MiddleOf(part) - middle) * Spread + new Vector3(sin, Lift, cos);
            Drop(part, push + Vector3.Normalize(way) * Speed, new Vector3(cos, sin, -sin) * Speed);
        }
    }

    Vector3 MiddleOf(Node part)
    {
        if (Model is not { Data: { } data } mesh || Array.IndexOf(mesh.Parts, part) is not (>= 0 and var number)) return part.Position;
        return part.ToWorldPoint((data.Parts[number].Low + data.Parts[number].High) / 2);
    }

    /// <summary>Puts all parts back where they belong.</summary>
    public void Mend()
    {
        foreach (var piece in off)
        {
            foreach (var component in piece.Physics) component.DestroyNow();
            foreach (var zone in piece.Zones) zone.Shown = true;
            var part = piece.Node;
            Tween.CancelAll(part);
            part.SetParent(piece.Home, keepWorld: false);
            (part.LocalPosition, part.LocalRotation, part.LocalScale) = piece.Place;
            part.Shown = true;
            part.Jump();
        }
        foreach (var collider in silent) collider.On = true;
        off.Clear();
        silent.Clear();
    }

    protected internal override void Destroyed()
    {
        foreach (var piece in off) piece.Node.Destroy();
    }
}
