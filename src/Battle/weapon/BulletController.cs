using System.Numerics;
using Engine;

namespace vettle;

/// <summary>The bullet that is seen on a projectile, with the trail and the blow of its weapon.</summary>
public sealed class BulletController : Component
{
    public Node? commonFlyingEffect;                        // of rifles
    public List<Node> specTailingEffects = [], specHitEffects = [];     // each has the number of its weapon as its name

    ShootData? currShootData;

    static Node? Of(List<Node> all, int weaponId)
    {
        foreach (var effect in all) if (int.TryParse(effect.Name, out int id) && id == weaponId) return effect;
        return null;
    }

    static void Show(Node? node, bool shown)
    {
        if (node.Exists()) node.Shown = shown;
    }

    /// <summary>It sets out.</summary>
    public void OnFire(ShootData data, bool isSeenAside)
    {
        currShootData = data;
        Node.Shown = data.Kind.IsWatched;
        ShowWake(isSeenAside);
    }

    /// <summary>Who looks after it through a scope would see nothing but the light behind it.</summary>
    public void ShowWake(bool isSeenAside)
    {
        var trail = currShootData == null ? null : Of(specTailingEffects, currShootData.weaponId);
        Show(commonFlyingEffect, isSeenAside && trail == null);
        Show(trail, isSeenAside);
    }

    public void OnMiss()
    {
        Node.Shown = false;
        ShowSpecHitEffect();
    }

    public void OnDone()
    {
        Show(commonFlyingEffect, false);
        if (currShootData == null) return;
        Show(Of(specTailingEffects, currShootData.weaponId), false);
        ShowSpecHitEffect();
    }

    /// <summary>The same projectile serves the next shot.</summary>
    public void OnReuse()
    {
        currShootData = null;
        Node.Shown = false;
        HideSpecEffects();
    }

    /// <summary>Those of all weapons.</summary>
    public void HideSpecEffects()
    {
        foreach (var effect in specTailingEffects) Show(effect, false);
        foreach (var effect in specHitEffects) Show(effect, false);
    }

    void ShowSpecHitEffect()
    {
        if (currShootData == null || Of(specHitEffects, currShootData.weaponId) is not { } blow || !blow.Exists()) return;
        blow.SetParent(null, keepWorld: false);
        (blow.Position, blow.LocalScale) = (currShootData.fireDestPos, Vector3.One);
        blow.Shown = true;
    }
}
