using System.Globalization;
using System.Numerics;
using Engine;
using QV.Data;
using vettle;
using ObstacleType = vettle.TargetController.ObstacleType;

// How a target is made of its row and its model.
public sealed partial class TargetObject
{
    const string Models = "Prefabs/Targets/", Clips = "Prefabs/AnimationClips/", Animators = "Animators/";

    static readonly Color grey = new(.6f, .6f, .6f);
    static readonly Vector3 Above = new(0, 60, 0);          // from where the ground is looked for

    /// <summary>Makes a target, hidden until its round begins; none when it has no model.</summary>
    public static TargetObject? GetTarget(TargetManager manager, TargetObject? father, TargetDataDefine row, Node parent, string markable)
    {
        var model = Resources.Load<Node>(Models + ModelOf(row.ResourceName))?.Instantiate(parent);
        if (model?.Get<TargetData>() is not { } data)
        {
            Log.Error($"Target {row.ID} has no model {row.ResourceName}.");
            model?.DestroyNow();
            return null;
        }
        var target = new TargetObject { mTargetMgr = manager, FatherObj = father, m_targetData = row, m_objShape = model, m_shape = data };
        target.ReadRow();
        target.ReadModel();
        target.FindClips();
        target.TakePlace();
        model.Shown = false;
        if (target.isDistanceMark) target.StandAsSign(markable);
        return target;
    }

    /// <summary>
    /// "model#movement#kind" names a figure and how she moves; everything else is a model as it is. The friend whom the player has chosen
    /// stands in for any other.
    /// </summary>
    static string ModelOf(string resource)
    {
        string[] parts = resource.Split('#');
        if (parts.Length != 3 || parts[0] == "") return resource;
        return ContrastTest.AddGameMate && TableData.Now.GameMate.Exists(m => m.resourceName == parts[0]) &&
            Player.instance.Companion is { } friend ? friend.resourceName : parts[0];
    }

    void ReadRow()
    {
        m_shape.targetDataID = m_targetData.ID;
        m_life = MaxLife = m_targetData.Life;
        m_isImmortal = viewAttribute == (int)TargetAttribs.ExistAlways;
        isDistanceMark = m_targetData.ResourceName.Contains(Sign, StringComparison.OrdinalIgnoreCase);
        bWaitWhenHited = m_targetData.Hit.EndsWith("_wait", StringComparison.Ordinal);
    }

    void ReadModel()
    {
        (targetCtrl, aniPlayer) = (m_objShape.Get<TargetController>(), m_shape.shape.aniPlayer);
        if (aniPlayer != null) aniPlayer.targetObj = this;
        if (aniPlayer is TargetExplodEffect friend && m_targetData.ResourceName.Split('#') is [_, { Length: > 0 } way, var kind] && way != "none")
            friend.SetTargetOverrideAnim(Resources.Load<MachineData>(Animators + way), int.TryParse(kind, out int number) ? number : 0);
        // Against the clock nobody wins points, so a number over somebody is what he pays.
        price = m_objShape.FindDeep("price");
        if (Battle.CurPlayer.IsTimed && price?.GetBelow<Label>() is { Text: not "" } written && mTargetMgr.Prices.TryGetValue(m_targetData.ID, out var pays))
            written.Text = Words.Number(pays.value);
        customerRenderer = m_objShape.GetOrAdd<TargetRendererGather>();
        customerRenderer.targetObj = this;
        roleHaemalStrandCtrl = m_objShape.Get<RoleHaemalStrandCtrl>();
        roleHaemalStrandCtrl?.Init(m_life);
        transCenter = m_shape.shape.center ?? m_objShape;
        foreach (var mesh in m_objShape.GetAll<Mesh>(hidden: true)) mesh.Node.GetOrAdd<Footprint>();
        (ModelCenter, m_transArrowRoot) = (m_objShape.FindDeep("modelCenter"), m_objShape.FindDeep("root"));
        if (targetCtrl == null) FindParts();
        else TakeParts(targetCtrl);
        if (Resources.Load<MachineData>(Animators + m_targetData.ID) is not { } machine) return;
        animator = m_objShape.GetOrAdd<Machine>();
        m_objShape.GetOrAdd<TargetBaseAnimatorManager>();
        animator.Data = machine;
    }

