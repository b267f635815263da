using Engine;
using QVCore;

namespace vettle;

/// <summary>Makes good what earlier versions and interrupted levels have left in a save.</summary>
static class OldSaves
{
    const string MoneyKey = "MONETARY_SYSTEM_REAPLACE";
    const int DollarsPerCoin = 300;

    static readonly string[] earned = ["TEMP_COINS", "TEMP_DIAMONDS"];      // in a level that didn't end

    /// <summary>The weapons that levels bring, by the highest level that they ask for.</summary>
    static readonly (int Level, int Weapon)[] rewards =
    [
        (10, 11), (20, 7), (60, 2), (70, 16), (100, 25), (120, 17), (150, 22), (180, 24), (200, 32), (230, 21), (260, 29), (290, 33), (320, 34),
        (350, 36), (380, 30), (410, 26), (440, 39),
    ];

    static readonly int[] retired = [14, 27, 28, 37];

    public static void Mend(Player player)
    {
        if (!Settings.Has(MoneyKey))
        {
            if (player.coins > 0) player.SetDollars(player.dollars + player.coins * DollarsPerCoin, "old user gold");
            player.SetCoins(0);
            Settings.Set(MoneyKey, 1);
        }
        foreach (var (level, weapon) in rewards)
            if (Core.Player.maxlevel >= level && !player.IsWeaponOwn(weapon)) player.SetWeaponOwn(weapon);
        if (ContrastTest.IsWeaponLevelUp)
        {
            foreach (var type in (ReadOnlySpan<Global.WeaponType>)[Global.WeaponType.Riflt, Global.WeaponType.Shotgun])
                if (player.GetWeaponInUse(type) is var weapon && retired.Contains(weapon)) player.ReplaceWeaponInUse(type, weapon);
            player.ResetAdDayCount();
        }
        CreditEarned(player);
    }

    /// <summary>What was earned is the player's, though the level was cut short.</summary>
    static void CreditEarned(Player player)
    {
        int dollars = Settings.GetInt(earned[0]), diamonds = Settings.GetInt(earned[1]);
        if (dollars != 0) player.SetDollars(player.dollars + dollars, "handle temp currency");
        if (diamonds != 0) player.SetDiamonds(player.diamonds + diamonds);
        foreach (string key in earned) Settings.Delete(key);
    }
}
