using System.Numerics;
using Engine;

/// <summary>
/// Somebody who stands in the field and lives with the player: cheers the louder the better the shot, gasps at a miss, ducks when hit,
/// runs from bees, and falls the way the shot pushes her. Her movements are in the machine beside this component.
/// </summary>
public sealed partial class TargetExplodEffect : AnimationPlayer
{
    /// <summary>How what she does by herself repeats itself.</summary>
    public enum ObstacleAnimType { Once, Loop, PingPong }

    const string Idle = "baseAction";
    const float Shows = 10;                             // seconds for which her answer to a shot may be looked at
    const float Push = 100;
    const float TurnsIn = 1.8f;
    const float Puff = .12f;                            // seconds before she is gone
    const float Flight = 8.5f, Bend = 150, Dodge = 420; // units and degrees a second: running from bees, and before an edge or a wall
    const float Foresight = 2.5f, Step = .6f;           // how far she looks where she runs, and how high a step she takes

    /// <summary>Who does one of these has no time for the shooter.</summary>
    static readonly string[] busy =
        ["Walk", "turn", "Right_shift", "Left_shift", "jump", "Front_somersault", "Carry", "Prone_dive", "Forklift"];

    /// <summary>From low to loud.</summary>
    static readonly string[] cheers = ["lowAction", "congratulateAction", "highAction"];

    public Node? HitEffect, BreakEffect, DeadEffect;    // templates for a hit, for one that leaves a single life, and for the last
    public float EffectZoffset = .5f;                   // by which they play nearer to the player
    public Ragdoll RagdollMgr = null!;
    public bool IsReborn;                               // gets up again after a fall
    public List<SoundSource> HappySounds = [];
    public SoundSource? HitSound, DeathSound, MissSound;

    MachineData? overrideControl;
    ObstacleAnimType animType;
    bool canMergeAnim = true;                           // she takes part in what happens
    float originAnimSpeed = 1;                          // below 0 while she goes back and forth
    float pace = 1;                                     // 0 while a shot holds her
    string preTriger = "";
    bool isChased;
    (Vector3 At, Quaternion Turn) home;

    Machine Acts => Get<Machine>()!;

    /// <summary>Where bees fly to.</summary>
    public Node Head => Node.FindDeep("head") ?? Node;

    /// <summary>Bees are after her, and nothing pleases her any more.</summary>
    public bool IsAttackedByBee { get; set; }

    /// <summary>She has fallen, and nothing pleases her any more.</summary>
    public bool IsDead { get; private set; }

    protected override void Created()
    {
        home = (Node.LocalPosition, Node.LocalRotation);
        RagdollMgr.OnReturn = GetUp;
        Acts.Entered += OnEnterState;
        PrepareShield();
    }

    /// <summary>Gives her something else to do while nothing happens.</summary>
    public void SetTargetOverrideAnim(MachineData? aoc, int aType)
    {
        (overrideControl, animType) = (aoc, (ObstacleAnimType)aType);
        if (aoc == null) return;
        Acts.Data = aoc;
        canMergeAnim = !aoc.Clips.Any(static c => busy.Contains(c.Name));
    }

    protected override void Update()
    {
        UpdateShield();
        if (canMergeAnim) targetObj?.StandStill(Acts.State != Idle);
        if (isChased && !IsDead) Flee();
        else if (overrideControl != null && animType != ObstacleAnimType.Once && Acts.State == Idle) Repeat();
    }

    void Repeat()
    {
        bool isBack = originAnimSpeed < 0;
        if (pace == 0 || (isBack ? Acts.Progress > 0 : Acts.Progress < 1)) return;
        originAnimSpeed = animType == ObstacleAnimType.PingPong && !isBack ? -1 : 1;
        Acts.Set("mSpeed", originAnimSpeed * pace);
        Acts.Play(Idle, originAnimSpeed < 0 ? 1 : 0);
    }

    // ---------------------------------------------------------------- what she sees

    public override float MissAction()
    {
        React("gasp", MissSound);
        return 0;
    }

    public override float CongratulateClapAction() => Cheer("lowAction", "low");
    public override float CongratulateAction() => Cheer("congratulateAction", "congratulate");
    public override float CongratulateHighAction() => Cheer("highAction", "high");

    /// <summary>All is won, and she is unharmed. Her voice was heard with the last hit.</summary>
    public void Celebrate()
    {
        if (targetObj is { } me && me.m_life == me.m_targetData.Life && CanPlayCurAni("highAction")) React("high", null);
    }

    float Cheer(string state, string trigger)
    {
        if (CanPlayCurAni(state)) React(trigger, HappySounds.Count == 0 ? null : HappySounds[Chance.Below(HappySounds.Count)]);
        return 0;
    }

