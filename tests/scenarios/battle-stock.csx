// Bullets come back by the clock on the wall, and whoever can't pay for them keeps what he has.
using vettle;

const int Rifle = 1;
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var (save, weapon) = (Player.instance, DataManager.Instance.csvData!.GetWeaponByid(Rifle)!);
(weapon.bulletLimit, weapon.restoreSpeed) = (10, 2);            // one in 30 seconds

foreach (var (count, ago, now, next) in new[] { (3, 95, 6, 25), (0, 20, 0, 10), (0, -100, 0, 30), (9, 61, 10, 0), (2, 1_000_000, 10, 0) })
{
    Clock("2026-03-01T10:00");
    save.SetWeaponBulletCount(Rifle, count);
    save.OnBulletsRestore(Rifle, QV.Util.Utils.GetCurrentTimeUnix() - ago);
    Expect(BulletStock.Count(weapon) == now, $"{count} bullets are {now} after {ago} seconds, not {BulletStock.Count(weapon)}");
    Expect(now == weapon.bulletLimit || BulletStock.SecondsLeft(weapon) == next, $"the next one comes after {next} seconds, not {BulletStock.SecondsLeft(weapon)}");
}

save.SetWeaponBulletCount(Rifle, 1);
Expect(BulletStock.Price(weapon) == 2700, "nine of ten bullets cost 2700 coins");
foreach (var (coins, isBought) in new[] { (2699, false), (2701, true) })
{
    save.SetDollars(coins, "test");
    Expect(BulletStock.Buy(weapon) == isBought && save.dollars == (isBought ? 1 : coins) && save.IsFullBullets(Rifle) == isBought, $"with {coins} coins");
}
