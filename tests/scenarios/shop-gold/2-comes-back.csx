// He was thrown out right after the show. All of it is there, once, and the heap still waits.
#load "../../gold.csx"
using Tool;
using vettle;

Clock(Kept<string>("time")!);
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
OpenGold();
int purse = Kept<int>("purse");
Expect(Player.instance.dollars == purse && !UIManager.HasTempCurrency, $"he had {purse} coins, and has {Player.instance.dollars}");
Expect(Player.instance.GetAdsDayUse(DayKey.GetGoldAD) == 19 && Find("childAD") == null && Find("childFree") != null, "one heap waits, the other is ready");
