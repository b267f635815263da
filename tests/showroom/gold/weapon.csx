// The weapon for little shows in its states: alone as the game has it, and with three more, as without steps for weapons.
#load "../../gold.csx"
using QVCore;
using vettle;

Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 20;
Scenes.Load("Game");
OpenWeapon();
Look("start", 1.6);
Tap("btnTip");
Ad("none");
Step();
Tap("btnAd");
Look("asks", .5);
Ad("earned");
Until(() => World.FindAny<Spot>() != null, 3);
Look("show", 3.4);
Until(() => World.FindAny<Spot>() == null, 5);
Look("leaps", .6);
Look("short-pause", 2);
Key("Escape");

ContrastTest.Turn(ContrastTest.WEAPON_LEVEL_UP, false);
Until(() => World.FindAny<UIBookMarkPanel>() != null, 2);
Player.instance.SetWeaponOwn(31);
Scenes.Load("Game");
OpenWeapon();
Until(() => Find("btnAd") != null, 10);
Look("several", 1);
Tap("btnRight");
Look("several-locked", 1);
Settings.Set("AD_REWARD_COUNT", 7);
Tap("btnAd");
Until(() => Find("purchase") != null, 15);
Look("earned", 1);
Tap("btnClose");
Look("long-pause", 1.5);

void Look(string state, double after)
{
    Step(after);
    Shot("weapon-" + state);
}
