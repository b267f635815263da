using Engine;
using vettle;

/// <summary>The bullets that a weapon has in stock. They come back by themselves, whether the game runs or not, or all at once for coins.</summary>
public static class BulletStock
{
    const int WholeStock = 3000;                // coins

    static int Now => QV.Util.Utils.GetCurrentTimeUnix();

    /// <summary>Seconds that a bullet takes.</summary>
    public static float Interval(WeaponDefine weapon) => 60 / weapon.restoreSpeed;

    /// <summary>What is there now, with all that has come back. A part of the time for the next one counts.</summary>
    public static int Count(WeaponDefine weapon)
    {
        var player = Player.instance;
        int count = player.GetWeaponBulletCount(weapon.id);
        if (count >= weapon.bulletLimit) return count;
        int now = Now, since = player.GetRestoreTimestamp(weapon.id);
        if (since > now)
        {
            Log.Once($"The bullets of weapon {weapon.id} were counted in the future.");
            player.OnBulletsRestore(weapon.id, since = now);
        }
        float passed = now - since, interval = Interval(weapon);
        if (passed < interval) return count;
        Fill(weapon, (int)Math.Min(count + passed / interval, weapon.bulletLimit), now - (int)(passed % interval));
        return player.GetWeaponBulletCount(weapon.id);
    }

    /// <summary>Seconds until the next one.</summary>
    public static int SecondsLeft(WeaponDefine weapon) => Math.Max(Player.instance.GetRestoreTimestamp(weapon.id) + (int)Interval(weapon) - Now, 0);

    public static int Missing(WeaponDefine weapon) => weapon.bulletLimit - Player.instance.GetWeaponBulletCount(weapon.id);

    public static int Price(WeaponDefine weapon) => Missing(weapon) * (WholeStock / weapon.bulletLimit);

    /// <summary>Fills a weapon for coins; false when there are too few.</summary>
    public static bool Buy(WeaponDefine weapon)
    {
        int price = Price(weapon), left = Player.instance.dollars - price;
        if (left < 0) return false;
        Storage.Together(() =>
        {
            Player.instance.SetDollars(left, "buy bullet");
            Fill(weapon, weapon.bulletLimit, Now);
        });
        return true;
    }

    static void Fill(WeaponDefine weapon, int count, int since) => Storage.Together(() =>
    {
        Player.instance.SetWeaponBulletCount(weapon.id, count);
        Player.instance.OnBulletsRestore(weapon.id, since);
    });
}
