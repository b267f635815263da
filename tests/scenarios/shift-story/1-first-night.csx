// By mouse alone from the title to the box of coins: the first gun is bought, three rooms are cleared, and the lobby is there again.
#load "../../shift.csx"
using QVCore;
using vettle;
using vettle.data;

const int Price = 3000, Organ = 35;

ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 5);
var player = Player.instance;
Core.Player.maxlevel = 12;
player.SetDollars(Price, "test");
Step(1);
Tap("splash/enter");
Until(() => Find("btnNight") != null, 8);
Step(1);
Tap("btnNight");
Until(static () => World.FindAny<PracticeMainPanel>() != null, 8);
Step(1);
Shot("lobby");
Tap("arrowRight");
Step(.5);
Tap("btnPurchase");
Step(1);
Shot("bought");
Expect(player is { dollars: 0, GetWeaponState: WeaponState.Own } && player.CombatGun == Organ, "the gun is his, and the coins are gone");
Tap("btnContinue");
Step(.5);
Tap("btnEnter");
var shooter = BeginNight();
Expect(shooter.mCurPlayer!.weapon!.id == Organ, "he holds it");
foreach (double seconds in new[] { 1, .2 })
{
    Press(Middle, Height);
    Step(seconds);
    Release();
    Step(.1);
    Expect(AlertTips.IsShown == seconds < 1, "who only taps is told to keep pressing, and nobody else");
}
int wave = -1;
float seen = 0;
Fight(shooter, 300, () =>
{
    if (shooter.mCurPlayer!.curRound != wave) (wave, seen) = (shooter.mCurPlayer.curRound, Time.Now + 6);
    if (Time.Now < seen) return;
    seen = float.PositiveInfinity;
    Expect(BattleRoomManager.Instance.curRoomIndex == wave / 2, "each room has two waves");
    Shot($"wave{wave}");
});
Expect(wave == 5, "there were three rooms");
Step(2);
Shot("box");
Tap("btnGet");
Until(static () => World.FindAny<PracticeMainPanel>() != null, 8);
Step(1);
Shot("lobby-after");
Expect(player.dollars == NightShift.Earned && player.GetMaxOrderId == 2 && player.CombatGun == Organ && Core.Player.maxLevelPractice == 1, "coins, gun and night are noted");
Expect(Find<Label>("curLevel")!.Text == "2", "and the second night is next");
