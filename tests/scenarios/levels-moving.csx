// Forty shots at what swings, swims, rolls, skates and hovers: whatever the crosshair stood on in the last picture is hit.
#load "../levels.csx"
using System.Numerics;
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

const int Shots = 5;
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
foreach (int level in new[] { 5, 7, 10, 15, 17, 19, 20, 30 })
{
    var shooter = BeginLevel(level);
    DataManager.Instance.csvData!.GetChallengeDataByID(level)!.Condition[2] = 999;          // gold would end it
    for (int shot = 0; shot < Shots;)
    {
        Step(.1);
        bool isReady = shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false };
        if (!isReady || Moving(shooter) is not { } target) continue;
        var part = target.targetCtrl!.colliders.OrderByDescending(p => p.score).First(p => IsFree(shooter, p.collider)).collider;
        Aim(part.Node);
        if (!IsFree(shooter, part)) continue;
        Release();
        shot++;
        Until(() => shooter.mCurPlayer!.curArrow == shot, 9);
        bool isHit = shooter.mCurPlayer!.curShoot!.listResults.Exists(r => r.id == target.ID);
        Expect(isHit, $"level {level}: {target.m_objShape} is hit by shot {shot}");
    }
    Print($"level {level}: {Shots} of {Shots}");
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
}

TargetObject? Moving(Shooter shooter)
{
    var before = Standing(shooter).Select(t => (Target: t, At: t.transCenter.Position)).ToArray();
    Step();
    return before.FirstOrDefault(b => Vector3.Distance(b.At, b.Target.transCenter.Position) > .005f &&
        b.Target.targetCtrl!.colliders.Exists(p => IsFree(shooter, p.collider))).Target;
}
