using System.Numerics;
using Engine;

/// <summary>What the nutcracker has shot. It is seen all the way to the glass, and strikes there; if he falls meanwhile, it drops.</summary>
public sealed class FlyingCork : Component
{
    const float Flies = .7f, Rise = 2.5f;       // seconds, and units above the straight way
    const float Before = 7;                     // units before the player is the glass
    const float Spins = 560, Leans = 28, Drops = 26;        // degrees a second, and aside; units a second, the faster the longer

    EnemyCtrl from = null!;
    Vector3 start;
    float time, fall;

    public void Fly(Vector3 muzzle, EnemyCtrl who) => (Node.Position, start, from) = (muzzle, muzzle, who);

    protected override void Update()
    {
        time += Time.Delta;
        if (fall > 0 || from is not { isDie: false })
        {
            fall += Time.Delta;
            Node.Position -= new Vector3(0, Drops * fall * Time.Delta * 2, 0);
            if (fall > Flies) Node.Destroy();
            return;
        }
        float part = MathF.Min(time / Flies, 1);
        var way = from.playerPos - start;
        var glass = start + way * (1 - Before / MathF.Max(way.Length(), Before));
        Node.Position = Vector3.Lerp(start, glass, part) + new Vector3(0, Rise * 4 * part * (1 - part), 0);
        Node.LocalAngles = new(Spins * time, 0, Leans);
        if (part < 1) return;
        Messenger.Broadcast(MsgType.HIT_PLAYER, from.Damage, false);
        Node.Destroy();
    }
}
