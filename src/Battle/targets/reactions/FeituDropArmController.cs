using System.Numerics;
using Engine;

/// <summary>A figure that loses what is shot off: hat, hands, arms. Each of them falls once, an arm with its hand.</summary>
public sealed class FeituDropArmController : ToyTarget
{
    const float Aside = 5, Up = 11, Along = 5;      // units a second, away from the figure and with the shot
    const float Spin = 7;
    const float displayTime = 2;

    public string[] Limbs = [];         // that come off, hands before their arms
    public bool Always;                 // a hit elsewhere takes the nearest of them

    public override float hit(ShootResult? sr, ShootData? data, int life)
    {
        float shows = base.hit(sr, data, life);
        Drop(sr);
        return MathF.Max(shows, displayTime);
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        Drop(sr);
        return base.death(sr, data);
    }

    void Drop(ShootResult? sr)
    {
        if (sr?.hitCollider is not { } collider || Get<LooseParts>() is not { } parts) return;
        Node? limb = null;
        foreach (string name in Limbs)
        {
            if (parts[name] is not { } part || parts.IsOff(part)) continue;
            if (collider.Node.IsBelow(part))
            {
                limb = part;
                break;
            }
            if (Always && (limb == null || Far(part) < Far(limb))) limb = part;
        }
        if (limb == null) return;
        var aside = limb.Position - (targetObj?.ModelCenter ?? Node).Position;
        aside = new(MathF.Sign(aside.X), 0, 0);
        parts.Drop(limb, aside * Aside + Vector3.UnitY * Up + sr.hitNormal * Along, new Vector3(1, .4f, -aside.X) * Spin);

        float Far(Node part) => Vector3.DistanceSquared(part.Position, sr.hitRealPos);
    }
}