    /// <summary>Without a controller, the colliders named 1, 2, 3 and so on are its parts.</summary>
    void FindParts()
    {
        isRealTarget = m_objShape.FindDeep("score") != null;
        if (isDistanceMark) return;
        foreach (var collider in m_objShape.GetAll<Collider>())
        {
            if (!int.TryParse(collider.Node.Name, out int number)) continue;
            collider.On = false;
            m_dicScoreColliders[collider] = number - 1;
        }
    }

    /// <summary>With a controller, its list tells the parts. They rest until somebody aims; those of monsters never do.</summary>
    void TakeParts(TargetController controller)
    {
        bool isMonster = controller.TcType is ObstacleType.CSMonster or ObstacleType.CSMonsterBullet;
        isRealTarget = isMonster || !isDistanceMark && controller.colliders.Exists(static part => part.score >= 0);
        if (!isMonster && !isDistanceMark) controller.ActiveCollider(false);
        controller.OnAutoDestory = Battle.OnTargetAutoDestory;
        if (!isMonster) return;
        Fighter = m_objShape.Get<IFighter>();
        mMonsterType = Fighter?.monsterType ?? Global.MonsterType.Enemy;
        Fighter?.Join(this);
    }

    // ---------------------------------------------------------------- its place

    /// <summary>Goes where its row puts it. A narrow view moves everything away, so that it looks as large.</summary>
    void TakePlace()
    {
        SetRotation(Vector3.Zero);
        SetScale(m_targetData.Scale);
        SetPos(new(m_targetData.PosX, m_targetData.PosY, m_targetData.PosZ * mTargetMgr.DepthFactor), world: false);
    }

    /// <summary>
    /// Signs stand on the ground beside the field, shown from the start. The mark may say how far beside, and how high. Those of
    /// distances that it doesn't name are grey.
    /// </summary>
    void StandAsSign(string markable)
    {
        m_objShape.Shown = true;
        string[] parts = markable.Split('@');
        if (parts.Length >= 2)
        {
            var at = m_objShape.LocalPosition;
            SetPos(new(MathF.CopySign(Number(parts[1]), at.X), parts.Length == 3 ? Number(parts[2]) : 0, at.Z), world: false);
        }
        else if (Physics.Ray(getWorldPos() + Above, -Vector3.UnitY, 2 * Above.Y, out var ground, Layers.Mask("Ground")))
            SetPos(ground.Point, world: true);
        if (!theSpecDistance(markable) && m_objShape.Get<Mesh>() is { } board) board.Paint = grey;

        static float Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out float number) ? number : 0;
    }

    // ---------------------------------------------------------------- its clips

    void FindClips()
    {
        var shape = m_shape.shape;
        m_aniEventCtrl = Learn(shape.EventNodeName, m_targetData.CtrlAniFileName, null);
        Learn(shape.HitDeathNode, m_targetData.Hit, "hit");
        m_aniHitDeath = Learn(shape.HitDeathNode, m_targetData.Death, "death");
        if (viewAttribute == (int)TargetAttribs.AutoPlay && m_aniEventCtrl?[m_targetData.CtrlAniFileName] is { } movement)
            (m_aniEventCtrl.Default, m_aniEventCtrl.Auto) = (movement.Name, true);
    }

    /// <summary>The player of a node, which learns one clip more, if the row asks for one.</summary>
    ClipPlayer? Learn(Node? node, string clip, string? alias)
    {
        var player = node?.GetOrAdd<ClipPlayer>();
        if (CommonDefines.IsEmptyString(clip)) return player;
        if (Resources.Load<ClipData>(Clips + clip) is not { } found) Log.Once($"There is no clip {clip} for target {m_targetData.ID}.");
        else if (player == null) Log.Once($"Nothing in {m_targetData.ResourceName} can play {clip}.");
        else player.Add(found, alias);
        return player;
    }
}
