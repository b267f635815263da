using System.Numerics;
using Engine;
using vettle;

/// <summary>
/// The tin pig that carries a level's key. Whatever moves it, it looks where it goes, and its wheels turn as fast as that takes; when
/// it rests, it looks at the player. Its end is a burst of shells, coins and the key.
/// </summary>
public sealed class ExplodingKeyPig : ToyTarget
{
    const float TurnSpeed = 300;                // degrees a second
    const float Still = .2f;                    // units a second: slower is a rest

    const float Startled = .1f;

    public SoundSource? Squeal;
    public float Rolls = 2.75f;                 // units a second that its clip is made for; 0: it flies

    Vector3 last;
    float facing;

    protected override void Started() => last = Node.Position;

    protected override void Update()
    {
        if (Time.Delta == 0) return;
        var way = (Node.Position - last) / Time.Delta;
        last = Node.Position;
        float speed = new Vector2(way.X, way.Z).Length();
        if (Rolls > 0 && Get<ClipPlayer>()?["rolls"] is { } rolling) rolling.Speed = speed / Rolls;
        float ahead = speed < Still ? 0 : MathF.Atan2(-way.X, -way.Z) / Angles.Degree;         // models look along -Z
        float most = TurnSpeed * Time.Delta;
        facing += Math.Clamp(ahead - facing, -most, most);          // always past the player, never with its back to him
        Node.WorldAngles = new(0, facing, 0);
    }

    /// <summary>A shot is on its way, and who knows to whom.</summary>
    public override bool PauseAnimation()
    {
        if (targetObj is { IsDead: false } && Get<ClipPlayer>()?.Play("notices", Startled) is > 0 and float shows)
        {
            Squeal?.Play();
            Later(shows, GoOn);
        }
        return false;
    }

    /// <summary>Only its end gives the key away.</summary>
    public override float death(ShootResult? sr, ShootData? data)
    {
        float shows = base.death(sr, data);
        targetObj?.Battle.OnDropKey(targetObj.m_targetData.ID, Node.Position);
        return shows;
    }
}
