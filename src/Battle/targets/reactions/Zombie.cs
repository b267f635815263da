using System.Numerics;
using Engine;
using QVCore;

/// <summary>
/// A wooden walker. He comes up one of the ways of his field in a gait of his own, and at its end he threatens the player without end.
/// A hit makes him stop and stagger, a hard one takes his hat, and then he walks on.
/// </summary>
public sealed class Zombie : AnimationPlayer
{
    const float Speed = 2;                      // units a second
    const float TurnsIn = .2f, Near = .05f;
    const float Fade = .2f, Shock = .06f;       // seconds of a cross-fade
    const string IdleAniName = "idle_1";

    /// <summary>The gaits, and the speed at which the feet of each stand firm.</summary>
    static readonly (string Name, float Speed)[] walks =
        [("Walk_1", 1.74f), ("Walk_2", 3.99f), ("Walk_3", 2.69f), ("Walk_4", 2.64f), ("Walk_5", 2.22f)];

    static readonly string[]
        HitAniNames = ["Getting_shot_1", "Getting_shot_2"],                     // at the body, at the head
        DeathAniNames = ["Dead_1_Falling_front", "Dead_2_Falling_Back"],
        AttackAniNames = ["Attack_1", "Attack_2", "Attack_3"],
        WalkSounds = ["SE_ZOMBIE_WALK1", "SE_ZOMBIE_WALK2", "SE_ZOMBIE_WALK3"],
        AttackSounds = ["SE_ZOMBIE_ATTACK02", "SE_ZOMBIE_ATTACK03", "SE_ZOMBIE_ATTACK04", "SE_ZOMBIE_ATTACK05", "SE_ZOMBIE_ATTACK06"],
        HitSounds = ["SE_ZOMBIE_HIT01", "SE_ZOMBIE_HIT02", "SE_ZOMBIE_HIT03", "SE_ZOMBIE_HIT04", "SE_ZOMBIE_HIT05"],
        DeathSounds = ["SE_ZOMBIE_DEATH01", "SE_ZOMBIE_DEATH02", "SE_ZOMBIE_DEATH03"];

    enum Doing { Nothing, Waiting, Walking, Attacking, Staggering, Lying }

    public ClipPlayer ctrlAni = null!;
    public Node? Hat;                           // flies off when he is hit at the head

    List<Node> route = [];
    int routeNodeIdx;                           // the point that he walks to
    (string Name, float Speed) gait;
    Doing doing;
    float left;                                 // seconds until he does something else
    float groans;                               // seconds until he is heard again
    float pace = 1;                             // 0 while a shot holds him

    /// <summary>The whole target walks.</summary>
    Node Place => targetObj?.m_objShape ?? Node;

    protected override void Created()
    {
        gait = walks[Chance.Below(walks.Length)];
        foreach (string[] sounds in (string[][])[WalkSounds, AttackSounds, HitSounds, DeathSounds])     // nobody waits for them later
            foreach (string sound in sounds) Resources.Load<SoundClip>(SoundClip.Folder + sound);
    }

    // ---------------------------------------------------------------- on his way

    /// <summary>His round begins, and so does his way.</summary>
    public override float idle()
    {
        Get<LooseParts>()?.Mend();
        TakeRoute();
        (pace, groans) = (1, Chance.Between(0, 5));
        Do(Doing.Waiting, IdleAniName, 0);
        left = targetObj?.m_targetData.CtrlAniStartDelay ?? 0;
        return ctrlAni[gait.Name]?.Length ?? 0;
    }

    /// <summary>The way that his level has chosen; else neighbours take different ones.</summary>
    void TakeRoute()
    {
        (route, routeNodeIdx) = ([], 1);
        if (StaticObjectManager.goField?.Get<FactoryPlugin>() is not { EnemyRoutes: { Length: > 0 } ways }) return;
        route = ways[(targetObj?.m_targetData switch { null => 0, { monsterPathType: > 0 and var chosen } => chosen - 1, var row => row.ID }) % ways.Length];
        if (route.Count > 0) Place.Position = route[0].Position;
        if (route.Count > 1) Place.Rotation = Towards(route[1].Position);
        Place.Jump();
    }

    protected override void Update()
    {
        if (doing is Doing.Nothing or Doing.Lying) return;
        float time = Time.Delta * (doing == Doing.Staggering ? 1 : pace);       // a hit is felt while the shot still holds the rest
        left -= time;
        if (doing == Doing.Walking) Walk(time);
        else if (left <= 0) GoOn();
    }

    void Walk(float time)
    {
        if ((groans -= time) <= 0)
        {
            Say(WalkSounds, .7f);
            groans = Chance.Between(3, 7);
        }
        var way = route[routeNodeIdx].Position - Place.Position;
        float far = way.Length(), step = Speed * time;
        Place.Position += far > step ? way / far * step : way;
        if (far > Near) Place.Rotation = Quaternion.Slerp(Place.Rotation, Towards(route[routeNodeIdx].Position), MathF.Min(1, time / TurnsIn));
        if (far > step) return;
        routeNodeIdx++;
        GoOn();
    }

    /// <summary>Walks to the next point, or threatens when there is none.</summary>
    void GoOn()
    {
        if (routeNodeIdx < route.Count) Do(Doing.Walking, gait.Name, Fade);
        else
        {
            Do(Doing.Attacking, AttackAniNames[Chance.Below(AttackAniNames.Length)], Fade);
            Say(AttackSounds, 1);
        }
    }

    /// <summary>Models look along -Z.</summary>
    Quaternion Towards(Vector3 point) => Angles.Look((Place.Position - point) with { Y = 0 });

    void Do(Doing what, string clip, float fade)
    {
        (doing, left) = (what, ctrlAni[clip]?.Length ?? 0);
        if (what != Doing.Walking) ctrlAni.Stop(clip);                          // the same one again begins anew
        ctrlAni.Play(clip, fade);
        SetPace();
    }

    void SetPace()
    {
        foreach (var state in ctrlAni.States) state.Speed = doing is Doing.Staggering or Doing.Lying ? 1 : pace;
        if (ctrlAni[gait.Name] is { } walk) walk.Speed = pace * Speed / (gait.Speed * Place.LocalScale.X);
    }

    static void Say(string[] sounds, float volume) => Core.Sound.Play(sounds[Chance.Below(sounds.Length)], volume: volume);

    // ---------------------------------------------------------------- hits

    public override float hit(ShootResult? sr, ShootData? data, int life)
    {
        Say(HitSounds, 1);
        bool isHead = sr?.hitCollider is { } part && part.Node.IsBelow(Node.FindDeep("head")!);
        if (isHead) LoseHat(sr!.hitNormal);
        Do(Doing.Staggering, HitAniNames[isHead ? 1 : 0], Shock);
        return left;
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        Say(DeathSounds, 1);
        Do(Doing.Lying, DeathAniNames[Chance.Below(DeathAniNames.Length)], Shock);
        return left;
    }

    void LoseHat(Vector3 way)
    {
        if (Hat != null) Get<LooseParts>()?.Drop(Hat, way * 6 + Vector3.UnitY * 12, new(5, 2, 3));
    }

    // ---------------------------------------------------------------- a shot holds him

    public override bool StopAnimation() => PauseAnimation(0);
    public override bool PauseAnimation() => PauseAnimation(0);

    public override bool PauseAnimation(float factor)
    {
        pace = factor;
        SetPace();
        return false;
    }

    public override bool IsAnimPause() => pace == 0;
}
