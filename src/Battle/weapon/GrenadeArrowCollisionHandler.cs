/*
 * Broadcasts the colliders near its node at each update; GrenadeArrowCtrl puts it on a thrown
 * grenade and decides which of them matter.
 */
using Engine;

/// <summary>Tells what a grenade touches on its way.</summary>
public sealed class GrenadeArrowCollisionHandler : Component
{
    const float Near = 1;

    static readonly Collider[] around = new Collider[16];

    protected override void Update()
    {
        int count = Physics.Overlap(Node.Position, Node.Position, Near, around);
        for (int i = 0; i < count; i++) Messenger.Broadcast(MsgType.GRENADE_MOVE_COLLISION, around[i]);
    }
}
