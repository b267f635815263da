using Engine;
using QVCore;

namespace vettle;

/// <summary>Makes good what earlier versions and interrupted levels have left in a save.</summary>
static class OldSaves
{
    const string MoneyKey = "MONETARY_SYSTEM_REAPLACE";
    const int DollarsPerCoin = 300;

    static readonly int[] retired = [14, 27, 28, 37];

    public static void Mend(Player player)
    {
        if (!Settings.Has(MoneyKey))
        {
            if (player.coins > 0) player.SetDollars(player.dollars + player.coins * DollarsPerCoin, "old user gold");
            player.SetCoins(0);
            Settings.Set(MoneyKey, 1);
        }
        UIManager.GiveWeaponBack();             // before a new one comes, which is in use from then on
        Prizes.PayOwed();
        UIManager.GiveEarnedWeapons(Core.Player.maxlevel);
        UIManager.BringPiecesOfOldShows();
        if (ContrastTest.IsWeaponLevelUp)
        {
            foreach (var type in (ReadOnlySpan<Global.WeaponType>)[Global.WeaponType.Riflt, Global.WeaponType.Shotgun])
                if (player.GetWeaponInUse(type) is > 0 and var weapon && (retired.Contains(weapon) || DataManager.Instance.csvData!.GetWeaponByid(weapon) == null))
                    player.ReplaceWeaponInUse(type, weapon);
            player.ResetAdDayCount();
        }
        UIManager.HandleTempCurrency();         // what was earned is the player's, though the program has ended before he was paid
    }
}
