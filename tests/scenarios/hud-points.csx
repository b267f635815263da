// A single hit says its points and nothing else, wherever it has met its target. Whoever has seen it close up reads nothing of it when he is back.
#load "../showroom/battle.csx"
using System.Numerics;
using vettle;

(string Model, bool IsEdge, string Says)[] shots =
[
    ("stand_circle", false, "15"), ("stand_circle", true, "5"), ("plate_1", false, "10"), ("target_small_pole1", false, "15"),
    ("bottle1", false, "15"), ("bottle1", true, "10"), ("dummy_1", false, "15"),
];
var (shooter, manager) = Fight(string.Join('&', shots.Select((_, i) => i + 1)), [.. shots.Select((s, i) => Put(i + 1, s.Model, i * 4 - 12, 6 + i % 3 * 3, 50))]);
(shooter.mCurPlayer!.initedArrowCnt, tables.GetChallengeDataByID(Stage)!.Condition) = (99, [900, 901, 902]);
var result = World.FindAny<UIShootResult>()!;
for (int i = 0; i < shots.Length; i++)
{
    Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false, bulletFlying: false } && !result.said.Shown, 12);
    var target = manager.targets.Find(t => t.m_targetData.ID == i + 1)!;
    var parts = target.targetCtrl!.colliders.OrderBy(static p => p.score);
    var part = (shots[i].IsEdge ? parts.First() : parts.Last()).collider.Bounds;
    Aim(new Node("part", target.transCenter) { Position = part.Centre + new Vector3(shots[i].IsEdge ? .42f * part.Size.X : 0, 0, 0) });
    Release();
    Until(() => result.said.Shown, 4);
    string says = $"{result.achievement.Text}{result.comboCount.Text}{result.points.Text}";
    Expect(says == shots[i].Says, $"{shots[i]}: {says}");
    Expect(shooter.camTrack.m_camera.On, $"{shots[i]} is seen close up");
    if (i == shots.Length - 1) break;           // that one ends the battle
    Until(() => shooter.eyeCamera.On, 4);
    Step(.1);
    Expect(!result.said.Shown, $"{shots[i]}: nothing hangs over the field");
}
