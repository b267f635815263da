using System.Numerics;
using Engine;
using vettle;

/// <summary>What a projectile draws behind it. All of a battle share it, since one flies at a time.</summary>
public sealed class ArrowEffectManager
{
    const string Path = "Prefabs/Effect/Arrow_Effect_Trail";

    Node? trail;

    /// <summary>Makes it before it is needed.</summary>
    public void preLoadWhenArrowOK()
    {
        if (trail.Exists() || Resources.Load<Node>(Path) is not { } template) return;
        trail = template.Instantiate();
        trail.Shown = false;
    }

    /// <summary>Lets it follow the head of a projectile, with a stripe for each step of its weapon.</summary>
    public void playArrowFx(Node? parent, int steps)
    {
        if (!trail.Exists() || !parent.Exists()) return;
        var stripes = trail.Children;
        int count = Math.Min(steps, stripes.Count);
        trail.Get<Trail>()!.On = count == 0;
        for (int i = 0; i < stripes.Count; i++)
        {
            stripes[i].Shown = i < count;
            stripes[i].Get<Trail>()!.Beside = (i - (count - 1) / 2f) / 2;       // each fades towards its edges, and lies half over the next one
        }
        trail.SetParent(parent, keepWorld: false);
        trail.LocalPosition = Vector3.Zero;
        trail.Jump();
        trail.Shown = true;
    }

    public void stopArrowFx()
    {
        if (!trail.Exists()) return;
        trail.Shown = false;
        trail.SetParent(null);              // projectiles come and go
    }
}

/// <summary>An effect that plays for some seconds wherever it is wanted.</summary>
public sealed class DelayDisable : Component
{
    public float delay = 1;

    Delay? end;

    public void PlayEff(Vector3 pos)
    {
        Node.Position = pos;
        Node.Jump();
        Node.Shown = true;
        Node.PlayEffects();
        end?.Cancel();
        end = Later(delay, StopEff);
    }

    public void StopEff() => Node.StopEffects();
}

/// <summary>The mark that a projectile leaves: a hole, or a notch where it was an arrow.</summary>
public sealed class ArrowScar : Component
{
    public Node? arrowScar, bulletDecal;

    public void showScar(Vector3 pos, Vector3 Normal, int weaponId)
    {
        if (arrowScar != null) arrowScar.Shown = Arsenal.IsBow(weaponId);
        if (bulletDecal != null) bulletDecal.Shown = !Arsenal.IsBow(weaponId);
        Node.Shown = true;
        (Node.Position, Node.Rotation) = (pos, Angles.Look(Normal) * Angles.Turn(0, 0, Chance.Below(180)));
    }

    /// <summary>Lets all cameras see it.</summary>
    public void ChangeChildLayer() => Node.SetLayer(0);
}
