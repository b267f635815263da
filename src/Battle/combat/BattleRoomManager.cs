using Engine;
using vettle;

/// <summary>One room of a night: who comes in each of its waves, and for how long doors stand open for them.</summary>
public sealed class BattleRoomInfo
{
    readonly Dictionary<int, List<int>> mAllWaveEnemys = [];
    readonly Dictionary<(int Wave, int Door), float> mAllWaveDoorTimes = [];

    public void AddWave(int wave, List<int> enemies) => mAllWaveEnemys[wave] = enemies;
    public List<int> GetTargets(int waveIndex) => mAllWaveEnemys.GetValueOrDefault(waveIndex) ?? [];
    public IReadOnlyDictionary<int, List<int>> GetAllWaveEnemys() => mAllWaveEnemys;
    public int GetMaxRound() => mAllWaveEnemys.Keys.DefaultIfEmpty().Max();

    /// <summary>A door stays open until the last of a wave has come through.</summary>
    public void HoldOpen(int wave, int door, float seconds) => mAllWaveDoorTimes[(wave, door)] = Math.Max(seconds, GetDoorDuring(wave, door));
    public float GetDoorDuring(int round, int doorID) => mAllWaveDoorTimes.GetValueOrDefault((round, doorID));
}

/// <summary>The rooms of a night, one after the other. Waves are counted through all of them: they are the rounds of the battle.</summary>
public sealed class BattleRoomManager
{
    public static BattleRoomManager Instance { get; } = new();

    public readonly List<BattleRoomInfo> roomList = [];

    /// <summary>What stands around the player.</summary>
    public BaseRoomInfo? roomInfo;

    public int curRoomIndex { get; private set; }

    /// <summary>Reads the rooms of a level. One without a wave is passed.</summary>
    public void Begin(LevelDefine level)
    {
        roomList.Clear();
        curRoomIndex = 0;
        var waves = RoundTarget.GetRoundTargetDict(level.roundTargetIds).ToLookup(static t => t.Value, static t => t.Key);
        int wave = 0;
        foreach (int count in level.roomWaves)
        {
            if (count == 0)
            {
                Log.Error($"A room of level {level.ID} has no wave.");
                continue;
            }
            var room = new BattleRoomInfo();
            for (int i = 0; i < count; i++, wave++) room.AddWave(wave, [.. waves[wave]]);
            roomList.Add(room);
        }
    }

    public BattleRoomInfo? GetCurRoomData() => roomList.ElementAtOrDefault(curRoomIndex);
    public List<int> GetTargets(int roomIndex, int waveIndex) => roomList.ElementAtOrDefault(roomIndex)?.GetTargets(waveIndex) ?? [];
    public List<int> GetCurTargets(int round) => GetTargets(curRoomIndex, round);
    public float GetDoorDuring(int round, int doorID) => GetCurRoomData()?.GetDoorDuring(round, doorID) ?? 0;
    public bool isFinishAllRoom() => roomList.Count == curRoomIndex + 1;
    public int GetMaxRound() => GetCurRoomData()?.GetMaxRound() ?? 0;

    /// <summary>It gets later with each wave.</summary>
    public void Deepen(int wave)
    {
        if (GetCurRoomData()?.GetAllWaveEnemys().Count is > 0 and var waves) roomInfo?.Node.GetBelow<Nightfall>()?.GoOn((wave - GetMaxRound()) / (float)waves + 1);
    }

    /// <summary>The next room stands there in place of this one.</summary>
    public void ChangeRoom()
    {
        curRoomIndex++;
        if (roomInfo?.Node.Parent is not { } places || places.Children.Where(static n => n.Get<BaseRoomInfo>() != null).ToList() is not { Count: > 1 } all) return;
        roomInfo.Node.Shown = false;
        all[curRoomIndex % all.Count].Shown = true;
    }

    /// <summary>Every other walker of the whole night stays at home.</summary>
    public static void Thin(TargetManager targets)
    {
        int walkers = 0;
        foreach (var target in targets.targets.ToArray())
            if (target.EnemyCtrl?.monsterType == Global.MonsterType.Zombie && walkers++ % 2 == 1) target.DestroyTarget();
    }

    /// <summary>Shows everybody who comes into this room his way. Who has none stays away, and nobody waits for him: without
    /// a room these are all.</summary>
    public void MatchPathForEnemy(TargetManager targets)
    {
        if (GetCurRoomData() == null)
        {
            targets.Clear(0);
            return;
        }
        for (int round = 0; round <= GetMaxRound(); round++)
        {
            if (GetCurTargets(round).Count == 0) continue;
            foreach (var target in targets.GetRoundTargets(round).ToArray())
                if (target.EnemyCtrl?.Init(target, round) == false) target.DestroyTarget();
        }
    }
}
