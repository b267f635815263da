// A bomb takes its round along and pays for it, but for whoever stands behind a mattress or a wall, and the friend. A scan shows before how far away all of them are.
#load "../showroom/battle.csx"

var shield = Put(10, "mattress", 5, 0, 52);
shield.Attrib = 0;
var (shooter, targets) = Fight("1&2&3&4&5&6&7&10", shield, Put(1, "bottle1", -5, 0, 50), Put(2, "Vase_1", -8, 0, 54), Put(3, "plate_1", -3, 6, 56),
    Put(4, "bottle1", 9, 0, 52), Put(5, "fruit_pumpkin", 11, 0, 54), Put(6, "dummy_1", 2, 0, 62), Put(7, "Woman_Warrior#none#0", -11, 0, 48),
    Put(20, "time_bomb_blast", 0, 0, 0), Put(21, "time_bomb", 0, 0, 0), Put(22, "bottle1", 0, 0, 0));
TargetObject At(int id) => targets.targets.FindLast(t => t.m_targetData.ID == id)!;
Vector3 Place(float x, float y, float z) => At(10).m_objShape.LocalPosition + new Vector3(x - 5, y, z - 52);
string Fallen() => string.Join(' ', targets.GetRoundTargets(0).Where(static t => t.IsDead).Select(static t => t.m_targetData.ID).Order());

Key("A");
foreach (int i in Enumerable.Range(0, 4))
{
    Step(.35);
    Shot($"blast-scan{i}");
}
Expect(Picture.Meshes.Exists(static mesh => mesh.Over.Count > 0), "a developer's key begins it");
Step(1);
Expect(Picture.Meshes.TrueForAll(static mesh => mesh.Over.Count == 0), "nothing of the scan stays");

var bomb = At(1).CreateDropBoom(20, Place(0, 0, 52))!;
Step(.5);
Shot("blast");
Aim(bomb.m_objShape);
Release();
Until(() => bomb.IsDead, 3);
foreach (int i in Enumerable.Range(0, 5))
{
    Shot($"blast{i}");
    Step(i < 3 ? .07 : .4);
}
Expect(Fallen() == "1 2 3 6 20", $"it takes along what no mattress covers: {Fallen()}");
Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 8);
Shot("blast-spared");
Expect(shooter.mCurPlayer!.curScore == 50, $"ten for each of them: {shooter.mCurPlayer.curScore}");

// Smaller ones: what is near, and what stands between corners.
At(4).CreateBossSoldier(22)!.SetPos(Place(-6, 0, 50), world: false);
bomb = At(4).CreateDropBoom(21, Place(-2, 0, 50))!;
Hit(bomb, "body");
Expect(At(22).IsDead && !At(4).IsDead, $"near enough is near enough: {Fallen()}");
bomb = At(4).CreateDropBoom(21, Place(-6, 0, 50))!;
bomb.aniPlayer!.Get<Blast>()!.Corners = [.. new Vector3[] { new(10, 0, 50), new(14, 0, 53), new(14, 0, 60), new(8, 0, 60) }.Select(at => new Node("corner", At(10).m_objShape.Parent!) { LocalPosition = Place(at.X, at.Y, at.Z) })];
Hit(bomb, "body");
Expect(At(5).IsDead && !At(4).IsDead, $"only what stands between the corners: {Fallen()}");
Expect(!At(7).IsDead, "the friend has ducked");
var cover = At(4).CreateDefenceBullet(22, "toy")!;
Hit(At(4), "body");
Expect(cover.IsDead, "what somebody holds before him falls with him");
