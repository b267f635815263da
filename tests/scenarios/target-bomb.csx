// A bomb ticks, rests while a shot flies and while the battle is paused, goes off when it is hit, or for nothing when its time is up.
#load "../showroom/battle.csx"

var (shooter, targets) = Fight("1&2&3&4|5", Put(1, "time_bomb", -5.5f, 0, 45), Put(2, "time_bomb", 0, 0, 45), Put(3, "time_bomb", 5.5f, 0, 45),
    Put(4, "bottle1", 11, 0, 45), Put(5, "plate_1", 0, 0, 45));
TargetObject At(int id) => targets.targets.Find(t => t.m_targetData.ID == id)!;
TimeBombTarget Bomb(int id) => (TimeBombTarget)At(id).aniPlayer!;
Until(() => At(1).m_objShape.IsShown, 5);
Bomb(3).AutoDestTime = 99;
float Left() => Bomb(2).AutoDestTime;
float left = Left();
Step(1);
Expect(Math.Abs(left - Left() - 1) < .05f, $"a second is a second: {left}, then {Left()}");
Shot("bomb");

Key("Escape");
Step(1);
left = Left();
Step(3);
Expect(Left() == left, "the clock stands still while the battle is paused");
Tap("ShootQuit/panel/on");
Step(1.5);
Expect(Left() < left, "and runs again");

Aim(At(1).m_objShape);
Release();
left = Left();
Until(() => At(1).IsDead, 3);
Expect(Left() == left, "nothing ticks while a shot is on its way");
Shot("bomb-hit0");
Step(.12);
Shot("bomb-hit1");
Step(.2);
Shot("bomb-hit2");
Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 8);
Step(.5);
Expect(Left() < left, "then it goes on, with rounds too");

float Light() => Bomb(2).Get<Mesh>()!.Material.Value("_LightProbeInt", Vector4.One).X;
Expect(Light() == 1, "there is time, and its light is steady");
Bomb(2).AutoDestTime = 1;
Step(.5);
Shot("bomb-late");
Expect(Light() > 3, "it glows in its last seconds");
Step(.6);
Expect(At(2).IsDead && Left() == 0, "its time is up");
targets.showRoundTarget(0);
Expect(At(2).m_objShape.IsShown, "its end is seen, whatever begins meanwhile");
Shot("bomb-off");
int score = shooter.mCurPlayer!.curScore;
var gone = At(2);
Until(() => !targets.targets.Contains(gone), 3);
Expect(score == 10, $"only the one that was hit pays: {score}");
foreach (int id in (int[])[4, 3])
{
    Expect(shooter.mCurPlayer!.curRound == 0, "the round goes on");
    Aim(At(id).m_objShape);
    Release();
    Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 8);
}
Until(() => At(5).m_objShape.IsShown, 8);
