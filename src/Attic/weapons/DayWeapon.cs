using Engine;
using vettle;

/// <summary>One weapon a day that a little show brings nearer, ten days in all. What was begun goes first, so that something gets whole.</summary>
public static class DayWeapon
{
    const int totalAdCount = 10, Pieces = 10;
    const string DAY_WEAPON_AD = "DAY_WEAPON_AD";               // the day whose show was seen

    static Player Player => Player.instance;

    static int Missing(WeaponDefine weapon) => weapon.maxFragmentCount - Player.GetFragmentCounts(weapon.id);

    static bool IsWanted(WeaponDefine weapon) => Missing(weapon) > 0 && !UIManager.IsAdRewardWeapon(weapon.id) &&
        Player.weapons.GetValueOrDefault(weapon.id) == vettle.data.WeaponState.Inactive;

    /// <summary>The weapon of today, drawn when somebody asks for the first time; -1 when there is none, or its show was seen.</summary>
    public static int CheckRandomAd()
    {
        if (Player.WatchedAdCount >= totalAdCount || Today.IsIn(DAY_WEAPON_AD)) return -1;
        int drawn = Player.GetDayAdsWeapon(Today.Text);
        if (drawn > 0 && TableData.Now.GetWeaponByid(drawn) is { } weapon && IsWanted(weapon)) return drawn;
        var list = WeaponShowContrl.Of(Global.WeaponType.Riflt).Concat(WeaponShowContrl.Of(Global.WeaponType.Shotgun)).Where(IsWanted).ToList();
        if (list.Count == 0) return -1;
        int most = list.Max(static w => Player.GetFragmentCounts(w.id));
        list.RemoveAll(w => Player.GetFragmentCounts(w.id) < most);
        int id = list[Chance.Below(list.Count)].id;
        Player.SetDayAdWeapon(Today.Text, id);
        return id;
    }

    /// <summary>Ten pieces, or all that are missing.</summary>
    public static int PiecesOf(WeaponDefine weapon) => Math.Min(Missing(weapon), Pieces);

    /// <summary>The show was seen: its pieces are the player's, and tomorrow there is another one.</summary>
    public static void Take(WeaponDefine weapon) => Storage.Together(() =>
    {
        Player.SetFragmentCounts(weapon.id, Player.GetFragmentCounts(weapon.id) + PiecesOf(weapon));
        Player.SetBpAdCount(Player.WatchedAdCount + 1);
        Settings.Set(DAY_WEAPON_AD, Today.Text);
    });
}
