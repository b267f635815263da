// What others draw rewards from, and what companions add to it.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
var tables = DataManager.Instance.csvData!;

var drawn = UIManager.GetLuckyDrawList();
Expect(drawn.Exists(static w => w.weaponType == (int)Global.WeaponType.Shotgun), "pieces of a shotgun come also before he knows any");
Expect(drawn.Count > 0 && drawn.Select(w => w.orderNum).SequenceEqual(drawn.Select(w => w.orderNum).Order()), "weapons are drawn in their order");
Expect(!drawn.Exists(w => w.id is 31 or 11 or 7 || player.IsWeaponOwn(w.id)), "but not those that spots or levels bring, or that are there already");
player.SetWeaponOwn(drawn[0].id);
Expect(UIManager.GetLuckyDrawList().Count == drawn.Count - 1, "what the player gets is drawn no more");
Expect(UIManager.IsAdRewardWeapon(31) && UIManager.GetAdRewardUnlockCount(31) == 5, "five spots bring a weapon");
player.AddFragments(31, 37);
for (int show = 1; show < 5; show++) Expect(UIManager.CountAdReward() == 0 && UIManager.AdRewardCount == show, "pieces out of boxes make them no fewer");
Expect(player.GetFragmentCounts(31) == 37 && UIManager.CountAdReward() == 31 && player.IsWeaponOwn(31) && UIManager.AdRewardCount == 0, "and they bring no pieces, but the whole weapon");
player.SetDollars(0, "spent");

Expect(Payment.WithBonus(150) == 150, "nobody adds anything yet");
var mate = tables.GameMate.Find(m => m.mateSkillType == (int)Global.MateSkillType.AddGoldsOutput)!;
ABTestSelect.UnLockMate(mate.ID);
Expect(Payment.WithBonus(155) == 155 + (int)Math.Ceiling(155 * mate.skillResult), "a companion with all her things does, and rounds up");

int Shots() => PlayerInfo.CreateSimulate(Core.Player.param, tables.GetChallengeDataByID(1)!, global::GameType.TargetPractice, null).initedArrowCnt;
int shots = Shots();
var archer = tables.GameMate.Find(m => m.mateSkillType == (int)Global.MateSkillType.AddShootTimes)!;
ABTestSelect.UnLockMate(archer.ID);
Expect(Shots() == shots + (int)archer.skillResult, "another one brings a shot to every level");

Core.Player.maxlevel = 95;
UIManager.TempCoins = 70;
Tap("splash/enter");
Until(() => Scenes.Current.Name == "Game", 3);
Expect(new[] { 11, 7, 2, 16 }.All(player.IsWeaponOwn) && !player.IsWeaponOwn(25), "the next start brings the weapons of all levels that were won");
Expect(player.dollars == 70 && UIManager.TempCoins == 0, "and what was left to be paid");
