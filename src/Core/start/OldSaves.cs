using Engine;
using QVCore;

namespace vettle;

/// <summary>Makes good what earlier versions and interrupted levels have left in a save.</summary>
public static class OldSaves
{
    const string MoneyKey = "MONETARY_SYSTEM_REAPLACE";
    const int DollarsPerCoin = 300, Worth = 3, MoneyNow = 2;

    static readonly int[] retired = [14, 27, 28, 37];

    /// <summary>
    /// Two kinds of coins became one, and later everything paid and cost three times as much: so he has three times as many. Earlier versions noted
    /// that in the settings alone; where these are missing, only coins of the first kind tell how old a save is.
    /// </summary>
    public static void MendMoney(Player player)
    {
        if (player.MoneySystem >= MoneyNow) return;
        int known = Math.Max(player.MoneySystem, Settings.GetInt(MoneyKey, player.coins > 0 ? 0 : MoneyNow));
        if (known < MoneyNow)
        {
            UIManager.HandleTempCurrency();
            long dollars = player.dollars;
            if (known == 0) dollars += (long)player.coins * DollarsPerCoin;
            player.SetCoins(0);
            player.SetDollars((int)Math.Min(dollars * Worth, int.MaxValue), "old user gold");
            Prizes.RaiseOwed(Worth);
        }
        player.SetMoneySystem(MoneyNow);
        Settings.Set(MoneyKey, MoneyNow);
    }

    /// <summary>A weapon that has fewer steps than it had gives back what the others cost, in the coins of today.</summary>
    public static void PayBackSteps(Player player)
    {
        foreach (var (weapon, steps) in player.MendUpgrades()) Payment.PayBack(weapon, steps);
    }

    public static void Mend(Player player)
    {
        UIManager.GiveWeaponBack();             // before a new one comes, which is in use from then on
        Prizes.PayOwed();
        UIManager.GiveEarnedWeapons(Core.Player.maxlevel);
        foreach (var weapon in TableData.Now.Weapon)            // one that takes fewer pieces than it did may be whole by now
            if (player.weapons.GetValueOrDefault(weapon.id) == vettle.data.WeaponState.Inactive && player.GetFragmentCounts(weapon.id) is > 0 and var pieces && pieces >= weapon.maxFragmentCount)
                player.AddFragments(weapon.id, 0);
        if (ContrastTest.IsWeaponLevelUp)
            foreach (var type in (ReadOnlySpan<Global.WeaponType>)[Global.WeaponType.Riflt, Global.WeaponType.Shotgun])
                if (player.GetWeaponInUse(type) is > 0 and var weapon && (retired.Contains(weapon) || TableData.Now.GetWeaponByid(weapon) == null))
                    player.ReplaceWeaponInUse(type, weapon);
        player.ResetAdDayCount();
        UIManager.HandleTempCurrency();         // what was earned is the player's, though the program has ended before he was paid
    }
}