    /// <summary>A cheer never breaks off one that is as loud or louder.</summary>
    public bool CanPlayCurAni(string stateName)
    {
        int wanted = Array.IndexOf(cheers, stateName);
        return wanted < 0 || Array.IndexOf(cheers, Acts.State) < wanted;
    }

    void React(string trigger, SoundSource? sound)
    {
        if (!canMergeAnim || IsDead || IsAttackedByBee) return;
        if (preTriger != "") Acts.ClearTrigger(preTriger);      // it may still wait, and would come late
        Acts.Trigger(preTriger = trigger);
        sound?.Play();
    }

    // ---------------------------------------------------------------- what happens to her

    /// <summary>She stands where she belongs, as good as new.</summary>
    public override float idle()
    {
        if (IsDead || IsAttackedByBee)
        {
            RagdollMgr.Return();
            (Node.LocalPosition, Node.LocalRotation) = home;
            Acts.Play(Idle);
        }
        (IsDead, IsAttackedByBee, isChased) = (false, false, false);
        return 0;
    }

    public override float hit(ShootResult? sr, ShootData? data, int life)
    {
        if (sr == null) return 0;
        if (life >= 1)
        {
            hitHumanField = true;
            PlayHitEffect(life == 1 ? BreakEffect : HitEffect, sr.hitRealPos);
        }
        React("missTarget", HitSound);
        return Shows;
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        if (sr == null) return 0;
        IsDead = true;
        DeathSound?.Play();
        PlayHitEffect(DeadEffect, sr.hitRealPos);
        targetObj?.targetCtrl?.ActiveCollider(true);            // she lies on what can be hit of her
        int part = sr.hitCollider is { } hit ? RagdollMgr.PartOf(hit) ?? 0 : 0;
        RagdollMgr.Fall([part], sr.hitNormal * Push, staysDown: !IsReborn);
        Acts.Play("fallAction");                                // her face; the rest of her is limp
        if (targetObj?.CanDestroy() == true) Later(Shows - Puff, Vanish);
        return Shows;
    }

    /// <summary>In levels where the dead are taken away, she goes in a cloud.</summary>
    void Vanish()
    {
        if (!IsDead || DeadEffect?.Instantiate() is not { } cloud) return;
        (cloud.Position, cloud.LocalScale) = (Head.Position - Vector3.UnitY, new(2));
        cloud.PlayEffects();
        cloud.Destroy(cloud.EffectLength());
    }

    void PlayHitEffect(Node? template, Vector3 at)
    {
        if (template == null) return;
        var effect = template.Instantiate(Node);
        (effect.Position, effect.Rotation) = (at with { Z = at.Z - EffectZoffset }, Quaternion.Identity);
        effect.PlayEffects();
        vettle.Game.DelayedCall(effect.Destroy, effect.EffectLength());
    }

    /// <summary>How depends on how she lies. Meanwhile she turns to the player.</summary>
    void GetUp()
    {
        var hips = Node.FindDeep("hips") ?? Node;
        float back = hips.Forward.Y, right = hips.Right.Y;      // models look along -Z
        if (FindGround(Node.Position, out var ground)) Node.Position = Node.Position with { Y = ground.Y };
        Node.TurnTo(Node.Parent == null ? home.Turn : Node.Parent.Rotation * home.Turn, TurnsIn).With(Easing.InOutCubic);
        Acts.Play(MathF.Abs(right) > MathF.Abs(back) ? right > 0 ? "GetUpLeft" : "GetUpRight" : back > 0 ? "GetUpDown" : "GetUpUp");
    }

    // ---------------------------------------------------------------- bees

    /// <summary>They are there.</summary>
    public void BeeAction()
    {
        isChased = true;
        Acts.Trigger("bee");
    }

    /// <summary>Runs in circles. Where the ground ends she turns on her heels.</summary>
    void Flee()
    {
        float time = Time.Delta * pace;
        var ahead = Node.Position - Node.Forward * Foresight;           // models look along -Z
        bool isFree = FindGround(ahead, out var ground) && MathF.Abs(ground.Y - ahead.Y) < Step;
        if (isFree) Node.Position += (ground - Node.Position) * (Flight * time / Foresight);
        Node.LocalRotation *= Angles.Turn(0, (isFree ? Bend : Dodge) * time);
    }

    /// <summary>The ground as it is seen.</summary>
    static bool FindGround(Vector3 at, out Vector3 ground)
    {
        bool isThere = Physics.Ray(at + Vector3.UnitY * Foresight, -Vector3.UnitY, 2 * Foresight, out var hit, Layers.Mask("Ground", "Wall"));
        ground = hit.Point;
        return isThere;
    }

    // ---------------------------------------------------------------- a shot holds her

    public override bool PauseAnimation() => PauseAnimation(0);

    public override bool PauseAnimation(float factor)
    {
        pace = factor;
        Acts.Set("mSpeed", originAnimSpeed * pace);
        return false;
    }

    public override bool IsAnimPause() => pace == 0;
}
