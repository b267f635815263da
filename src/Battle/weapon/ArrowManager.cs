using Engine;

/// <summary>What a projectile looks like: its template and the names of the nodes in it.</summary>
public sealed record ArrowCfg(
    int ID, string ResourceName, string SkinName, string HeadNodeName, string HeadTailName, string CenterNodeName);

/// <summary>Makes a battle's projectiles some at a time, and lends them.</summary>
public sealed class ArrowManager
{
    const int MostLater = 5;
    const string ScarAbPath = "Prefabs/Arrow/arrow_scar";

    static ArrowManager? _arrowMgr;

    readonly ArrowCfg cfg;
    readonly Queue<ArrowObject> container = [];
    readonly Node group = new("ArrowGroup");
    int totalArrowCount;                        // that are made at a time

    ArrowManager(ArrowCfg cfg, int count)
    {
        (this.cfg, totalArrowCount) = (cfg, count + 1);
        MakeBatch();
    }

    /// <summary>Those of the current battle. The first call of a battle chooses their model and number.</summary>
    public static ArrowManager getInstance(ArrowCfg arrowCfg, int ArrowCount) =>
        _arrowMgr is { } there && there.group.Exists() ? there : _arrowMgr = new(arrowCfg, ArrowCount);

    /// <summary>The next battle makes its own.</summary>
    public static void clearInstance() => _arrowMgr = null;

    /// <summary>The battle is left: nobody needs those any more that were never shot.</summary>
    public static void SafeClearAll()
    {
        while (_arrowMgr?.container.TryDequeue(out var free) == true) free.Node.Destroy();
        clearInstance();
    }

    /// <summary>Lends one.</summary>
    public void getArrow(Action<ArrowObject> one)
    {
        if (container.Count == 0)
        {
            totalArrowCount = Math.Min(totalArrowCount, MostLater);
            MakeBatch();
        }
        var arrow = container.Dequeue();
        arrow.Node.Shown = true;
        one(arrow);
    }

    void MakeBatch()
    {
        for (int i = 0; i < totalArrowCount; i++)
        {
            var node = new Node("Arrow", group) { Shown = false };
            var shape = EquipPrefabLoader.Make(cfg.ResourceName, EquipType.Arrow, node) ?? new Node("", node);
            shape.Name = "ArrowObj";
            var arrow = node.Add<ArrowObject>();
            arrow.Take(shape, cfg, Resources.Load<Node>(ScarAbPath)?.Instantiate());
            container.Enqueue(arrow);
        }
    }
}
