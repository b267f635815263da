using System.Numerics;
using Engine;
using QVCore;

/// <summary>Stands beside the machine of a target that has one of its own, and takes back what it was told to do once.</summary>
public sealed class TargetBaseAnimatorManager : Component
{
    protected override void Created()
    {
        if (Get<Machine>() is not { } machine) return;
        machine.Began += () =>
        {
            machine.Set("HitCount", 0);
            machine.Set("PlayAdmission", false);
            machine.Set("PlayHitBack", false);
        };
        machine.Entered += state =>
        {
            if (state is "Admission" or "HitBack") machine.Set("Play" + state, false);
        };
    }
}

/// <summary>Lets clips play sounds: "call .4 AnimSoundEvt fall".</summary>
public sealed class AnimatSoundEvent : Component
{
    public SoundClip?[] soundClips = [];
    public SoundSource? source;         // from where they are heard; without one they take one of the few channels

    public void AnimSoundEvt(string soundName)
    {
        foreach (var clip in soundClips)
        {
            if (clip?.Name != soundName) continue;
            if (source == null) Core.Sound.Play(soundName);
            else
            {
                source.Clip = clip;
                source.Play();
            }
        }
    }
}

/// <summary>Lays the node on which flying coins bounce onto the ground below.</summary>
public sealed class GoldExplodController : Component
{
    const float Above = 5, Deepest = 100;

    public Node goldCollison = null!;

    protected override void Enabled()
    {
        var at = goldCollison.Position;
        bool isGround = Physics.Ray(at with { Y = at.Y + Above }, -Vector3.UnitY, Deepest, out var ground, Layers.Mask("Ground"));
        goldCollison.Position = at with { Y = isGround ? ground.Point.Y : 0 };
    }
}
