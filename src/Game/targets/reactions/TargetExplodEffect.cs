using Engine;

/// <summary>
/// Somebody who stands in the field and lives with the player: cheers the louder the better the shot, gasps at a miss, ducks when hit,
/// and falls. What she does is in the machine beside this component.
/// </summary>
public sealed class TargetExplodEffect : AnimationPlayer
{
    const float Ducks = 1.2f, Falls = 1.6f;

    public Node? HitEffect;                     // a template that flies off where she was hit
    public SoundSource? HappySound, HitSound;

    /// <summary>Where bees fly to.</summary>
    public Node Head => Node.FindDeep("head") ?? Node;

    /// <summary>Bees are after her, and nothing pleases her any more.</summary>
    public bool IsAttackedByBee { get; set; }

    /// <summary>She has fallen, and nothing pleases her any more.</summary>
    public bool IsDead { get; private set; }

    public override float idle()
    {
        if (IsDead) Get<Machine>()?.Trigger("Up");
        (IsDead, IsAttackedByBee) = (false, false);
        return 0;
    }

    /// <summary>They are there: she runs on the spot.</summary>
    public void BeeAction() => Get<Machine>()?.Trigger("Bee");

    public override float hit(ShootResult? sr, ShootData? data, int life) => Answer(sr, "Hit", Ducks);

    public override float death(ShootResult? sr, ShootData? data)
    {
        IsDead = true;
        return Answer(sr, "Fall", Falls);
    }

    float Answer(ShootResult? sr, string trigger, float seconds)
    {
        Get<Machine>()?.Trigger(trigger);
        HitSound?.Play();
        if (HitEffect == null || sr == null) return seconds;
        var effect = HitEffect.Instantiate();
        (effect.Position, effect.Rotation) = (sr.hitRealPos, Angles.Look(-sr.hitNormal));
        effect.Destroy(seconds);
        return seconds;
    }

    public override float MissAction() => Act("Miss", null);
    public override float CongratulateClapAction() => Act("Clap", HappySound);
    public override float CongratulateAction() => Act("Cheer", HappySound);
    public override float CongratulateHighAction() => Act("Leap", HappySound);

    float Act(string trigger, SoundSource? sound)
    {
        if (IsDead || IsAttackedByBee) return 0;
        Get<Machine>()?.Trigger(trigger);
        sound?.Play();
        return Ducks;
    }
}
