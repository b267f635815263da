using Engine;

/// <summary>A toy with an errand: as soon as it is there, it sets out for a place.</summary>
public sealed class TargetStateManager : ToyTarget
{
    public NavAgent navAgents = null!;
    public Node targetTrans = null!;

    protected override void Started() => UpdateTargets();

    public void UpdateTargets() => navAgents.destination = targetTrans.Position;

    public override float death(ShootResult? sr, ShootData? data)
    {
        navAgents.isStopped = true;
        return base.death(sr, data);
    }
}
