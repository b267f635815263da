using Engine;

/// <summary>A way to walk, and the speed at which the feet stand firm.</summary>
[Entry]
public sealed class Gait
{
    public string clip = "";
    public float speed = 1;                     // units a second
}

/// <summary>Moves somebody of the night shift by clips called "Idle", "Death", and whatever his gaits and blows are called.</summary>
public sealed class MonsterAnimController : Component
{
    public enum MonsterAnimType { Idle, Move, Attack, Death }

    const float Fade = .2f, Shock = .06f, Halts = .45f;
    const float Shaken = 2.2f;                  // times as quick as a hit is felt elsewhere

    public ClipPlayer mAnimator = null!;
    public List<Gait> gaits = [];               // one of them is his
    public float Hurry = 1;                     // so much quicker than he was made to walk
    public float Falls;                         // seconds in which he lies; 0: as it was made

    Gait? gait;

    public MonsterAnimType mCurType { get; private set; }

    /// <summary>Units that he walks a second.</summary>
    public float Pace => (gait ??= gaits.Count > 0 ? gaits[Chance.Below(gaits.Count)] : new()).speed * Hurry;

    /// <summary>Whoever walked stops in the middle of a step, and puts his feet together.</summary>
    public void PlayIdle()
    {
        bool isWalking = mCurType == MonsterAnimType.Move;
        if (isWalking && gait != null && mAnimator[gait.clip] is { } walk) walk.Speed = 0;
        Play(MonsterAnimType.Idle, "Idle", isWalking ? Halts : Fade);
    }

    public void PlayMove()
    {
        if (Pace > 0 && mAnimator[gait!.clip] is { } walk) walk.Speed = Hurry;
        Play(MonsterAnimType.Move, gait!.clip, Fade);
    }

    public float PlayAttack(string animName) => Play(MonsterAnimType.Attack, animName, Fade);

    /// <summary>A hit shakes him. Tells for how long; 0 for who feels none.</summary>
    public float PlayHit(string clip)
    {
        if (mAnimator[clip] is not { } hit) return 0;
        hit.Speed = Shaken;
        return Play(MonsterAnimType.Attack, clip, Shock) / Shaken;
    }

    /// <summary>He falls, in one way or another.</summary>
    public float PlayDeath()
    {
        string way = mAnimator["Death_2"] != null && Chance.Below(2) == 0 ? "Death_2" : "Death";
        if (Falls > 0 && mAnimator[way] is { } fall) fall.Speed = fall.Length / Falls;
        return Play(MonsterAnimType.Death, way, Shock);
    }

    float Play(MonsterAnimType type, string clip, float fade)
    {
        bool isNew = mCurType != type || type == MonsterAnimType.Attack;
        mCurType = type;
        if (!isNew && mAnimator[clip] is { IsPlaying: true } same) return same.Length;
        mAnimator.Stop(clip);
        Get<Footing>()?.Unbend();
        return mAnimator.Play(clip, fade);
    }

    /// <summary>After a blow he stands.</summary>
    protected override void Update()
    {
        if (mCurType == MonsterAnimType.Attack && !mAnimator.IsPlaying) PlayIdle();
    }
}
