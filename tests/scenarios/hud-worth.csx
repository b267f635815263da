// Beside the crosshair stands the number that flies up after that hit, of the very part that he aims at; a broken heart at a friend, and
// nothing where the wind blows. After gold the number counts coins. It costs nothing per step.
#load "../showroom/battle.csx"
using System.Numerics;
using vettle;

const int Wind = 20;
(string Model, bool IsEdge, bool HasWind, string Says)[] shots =
[
    ("bottle1", false, false, "+15"), ("bottle1", true, false, "+10"), ("stand_circle", true, true, ""), ("Woman_Warrior#none#0", false, false, ""), ("dummy_1", false, false, "+150"),
];
var (shooter, manager) = Fight(string.Join('&', shots.Select((_, i) => i + 1)), [.. shots.Select((s, i) => Put(i + 1, s.Model, i * 5 - 12, 6 + i % 3 * 3, 50))]);
var (view, player) = (World.FindAny<ShootView>()!, shooter.mCurPlayer!);
for (int i = 0; i < shots.Length; i++)
{
    Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false, bulletFlying: false } && !view.ringUI.said.Shown, 12);
    Expect(!view.worth.Node.Shown, "who doesn't aim reads nothing");
    WindManager.Instance.CalcWind(Wind, shots[i].HasWind ? Wind : 0);
    var target = manager.targets.Find(t => t.m_targetData.ID == i + 1)!;
    var parts = target.targetCtrl!.colliders.OrderBy(static p => p.score);
    var part = (shots[i].IsEdge ? parts.First() : parts.Last()).collider.Bounds;
    var (eye, at) = (shooter.eyeCamera.Node.Position, part.Centre + new Vector3(shots[i].IsEdge ? .42f * part.Size.X : 0, 0, 0));
    var drift = WindManager.Instance.WindWithRotation(shooter.Node.Parent!) * (Vector3.Distance(eye, at) / Vector3.Distance(eye, shooter.m_transScopePos!.Position));
    Aim(new Node("part", target.transCenter) { Position = at - drift });
    Step(.5);
    string says = view.worth.Node.Shown ? view.worth.Text : "";
    string icon = i == shots.Length - 1 ? "coin" : shots[i].Model.StartsWith("Woman") ? "heart-broken" : "";
    Expect(says == shots[i].Says && (!view.worth.Node.Shown || view.worth.Icon == (icon == "" ? null : Resources.Load<Sprite>(icon))), $"{shots[i]}: {says}");
    Expect(Enumerable.Range(0, 4).Min(_ => Heap.BytesOf(30)) == 0, "it allocates nothing");
    Shot($"worth{i}");
    if (i == shots.Length - 2) player.curScore = tables.GetChallengeDataByID(Stage)!.Condition[^1];       // the last one comes after gold
    Release();
    Until(() => player.curShoot?.getHited == true && player.curArrow == i + 1 || view.ringUI.said.Shown, 8);
    if (says != "") Expect(view.ringUI.points.Text == says, $"{shots[i]} has brought {view.ringUI.points.Text}");
}
