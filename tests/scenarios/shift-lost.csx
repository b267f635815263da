// Who never shoots is down soon, and begins anew. A pause holds everything, and after a night an ordinary level is as ever.
#load "../shift.csx"
using QVCore;
using vettle;

const float Longest = 90;

ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
LevelEntry.EnterCombat(NightShift.Stage);
var shooter = BeginNight();
float start = Time.Now;
float high = World.FindAny<GivesWay>()!.Node.LocalPosition.Y, low = high;
Until(() =>
{
    low = MathF.Min(low, World.FindAny<GivesWay>()!.Node.LocalPosition.Y);
    return shooter.mCurPlayer!.curHp <= 0;
}, Longest);
Expect(low < high - .1f, "his gun gives way to whoever stands behind it");
Print($"down after {Time.Now - start:0} s");
Until(() => IsNightOver(), 5);
Expect(Core.Player.maxLevelPractice == 0 && Player.instance.dollars == 0, "a lost night brings nothing");
Expect(File.ReadLines(Path.Combine(Storage.Folder, "events.log")).Last().EndsWith($"EventLevelEnd Success=False Level={GMSExt.BeforeNights + NightShift.Stage}"), "and is noted");
Step(1);
Expect(Find("byHand") != null, "he is told what helps against hands");
Tap("btn_replay");
shooter = BeginNight();
var player = shooter.mCurPlayer!;
Expect(player is { curHp: 100, curRound: 0 }, "it begins anew");

// An empty clip under a pressed finger, and a pause while it is filled.
Press(320, 560);
Until(() => shooter.isFillingBullet, 10);
Step(.3);
Release();
Tap("btn_Pause");
Step(1);
float held = Time.Now;
var places = TargetManager.Instance(null)!.targets.Select(t => t.m_objShape.Position).ToList();
Step(3);
Expect(TargetManager.Instance(null)!.targets.Select(t => t.m_objShape.Position).SequenceEqual(places) && shooter.isFillingBullet, "a pause holds everybody");
Expect(Find("ShootQuit/panel/moon") != null && World.FindAny<PausePanelManager>() != null, "and has a face of its own at night");
Tap("on");
Until(() => !shooter.isFillingBullet, 4);
Expect(player.bulletsInClip == player.currClipCapcity, "it is full");
Press(320, 560);
Step(1);
int left = player.bulletsInClip;
Release();
Expect(left < player.currClipCapcity, "and fires again");
Tap("btnChange");
Until(() => shooter.isFillingBullet, 1);
Until(() => !shooter.isFillingBullet, 3);
Expect(player.bulletsInClip == player.currClipCapcity, "the button fills it, too");

// Whoever lets go and presses again while the last bullet leaves gets his full clip, too.
for (int later = 0; later < 16; later++)
{
    (player.bulletsInClip, player.curHp) = (1, player.MaxHp);
    Press(320, 560);
    Until(() => shooter.isFillingBullet, 2);
    for (int i = 0; i < later; i++) Step();
    Release();
    Step();
    Press(320, 560);
    Until(() => !shooter.isFillingBullet, 4);
    Release();
    Step(.5);
}

(player.curHp, player.headShot, player.halls) = (1, 3, 1.9f);
World.FindAny<PracticeShootView>()!.ShowCream();
Messenger.Broadcast(MsgType.HIT_PLAYER, 8, false);
Step(.5);
Key("Escape");
Step(1);
Expect(Find("ShootQuit/panel/moon") == null, "who has fallen can't pause");
Until(() => IsNightOver(), 5);
Step(1);
Expect(Find("byPie") != null && Find("byHand") == null, "and what helps against pies");
int paid = 3 * NightShift.PerHat + NightShift.Gold / 6;
Expect(Player.instance.dollars == paid && Find<Label>("hats")!.Text.Contains($"{3 * NightShift.PerHat}"), "the hats and the cleared hall are paid, and he is told so");
Expect(Find("hall1/check") != null && Find("hall2/check") == null, "he sees how far he got");
Tap("btn_replay");
BeginNight().mCurPlayer!.headShot = 2;
Tap("btn_Pause");
Step(1);
Expect(Find<Label>("hats")!.Text.Contains($"{2 * NightShift.PerHat}"), "a pause tells what hats have brought");
Tap("leave");
Until(() => Scenes.Current.Name == "Game", 8);
Expect(Player.instance.dollars == paid + 2 * NightShift.PerHat, "who leaves is paid for them, too");
Step(2);
LevelEntry.Enter(1);
Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 20);
shooter = World.FindAny<Shooter>()!;
Expect(shooter.mCurPlayer!.weapon!.id == Arsenal.FirstRifle && shooter.Go_Crosshair!.Name == "Crosshair(Clone)", "his rifle and its crosshair are back");
Expect(Sound.Channels[0].Clip?.Name.Contains("meadow") == true, $"and the meadow's tune, not {Sound.Channels[0].Clip?.Name}");
Key("Escape");
Step(1);
Expect(Find("ShootQuit/panel/on") != null && Find("ShootQuit/panel/moon") == null, "a level's pause has its own");
Tap("ShootQuit/panel/on");
