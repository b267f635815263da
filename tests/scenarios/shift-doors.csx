// However quickly somebody shoots, nobody of the night shift comes through a door that is shut, and neither does the player.
#load "../shift.csx"
using System.Numerics;
using QVCore;
using vettle;
using static BattleRoomDoorCtrl;

const float Near = 3, Walks = 12;

ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
Core.Player.maxLevelPractice = 1;           // everybody comes
foreach (float lives in new[] { .3f, 1, 2.5f })
{
    LevelEntry.EnterCombat(NightShift.Stage);
    var shooter = BeginNight();
    var (player, targets, since, eye) = (shooter.mCurPlayer!, TargetManager.Instance(null)!, new Dictionary<TargetObject, float>(), shooter.eyeCamera.Node);
    float stands = eye.Position.Z;
    int passed = 0;
    for (; !IsNightOver(); Step())
    {
        player.curHp = player.MaxHp;
        var room = BattleRoomManager.Instance.roomInfo!;
        if (eye.Position.Z > stands + Walks && room.bossDoorNode!.mDoorState == DoorState.Closed) throw new Exception("he walks through the gate");
        var doors = room.Node.GetAll<BattleRoomDoorCtrl>();
        foreach (var target in targets.GetRoundTargets(player.curRound).ToArray())
        {
            if (target is not { IsDead: false, m_objShape.IsShown: true, EnemyCtrl: not null }) continue;
            var at = target.m_objShape.Position;
            if (doors.FirstOrDefault(d => (d.Node.Position - at) is var way && new Vector2(way.X, way.Z).Length() < Near) is { } door)
            {
                Expect(door.mDoorState != DoorState.Closed, $"{target.m_objShape.Name} of wave {player.curRound} comes through the closed {door.Node.Name}");
                passed++;
            }
            if (since.TryAdd(target, Time.Now)) continue;
            if (Time.Now - since[target] > lives) target.Killed(0, player.curRound, 5000);
        }
    }
    Expect(passed > 100 || lives < 1, "they come through doors");
    Until(() => Find("btnGet") != null, 9);
    Step(2);
    Tap("btnGet");
    Until(() => Scenes.Current.Name == "Game" && !Scenes.IsChanging, 8);
    Step(1);
}
