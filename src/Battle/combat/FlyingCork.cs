using System.Numerics;
using Engine;

/// <summary>What the nutcracker has shot. It is seen all the way to the glass, and strikes there.</summary>
public sealed class FlyingCork : Component
{
    const float Flies = .7f, Rise = 2.5f;       // seconds, and units above the straight way
    const float Before = 7;                     // units before the player is the glass
    const float Spins = 560, Leans = 28;        // degrees a second, and aside

    Shooter at = null!;
    Vector3 start;
    float time;
    int damage;

    public void Fly(Vector3 muzzle, Shooter player, int strikes) => (Node.Position, start, at, damage) = (muzzle, muzzle, player, strikes);

    protected override void Update()
    {
        time += Time.Delta;
        float part = MathF.Min(time / Flies, 1);
        var way = at.GetPlayerTargetPos() - start;
        var glass = start + way * (1 - Before / MathF.Max(way.Length(), Before));
        Node.Position = Vector3.Lerp(start, glass, part) + new Vector3(0, Rise * 4 * part * (1 - part), 0);
        Node.LocalAngles = new(Spins * time, 0, Leans);
        if (part < 1) return;
        Messenger.Broadcast(MsgType.HIT_PLAYER, damage, false);
        Node.Destroy();
    }
}
