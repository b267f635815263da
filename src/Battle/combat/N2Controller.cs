using System.Numerics;
using Engine;

/// <summary>The cloud of a siphon in the night shift: whoever is in it stops and coughs, for as long as it hangs there.</summary>
public sealed class N2Controller : Component
{
    const int Hangs = 3;                        // seconds
    const float mAttackRadius = 10;

    public void InitData() => AddBuff(Hangs);

    void AddBuff(int left)
    {
        if (left == 0) return;
        foreach (var target in TargetManager.Instance(null)!.targets)
            if (Vector3.Distance(target.getWorldPos(), Node.Position) < mAttackRadius && target.m_objShape.IsShown) target.EnemyCtrl?.Stagger("Hit_1");
        Later(1, () => AddBuff(left - 1));
    }
}
