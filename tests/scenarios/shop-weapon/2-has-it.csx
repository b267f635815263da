// Thrown out after the second show, he goes on with the third. After the fifth the rifle is his, everywhere and at once.
#load "../../gold.csx"
#load "../../map.csx"
using QVCore;
using vettle;

Clock("2026-03-01T10:05");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
OpenWeapon();
Expect(Find<Label>("prgsText")!.Text == "2/5" && Player.instance.dollars == 1000, "what he has seen counts");
for (int show = 3; show <= 5; show++)
{
    Until(() => Find("btnAd") != null, 10.5);
    See(show);
    if (show == 3) Clock("2026-02-01T11:00");           // a wrong clock doesn't lock it for ever
}
Expect(Player.instance.IsWeaponOwn(31), "the rifle is his");
Key("Escape");                                          // he can't wait
Step();
Expect(Find("purchase") != null || World.FindAny<PurchaseSuccess>() != null, "he sees it first");
Until(() => Find("purchase") != null, 8);
Step(1);
Tap("purchase");
Until(() => World.FindAny<GameView>() != null, 3);
Step(.5);
Expect(Find("btnAdReward") == null, "there is nothing more to be had");
Expect(TreaseureManager.GetFirstTreasure()!.gunID != 31, "stars go for something else");
Tap("BtnWeapon");
Step(.5);
Expect(World.FindAny<WeaponLarge>() is { CurrentData.id: 31, equipedObj.IsShown: true }, "the workshop has it in use");
Tap("BtnTargetPractice");
Enter(12);
Until(() => World.FindAny<Shooter>()?.mCurPlayer?.weapon?.id == 31, 20);
