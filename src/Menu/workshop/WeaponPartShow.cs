using System.Numerics;
using Engine;
using vettle;

/// <summary>Shows on the model of a weapon what its steps have brought, and the next one as a hologram.</summary>
public sealed class WeaponPartShow : Component
{
    const int Most = 6;
    const float Snaps = .4f, Larger = 1.08f, Outline = .035f;

    static readonly Vector4 gold = new(1, .82f, .3f, 1);

    readonly Material?[] own = new Material?[Most];

    public Material hologramMat { get; set; } = null!;

    Node? PartOf(int step) => Node.FindDeep($"part{step}");

    /// <summary>The weapon as it was before any step.</summary>
    public void InitPart()
    {
        for (int step = 1; step <= Most; step++) if (PartOf(step) is { } part) part.Shown = false;
    }

    /// <summary>All steps that the player has paid, and the one that would come next.</summary>
    public void Show(int weaponID)
    {
        int sum = Player.instance.GetWeaponAttributeSumLevel(weaponID), next = sum + 1;
        bool hasNewScope = false;
        InitPart();
        foreach (var row in TableData.Now.WeaponPart)
        {
            if (row.weaponID != weaponID || row.equipLevel > sum && row.equipLevel != next) continue;
            if (PartOf(row.equipLevel) is not { } part)
            {
                Log.Once($"Weapon {weaponID} has no part for step {row.equipLevel}.");
                continue;
            }
            part.Shown = true;
            hasNewScope |= row.partType == (int)ArmController.WeaponPartType.Scope;
            if (part.Get<Mesh>() is not { } mesh || row.equipLevel > Most) continue;
            own[row.equipLevel - 1] ??= mesh.Material;
            mesh.Material = row.equipLevel == next ? hologramMat : own[row.equipLevel - 1]!;
        }
        if (Node.FindDeep("scope") is { } oldScope) oldScope.Shown = !hasNewScope;
    }

    /// <summary>What was a promise until now sits where it belongs.</summary>
    public void Snap(int step)
    {
        if (PartOf(step) is not { } part) return;
        part.LocalScale = new(Larger);
        part.ScaleTo(1, Snaps).With(Easing.OutBack);
        if (part.Get<Mesh>() is not { } mesh) return;
        var shine = new Material { Shader = "Outline", Values = { ["_Color"] = gold } };
        mesh.Over.Add(shine);
        Tween.Number(Outline, 0, Snaps, width => shine.Values["_Amount"] = new(width), part).Then(() => mesh.Over.Remove(shine));
    }
}
