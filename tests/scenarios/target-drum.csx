// The red drum takes its whole round with it, other drums too, and brings down what stands near. Signs stay, and so does what a wall hides.
#load "../showroom/battle.csx"
using System.Numerics;

var crates = Put(10, "woodbox_pile", 4, 0, 64);
crates.Attrib = 0;
var (shooter, targets) = Fight("1&2&3&4&5&6&7&8&9&10&11&12", crates, Put(11, "obstacle_wooden", -12, 0, 66), Put(12, "Vase_1", -13.5f, 0, 69),
    Put(1, "barrel", 0, 0, 52), Put(2, "bottle1", -4, 0, 50), Put(3, "Vase_1", 4, 0, 50),
    Put(4, "plate_1", -8, 1, 54), Put(5, "dummy_1", 8, 0, 56), Put(6, "barrel", 13, 0, 62), Put(7, "fruit_watermelon", 3, 4, 60),
    Put(8, "cmsdistancesign@50", -11, 0, 50), Put(9, "balloon_red", -3, 9, 56));
TargetObject At(int id) => targets.targets.Find(t => t.m_targetData.ID == id)!;
var place = At(10).transCenter.Position;
Shot("drum");
Aim(At(1).m_objShape);
Shot("drum-aim");
Release();
Until(() => At(1).IsDead, 3);
Step();
Expect(Find<SoundSource>("explosion(Clone)")!.IsPlaying, "it is heard");
Expect(Picture.Tremor != default, "and felt");
var player = shooter.mCurPlayer!;
foreach (int time in Enumerable.Range(0, 8))
{
    Shot($"drum-blast{time}");
    Step(time < 5 ? .07 : .5);
}
foreach (var target in targets.GetRoundTargets(0))
    Expect(target.IsDead == (target.isRealTarget && target != At(12)), $"{target.m_objShape} is {(target.IsDead ? "gone" : "there")}");
Expect(Vector3.Distance(At(10).transCenter.Position, place) > 3, "the crates have flown");
Until(() => player.curArrow == 1, 5);
Expect(player.curScore == 5, $"only the drum pays: {player.curScore}");
Expect(shooter.mCurPlayer!.curShoot!.listResults.Count == 1, "the rest was no hit of the player's");
