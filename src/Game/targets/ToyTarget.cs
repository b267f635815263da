using Engine;

/// <summary>
/// How an ordinary toy takes a hit: it sounds, something flies off, and it breaks into pieces, falls over, or is simply gone.
/// </summary>
public sealed class ToyTarget : AnimationPlayer
{
    const float Push = 8;               // what pieces take over of a shot's way, a second
    const float Gone = 2;               // seconds until nothing of it is heard or seen

    public Node? Effect;                // a template that flies off where it was hit, towards the player
    public bool IsFruit;                // deserves a close look

    Node? flying;

    protected override void Created()
    {
        flying = Effect?.Instantiate();
        if (flying != null) flying.Shown = false;
    }

    protected override void Destroyed() => flying?.Destroy();

    /// <summary>Whole again.</summary>
    public override float idle()
    {
        Get<Breakable>()?.Mend();
        if (Get<Mesh>() is { } mesh) mesh.On = true;
        if (Get<ClipPlayer>() is { } player) player.Stop();
        return 0;
    }

    public override float hit(ShootResult? sr, ShootData? data, int life)
    {
        Answer(sr);
        return Get<ClipPlayer>()?.Play("hit") ?? 0;
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        Answer(sr);
        if (Get<Breakable>() is { } whole) whole.Break(sr?.hitRealPos ?? Node.Position, (sr?.hitNormal ?? default) * Push);
        else if (Get<ClipPlayer>() is { } player && player.Play("death") is > 0 and float falls) return falls;
        else if (Get<Mesh>() is { } mesh) mesh.On = false;
        return Gone;
    }

    void Answer(ShootResult? sr)
    {
        Get<SoundSource>()?.Play();
        if (!flying.Exists() || sr == null) return;
        (flying.Position, flying.Rotation) = (sr.hitRealPos, Angles.Look(-sr.hitNormal));
        if (flying.Shown) flying.PlayEffects();
        else flying.Shown = true;
    }
}
