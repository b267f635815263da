// In a level of two waves the second one is windy. One companion takes some of the wind off, and another one all of it for a shot.
#load "../showroom/battle.csx"
using System.Numerics;
using QVCore;
using vettle;

// Whoever needs no pieces is complete.
tables.GameMate.AddRange([
    new() { ID = 5, iconName = "mate/sport", mateSkillType = (int)Global.MateSkillType.AddWindResistance, skillResult = .4f },
    new() { ID = 6, iconName = "mate/sport", mateSkillType = (int)Global.MateSkillType.AddWindResistance, skillResult = .9f },
    new() { ID = 7, iconName = "mate/sport", mateSkillType = (int)Global.MateSkillType.RemoveWindNextRound },
]);
var level = tables.GetLevelByID(Stage)!;
(level.windMin, level.windMax, level.windChange) = (30, 30, 0);
Core.Player.maxlevel = Openings.Friends;
var (shooter, targets) = Fight("1|2&3", Put(1, "plate_1", 0, 4, 50), Put(2, "plate_1", -5, 4, 50), Put(3, "plate_1", 5, 4, 50));

var indicator = World.FindAny<UIWind_Indicator>();
var help = World.FindAny<MateSkillContrl>()!;
var calm = help.btn_removeWind;
Expect(indicator == null && !calm.Node.IsShown, "the first wave is calm");
Aim(targets.targets.Find(t => t.m_targetData.ID == 1)!.m_objShape);
Release();
Until(() => World.FindAny<UIWind_Indicator>() != null, 12);
indicator = World.FindAny<UIWind_Indicator>()!;
Expect((indicator.txt_WindNum.Text, indicator.windChange.Text) == ("3.0", ""), "at first the wind is as it blows");
Step(.5);
Shot("wind-comes");
Until(() => indicator.txt_WindNum.Text == "1.8", .4f);
Expect((indicator.txt_WindNum.Text, indicator.windChange.Text) == ("1.8", "-1.2"), "the first who resists helps, the second one doesn't");
Expect(!calm.Node.IsShown, "the player reads it first");
Until(() => calm.Node.IsShown, 1.2f);
Until(() => calm.IsReady, 2);
Step(.6);
Shot("wind");
Expect(Allocated() == 0, "all of it costs nothing per step");

Tap(calm.Node);
Step(1.3);
Shot("wind-gone");
Expect(!calm.Node.IsShown, "she does it once");
Expect(Bent() < .001f, "this shot flies straight");
Shot("wind-again");
Expect(MathF.Abs(WindManager.Instance.realWindWithBuff.Length() - .09f) < .001f && indicator.txt_WindNum.Node.LocalScale.X == 1, "then the wind blows as before");
Expect(Bent() > .03f, "and bends the next one");
Step(3);
Expect(!calm.Node.IsShown, "nobody offers it again");

// How much a shot into the sky goes astray.
float Bent()
{
    int shot = shooter.mCurPlayer!.curArrow;
    Press(320, 300);
    Move(320, 330, .2);
    Until(() => shooter is { Status: Shooter.Shoot_Status.Aiming, aimStatus: Shooter.Aiming_Status.Aim_End }, 6);
    Expect(!calm.Usable, "nobody asks for help while he aims");
    Expect(Allocated() == 0, "nor does aiming in the wind cost anything");
    var way = shooter.m_transScopePos!.Position - shooter.eyeCamera.Node.Position;
    Release();
    Until(() => shooter.mCurPlayer.curArrow > shot, 6);
    var flown = shooter.mCurPlayer.curShoot!.fireDestPos - shooter.mCurPlayer.curShoot.firePos;
    Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 6);
    return MathF.Abs(flown.X / flown.Z - way.X / way.Z);
}

long Allocated() => Enumerable.Range(0, 4).Min(_ => Heap.BytesOf(30));
