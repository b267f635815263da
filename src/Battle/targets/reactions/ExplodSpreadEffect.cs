using Engine;

/// <summary>Scenery that stands still until something explodes in its round. Then all bodies in it come down.</summary>
public sealed class ExplodSpreadEffect : AnimationPlayer
{
    const float Shows = 10;

    public override float hit(ShootResult? sr, ShootData? data, int life) => Collapse();
    public override float death(ShootResult? sr, ShootData? data) => Collapse();

    float Collapse()
    {
        foreach (var player in Node.GetAll<ClipPlayer>()) player.Stop();
        foreach (var body in Node.GetAll<Body>()) body.Kinematic = false;
        return Shows;
    }
}
