using Engine;
using QVCore;

/// <summary>A way for those who come: it begins at its own node, behind a door, and ends at one of several places to fight from.</summary>
public sealed class EnemyPathfinding : Component
{
    public int pathType;                        // by which levels name it
    public string door = "";                    // through which it leads; none for what stands there from the start

    readonly Dictionary<int, EnemyController> taken = [];

    public BattleRoomDoorCtrl? roomDoor { get; set; }
    public IReadOnlyList<Node> waypoints => Node.Find("way")?.Children ?? [];
    public IReadOnlyList<Node> attackPoints => Node.Find("fight")?.Children ?? [];

    /// <summary>Another place to fight from than the last one, where nobody stands if there is such.</summary>
    public int RandomNextPoint(EnemyController who, int last)
    {
        int count = attackPoints.Count, first = Chance.Below(count), next = -1;
        for (int i = 0; i < count; i++)
        {
            int point = (first + i) % count;
            if (point == last && count > 1) continue;
            if (next < 0) next = point;
            if (taken.GetValueOrDefault(point) is { } other && other != who && other.Exists() && other.IsAlive) continue;
            next = point;
            break;
        }
        if (last >= 0 && taken.GetValueOrDefault(last) == who) taken.Remove(last);
        taken[next] = who;
        return next;
    }
}

/// <summary>A room of the night shift: its ways and its doors.</summary>
public sealed class BaseRoomInfo : Component
{
    readonly Dictionary<int, List<EnemyPathfinding>> allPaths = [];

    public BattleRoomDoorCtrl? bossDoorNode { get; private set; }
    public FenceObstacleContrl? fence { get; private set; }

    protected override void Created()
    {
        (bossDoorNode, fence) = (Node.FindDeep("bossDoorNode")?.Get<BattleRoomDoorCtrl>(), Node.GetBelow<FenceObstacleContrl>());
        if (!WayToPlay.Now.StrikesBack || Resources.Load<Node>("PathNode/PathPointnew") is not { } template) return;
        foreach (var path in template.Instantiate(Node).GetAll<EnemyPathfinding>())
        {
            if (path.pathType <= 0) continue;
            path.roomDoor = Node.FindDeep(path.door)?.Get<BattleRoomDoorCtrl>();
            if (path.door != "" && path.roomDoor == null) continue;         // nobody comes through a wall
            GetPaths(path.pathType).Add(path);
        }
    }

    protected override void Enabled() => BattleRoomManager.Instance.roomInfo = this;

    public List<EnemyPathfinding> GetPaths(int type)
    {
        if (!allPaths.TryGetValue(type, out var paths)) allPaths[type] = paths = [];
        return paths;
    }

    /// <summary>A crate keeps its place: nobody else comes that way.</summary>
    public void RemoveBoxPath(int pathNum, EnemyPathfinding path) => GetPaths(pathNum).Remove(path);
}
