using Engine;
using QVCore;
using vettle;

/// <summary>
/// What somebody of the night shift does from where he fights: every few seconds he strikes, or throws. The moment that counts is a mark in
/// his clip.
/// </summary>
public sealed class SkillController : Component
{
    const float Every = 3, First = .5f;
    const float Rests = 1.2f;                   // before the next blow: time to go elsewhere
    const float Takes = .34f;                   // seconds until what he throws is in his hand

    public string[] Attacks = [];               // clips, one of them each time
    public int Damage = 10;                     // of a blow
    public int Bullet;                          // row of what he throws; 0: nothing
    public Node? Hand;                          // shows it until it leaves
    public bool Wanders;                        // he changes his place after each time

    float untilNext = First;
    bool hasStruck;                             // or thrown, and is about to go elsewhere

    public TargetObject? mMonster { get; set; }

    /// <summary>He has drawn back, and a mark of his clip will tell when he strikes.</summary>
    public bool isReadyToAttack { get; private set; }

    protected override void Created()
    {
        Messenger.AddListener(MsgType.ZOMBIE_READY_TO_ATTACK, Strike);
        Messenger.AddListener(MsgType.ZOMBIE_Emit_Bullet, Throw);
    }

    protected override void Destroyed()
    {
        Messenger.RemoveListener(MsgType.ZOMBIE_READY_TO_ATTACK, Strike);
        Messenger.RemoveListener(MsgType.ZOMBIE_Emit_Bullet, Throw);
    }

    protected override void Update()
    {
        if (mMonster is not { IsDead: false, EnemyCtrl: { IsThere: true } way } || Attacks.Length == 0) return;
        way.FaceToPlayer();
        if ((untilNext -= Time.Delta) > 0)
        {
            if (!hasStruck || untilNext > Rests) return;
            hasStruck = false;
            way.GoToFight();
            return;
        }
        (untilNext, isReadyToAttack) = (Every * NightShift.Slower, true);
        way.animator?.PlayAttack(Attacks[Chance.Below(Attacks.Length)]);
        if (Hand != null) Later(Takes, () => Hand.Shown = isReadyToAttack);
    }

    /// <summary>Somebody comes at his call: he strikes the ground if he has his hands free, and his next blow waits for that.</summary>
    public void BossEmploySoldier()
    {
        if (Attacks.Length == 0 || mMonster is not { IsDead: false, EnemyCtrl: { IsThere: true, animator: { mCurType: MonsterAnimController.MonsterAnimType.Idle } figure } }) return;
        untilNext = MathF.Max(untilNext, figure.PlayAttack(Attacks[0]));
    }

    /// <summary>The message reaches all of them; the blow belongs to the one whose clip tells it.</summary>
    void Strike(TargetObject who)
    {
        if (who != mMonster || !isReadyToAttack || who.IsDead) return;
        (isReadyToAttack, hasStruck) = (false, Wanders);
        Messenger.Broadcast(MsgType.HIT_PLAYER, Damage, true);
    }

    void Throw(TargetObject who)
    {
        if (who != mMonster || !isReadyToAttack || who.IsDead) return;
        DestroyAll();
        hasStruck = Wanders;
        who.CreateAttackBullet(Bullet, Hand)?.FlyBullet();
    }

    /// <summary>What he was about to do is over, or doesn't happen.</summary>
    public void DestroyAll()
    {
        isReadyToAttack = false;
        if (Hand != null) Hand.Shown = false;
    }
}

/// <summary>Hears what the clips of somebody tell, and passes it on.</summary>
public sealed class ZombieAniEvent : Component
{
    public string AttackSound = "";

    TargetObject? Who => Node.GetAbove<SkillController>()?.mMonster;

    public void OnLauchAttackSkill() => Tell(MsgType.ZOMBIE_READY_TO_ATTACK);
    public void ZombieEmitBullet() => Tell(MsgType.ZOMBIE_Emit_Bullet);
    public void PlayAttackSound() => Core.Sound.Play(AttackSound);

    void Tell(Message<TargetObject> what)
    {
        if (Who is { } who) Messenger.Broadcast(what, who);
    }
}
