using System.Globalization;
using System.Numerics;
using Engine;
using vettle;

// How a target is made of its row and its model.
public sealed partial class TargetObject
{
    const string Models = "Prefabs/Targets/", Clips = "Prefabs/AnimationClips/", Animators = "Animators/";

    /// <summary>The friend whom the player has chosen stands in for these.</summary>
    static readonly string[] friends = ["Woman_Warrior", "Mate_BunnyGirl", "Mate_Police", "Mate_Punk", "Mate_Sport"];

    /// <summary>Makes a target, hidden until its round begins; none when it has no model.</summary>
    public static TargetObject? GetTarget(TargetObject? father, int round, ShootMediator mediator, TargetDataDefine targetCfg, Node parent, string markable,
        TargetManager targetMgr, out Node? go)
    {
        go = Resources.Load<Node>(Models + ModelOf(targetCfg.ResourceName))?.Instantiate(parent);
        if (go?.Get<TargetData>() == null)
        {
            Log.Error($"Target {targetCfg.ID} has no model {targetCfg.ResourceName}.");
            go?.DestroyNow();
            return null;
        }
        var target = new TargetObject();
        target.InitInfo(targetCfg, go, targetMgr, round);
        if (target.targetCtrl == null) target.InitData(mediator);
        else target.InitData();
        target.FatherObj = father;
        if (target.aniPlayer != null) target.aniPlayer.targetObj = target;
        target.SetRotation(Vector3.Zero);
        target.SetScale(new(targetCfg.Scale));
        target.FindClips();
        target.FindArrowRoot("root");
        go.Shown = false;
        target.SetPos(target.Place, world: false);
        if (target.isDistanceMark) target.StandAsSign(markable);
        if (Resources.Load<MachineData>(Animators + targetCfg.ID) is { } machine)
        {
            target.animator = go.GetOrAdd<Machine>();
            target.animator.Data = machine;
        }
        return target;
    }

    /// <summary>"model#movement#kind" names a figure and how she moves; everything else is a model as it is.</summary>
    static string ModelOf(string resource)
    {
        string[] parts = resource.Split('#');
        if (parts.Length != 3 || parts[0] == "") return resource;
        return ContrastTest.AddGameMate && friends.Contains(parts[0]) &&
            DataManager.Instance.csvData!.GetGameMateByID(Player.instance.CurMateSelect) is { } friend ? friend.resourceName : parts[0];
    }

    public void InitInfo(TargetDataDefine targetCfg, Node go, TargetManager targetMgr, int round)
    {
        (m_targetData, m_objShape, mTargetMgr) = (targetCfg, go, targetMgr);
        m_shape = go.Get<TargetData>()!;
        m_shape.targetDataID = targetCfg.ID;
        (targetCtrl, aniPlayer) = (go.Get<TargetController>(), m_shape.shape.aniPlayer);
        m_life = MaxLife = targetCfg.Life;
        m_isImmortal = targetCfg.Attrib == (int)TargetAttribs.ExistAlways;
        isDistanceMark = targetCfg.ResourceName.Contains("cmsdistancesign", StringComparison.OrdinalIgnoreCase);
        (transCenter, ModelCenter) = (m_shape.shape.center ?? go, go.FindDeep("modelCenter"));
    }

    /// <summary>Without a controller, the colliders named 1, 2, 3 and so on are its parts.</summary>
    public void InitData(ShootMediator mediator)
    {
        if (!isDistanceMark)
            foreach (var collider in m_objShape.GetAll<Collider>())
                if (int.TryParse(collider.Node.Name, out int number)) Add(collider, number - 1);
        isRealTarget = m_objShape.FindDeep("score") != null;
        IsBlockExplod = m_objShape.FindDeep("blockExplod") != null;

        void Add(Collider collider, int index)
        {
            collider.On = false;
            m_dicScoreColliders[collider] = index;
        }
    }

    /// <summary>With a controller, its list tells the parts. Parts rest until somebody aims; those of monsters never do.</summary>
    public void InitData()
    {
        bool isMonster = targetCtrl!.TcType is TargetController.ObstacleType.CSMonster or TargetController.ObstacleType.CSMonsterBullet;
        isRealTarget = isMonster || !isDistanceMark && targetCtrl.colliders.Exists(static part => part.score >= 0);
        if (!isMonster && !isDistanceMark) targetCtrl.ActiveCollider(false);
        targetCtrl.OnAutoDestory = mediator.OnTargetAutoDestory;
    }

    // ---------------------------------------------------------------- its place

    /// <summary>Where its row puts it. A narrow view moves everything away, so that it looks as large.</summary>
    Vector3 Place => new(m_targetData.PosX, m_targetData.PosY, m_targetData.PosZ * CameraMoveController.GetAspectFromFov(mTargetMgr.level?.fov ?? 0));

    /// <summary>Signs stand beside the field, shown from the start: the mark may say how far beside and how high.</summary>
    void StandAsSign(string markable)
    {
        string[] parts = markable.Split('@');
        if (parts.Length >= 2)
        {
            float beside = Number(parts[1]), height = parts.Length == 3 ? Number(parts[2]) : 0;
            var at = m_objShape.LocalPosition;
            SetPos(at.X > 0 ? beside : -beside, height, at.Z, world: false);
        }
        m_objShape.Shown = true;

        static float Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out float number) ? number : 0;
    }

    public void FindArrowRoot(string? root_name) =>
        m_transArrowRoot = QV.Data.CommonDefines.IsEmptyString(root_name) ? null : m_objShape.FindDeep(root_name!);

    // ---------------------------------------------------------------- its clips

    void FindClips()
    {
        var shape = m_shape.shape;
        m_aniEventCtrl = findAnimationClip(shape.EventNodeName, m_targetData.CtrlAniFileName, mTargetMgr, "");
        m_aniHitDeath = findAnimationClip(shape.HitDeathNode, m_targetData.Hit, mTargetMgr, "hit");
        findAnimationClip(shape.HitDeathNode, m_targetData.Death, mTargetMgr, "death");
        bWaitWhenHited = m_targetData.Hit.EndsWith("_wait", StringComparison.Ordinal);
    }

    /// <summary>The player of a node, which learns one clip more, if there is such a clip.</summary>
    public ClipPlayer? findAnimationClip(Node? anim_node_name, string anim_name, TargetManager targetMgr, string anim_aliasName)
    {
        if (anim_node_name == null) return null;
        var player = anim_node_name.GetOrAdd<ClipPlayer>();
        if (QV.Data.CommonDefines.IsEmptyString(anim_name) || Resources.Load<ClipData>(Clips + anim_name) is not { } clip) return player;
        player.Add(clip, anim_aliasName == "" ? null : anim_aliasName);
        if (viewAttribute == (int)TargetAttribs.AutoPlay && anim_aliasName == "") (player.Default, player.Auto) = (clip.Name, true);
        return player;
    }
}
