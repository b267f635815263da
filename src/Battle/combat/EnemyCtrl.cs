using System.Numerics;
using Engine;
using QVCore;
using vettle.UI;

/// <summary>
/// The nutcracker: a soldier with a mind of his own. He stops wherever he sees the player, shoots, and ducks behind his drum or hops between
/// two shots. Gun and drum fall with him.
/// </summary>
public sealed class EnemyCtrl : AnimationPlayer
{
    public enum EnemyStateAni { Move, Attack, SpecialAction, Die, InterimState, MaX }
    public enum ActionState { None, ActionJump, ActionCrouch }
    public enum HitPos { None, HitHead, HitBody }

    const float displayTime = 5, angleOfView = 10;
    const int SeesFrom = 2;                     // the point of his way from which he looks for the player
    const float Closest = 32;                   // units: nearer ones don't hop

    public Machine mAnimator = null!;
    public Node? weaponTrans, defenseTrans;     // hold his gun and his drum as their first children
    public int Damage = 10;
    public float attackInterval = 1.5f;         // seconds added to a shot
    public int repeatCount = 1;
    public Node? Effect;                        // splinters
    public Node? Aims;                          // a sign over him as long as he shoots at the player

    readonly FSMManager fsmManager = new((int)EnemyStateAni.MaX);
    readonly Hit[] between = new Hit[16];
    int index = -1;
    bool isFindingPath, attackEnable;
    Node? splinters, gold;

    public bool isDie { get; private set; }
    public HitPos dieState { get; private set; }
    public ActionState actionState { get; private set; }
    public Node Place => targetObj?.m_objShape ?? Node;
    public EnemyStateAni State => (EnemyStateAni)fsmManager.curStateIndex;

    Vector3 playerPos => targetObj!.mediator.baseView.shooter.GetPlayerTargetPos();
    Vector3 ToPlayer => (playerPos - Place.Position) with { Y = 0 };

    protected override void Created()
    {
        fsmManager.AddState(new EnemyMove(mAnimator, this));
        fsmManager.AddState(new EnemyAttack(mAnimator, this));
        fsmManager.AddState(new EnemyAction(mAnimator, this));
        fsmManager.AddState(new EnemyDie(mAnimator, this));
        fsmManager.AddState(new EnemyInterimState(mAnimator, this));
        (splinters, gold) = (Hidden(Effect), Hidden(Resources.Load<Node>("Prefabs/Effect/GoldExplodEffect")));
    }

    protected override void Destroyed()
    {
        splinters?.Destroy();
        gold?.Destroy();
    }

    protected override void Update()
    {
        if (isDie) return;
        fsmManager.OnStay();
        bool isAttacking = !isFindingPath && State is EnemyStateAni.Attack or EnemyStateAni.SpecialAction;
        if (Aims != null) Aims.Shown = isAttacking;
        if (isAttacking) LookAtPoint();
        else if (isFindingPath) AttackDetection();
    }

    /// <summary>He marches on to the next point.</summary>
    public void SetNextPathPoint()
    {
        actionState = ActionState.None;
        fsmManager.ChangeState((int)EnemyStateAni.Move, null);
        attackEnable |= ++index == SeesFrom;
        isFindingPath = true;
    }

    public void EnterAttack()
    {
        isFindingPath = false;
        fsmManager.ChangeState((int)EnemyStateAni.Attack, null);
    }

    void LookAtPoint() => targetObj?.EnemyCtrl?.FaceToPlayer();

    void AttackDetection()
    {
        if (attackEnable && SeesPlayer()) StopAndShoot();
    }

    void StopAndShoot()
    {
        targetObj?.EnemyCtrl?.StopPathfinding();
        EnterAttack();
    }

    /// <summary>The player is before him, and nothing between them. Models look along -Z.</summary>
    bool SeesPlayer() => Between(-Place.Forward, ToPlayer) <= angleOfView && IsFree(ToPlayer);

    static float Between(Vector3 a, Vector3 b)
    {
        float size = a.Length() * b.Length();
        return size < 1e-5f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / size, -1, 1)) / Angles.Degree;
    }

    bool IsFree(Vector3 way)
    {
        float length = way.Length();
        if (length < 1e-3f) return true;
        var eyes = Place.Position with { Y = playerPos.Y };
        int count = Physics.RayAll(eyes, way / length, length, between);
        for (int i = 0; i < count; i++) if (between[i].Collider.Node.Tag is not ("Monster" or "miss" or "target")) return false;
        return true;
    }

    /// <summary>What he does when a shot has been and the next one isn't due.</summary>
    internal void OnShotOver()
    {
        if (Chance.Below(3) == 0)
        {
            EnterAttack();
            return;
        }
        actionState = Place.Position.Z > Closest && Chance.Below(2) == 0 ? ActionState.ActionJump : ActionState.ActionCrouch;
        fsmManager.ChangeState((int)EnemyStateAni.SpecialAction, EnterAttack);
    }

    /// <summary>A mark of his clip: his jaw claps to his steps.</summary>
    public void PlayJaw() => Core.Sound.Play("nutcracker_jaw", volume: .3f);

    /// <summary>A mark of his clip: the jaw claps, and the cork is out.</summary>
    public void PlayAttackFx()
    {
        if (isDie) return;
        Core.Sound.Play("nutcracker_shot");
        weaponTrans?.PlayEffects();
        if (weaponTrans?.FindDeep("muzzle") is { } muzzle) Resources.Load<Node>("Effects/flying-cork")?.Instantiate().Get<FlyingCork>()?.Fly(muzzle.Position, targetObj!.mediator.baseView.shooter, Damage);
    }

    // ---------------------------------------------------------------- hits

    public override float hit(ShootResult? sr, ShootData? data, int life)
    {
        Answer(sr);
        if (sr != null && life > 0 && isFindingPath && IsFree(ToPlayer)) StopAndShoot();
        return 0;
    }

    void Answer(ShootResult? sr)
    {
        Core.Sound.Play("hit_drum", volume: .7f);
        if (!splinters.Exists() || sr == null) return;
        splinters.Position = sr.hitRealPos;
        splinters.Shown = true;
        splinters.PlayEffects();
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        if (sr == null) return 0;
        Answer(sr);
        isFindingPath = false;
        targetObj?.EnemyCtrl?.OnDie();
        if (targetObj != null) BeAttackController.LeaveBehind(targetObj);
        dieState = sr.hitScore switch { 1 => HitPos.HitBody, 2 => HitPos.HitHead, _ => dieState == HitPos.None ? HitPos.HitHead : dieState };
        if (sr.hitScore != 0) fsmManager.ChangeState((int)EnemyStateAni.Die, null);
        else Log.Error($"shoot data error+Score:{sr.hitScore}");
        if (Aims != null) Aims.Shown = false;
        FreeFall(weaponTrans);
        FreeFall(defenseTrans);
        isDie = true;
        Core.Sound.Play("nutcracker_falls");
        if (gold.Exists())
        {
            gold.Position = Place.Position;
            gold.Shown = true;
            gold.PlayEffects();
        }
        if (targetObj != null && data != null && targetObj.Battle.CurPlayer.way.StrikesBack) LifebarManager.CreatFloatText(sr, data, targetObj);
        if (targetObj != null) targetObj.mediator.CurPlayer.kill++;
        Messenger.Broadcast(MsgType.CHECK_MATCHEND);
        return displayTime;
    }

    void FreeFall(Node? holder)
    {
        if (holder is { Children: [var thing, ..] }) Get<LooseParts>()?.Drop(thing, new(0, 4, -3), new(3, 1, 2));
    }
}
