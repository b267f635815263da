using System.Numerics;
using Engine;
using vettle;

/// <summary>One thing to shoot at: a row of the tables, the model that stands for it, and how it fares in this battle.</summary>
public sealed partial class TargetObject
{
    const string Sign = "cmsdistancesign";

    /// <summary>How far around its centre aiming holds on to it.</summary>
    public float radius => 1.8f;

    // ---------------------------------------------------------------- who it is

    public TargetManager mTargetMgr = null!;
    public TargetDataDefine m_targetData = null!;
    public TargetData m_shape = null!;
    public Node m_objShape = null!;                 // the model
    public Node m_trans => m_objShape;
    public Node? m_objShapeParent;                  // from which a dead model was taken
    public Node? m_transArrowRoot;                  // where arrows stick
    public Node? ModelCenter;                       // where explosions begin and arrive
    public TargetController? targetCtrl;
    public AnimationPlayer? aniPlayer;
    public TargetRendererGather customerRenderer = null!;
    public RoleHaemalStrandCtrl? roleHaemalStrandCtrl;
    public HaemalStrandInfo? Hearts;                // of a boss, at the top of the screen
    public Machine? animator;
    public TargetObject? nextTarObj, prevTarObj;    // who takes its place, and whose place it takes
    public int round;                               // to which it belongs

    public Node transCenter { get; set; } = null!;
    public TargetObject? FatherObj { get; set; }    // on whom it hangs

    /// <summary>Points count, and a round isn't over before it is down.</summary>
    public bool isRealTarget { get; set; }
    public bool isDistanceMark { get; set; }
    public bool IsFriend => targetCtrl?.TcType == TargetController.ObstacleType.Woman;
    public bool IsKey => TargetManager.IsKeyTarget(m_targetData.ResourceName);
    /// <summary>One of the great ones of the tower.</summary>
    public bool IsBoss => m_targetData.IsBoss;

    /// <summary>What hits name it by: unique among all that live; 0 when its model is gone.</summary>
    public int ID => m_objShape.Exists() ? m_objShape.Id : 0;
    public IBattle Battle => mTargetMgr.Battle;
    public TargetManager GetTargetMgr() => mTargetMgr;
    public string Tag => m_objShape.Tag;
    public int viewAttribute => m_targetData.Attrib;
    public int material => Enum.IsDefined((EnvMaterials)m_targetData.Material) ? m_targetData.Material : 0;

    // ---------------------------------------------------------------- how it fares

    public int m_life;
    public bool m_isImmortal;
    public int mShootRound;                         // in which it died
    public bool isDelayInactiving;                  // dead, and about to vanish for good
    public Global.MonsterType mMonsterType;
    bool isDead;
    Node? price;                                    // the number over it

    // Of those who fight back.
    public IFighter? Fighter;
    public float CurDodge;                          // percent of the shots that it escapes

    public int MaxLife { get; set; }
    public int Life { get => m_life; set => m_life = value; }
    /// <summary>So is one whose model is gone.</summary>
    public bool IsDead
    {
        get => isDead || !m_objShape.Exists();
        set
        {
            isDead = value;
            price?.Shown = !value;
        }
    }

    public bool IsActivated => !IsDead && (m_life > 0 || m_isImmortal);
    public Global.MonsterType monsterType => mMonsterType;

    /// <summary>It fights back, and a room isn't cleared before it is down.</summary>
    public bool IsEnemy => targetCtrl?.TcType == TargetController.ObstacleType.CSMonster && mMonsterType is
        Global.MonsterType.Enemy or Global.MonsterType.Boss or Global.MonsterType.Zombie or Global.MonsterType.ZombieBoss;

    // ---------------------------------------------------------------- what its row means

    public bool hasDistanceLimit => distanceLimist != TrackDis_Status.None;
    public TrackDis_Status distanceLimist =>
        (TrackDis_Status)((viewAttribute & (int)TargetAttribs.Limit_Distance_3) / (int)TargetAttribs.Limit_Distance_1);

    /// <summary>Shots end here. A sum of attributes lets them pass.</summary>
    public bool IsStopArrowMoving() => viewAttribute is 0 or 1 or 2 or 8 or 16 or 32 or 48 or 64 or 128;

    /// <summary>Somebody takes its place, and is there from the start.</summary>
    public bool hasNextObjCreateImmediately => m_targetData is { Heir: TargetDieAttribs.ImmediatelyReborn or TargetDieAttribs.NextRoundReborn, ReID: > 0 };
    public bool hasNextObj => m_targetData is { Heir: not TargetDieAttribs.Do_Nothing, ReID: > 0 };

    /// <summary>Signs of other distances than the battle's own are grey.</summary>
    public bool theSpecDistance(string? markable) =>
        !string.IsNullOrEmpty(markable) && markable.Contains(m_targetData.ResourceName.Replace(Sign + "@", ""));

    // ---------------------------------------------------------------- its model

    /// <summary>The node of a name in its model, or else its centre.</summary>
    public Node FindNode(string? child_name)
    {
        if (QV.Data.CommonDefines.IsEmptyString(child_name)) return transCenter;
        if (m_objShape.FindDeep(child_name!) is { } node) return node;
        Log.Once($"{m_targetData.ResourceName} has no node {child_name}.");
        return transCenter;
    }

    public void SetPos(Vector3 pos, bool world)
    {
        if (world) m_objShape.Position = pos;
        else m_objShape.LocalPosition = pos;
        m_objShape.Jump();
    }

    public void SetRotation(Vector3 rotate) => m_objShape.LocalAngles = rotate;
    public void SetScale(float scale) => m_objShape.LocalScale = new(scale);
    public Vector3 getWorldPos() => m_objShape.Position;
}
