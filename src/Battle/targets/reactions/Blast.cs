using Engine;

/// <summary>What a bomb takes along when it is shot, and pays for: whatever no shield covers, or what stands between some corners.</summary>
public sealed class Blast : Component
{
    const int Damage = 1;

    public float Reach;                 // only what is nearer; 0: all of its round
    public Node[] Corners = [];         // all between these, seen from above, and nothing else

    public void Spread(TargetObject bomb)
    {
        int round = bomb.mShootRound;
        var hits = Corners.Length > 0 ? bomb.KilledWithRectangle(round, Damage, [.. Corners.Select(static corner => corner.Position)])
            : bomb.CheckSpreadTarget(bomb.ID, round, Reach);
        foreach (var hit in hits) if (hit.hitScore > 0) bomb.Pay(hit.hitScore, hit.hitRealPos);
    }
}
