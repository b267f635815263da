using Engine;

namespace vettle;

// What the player carries up the tower.
public sealed partial class DungonManager
{
    /// <summary>Bullets that a weapon has left. One that he doesn't carry has none.</summary>
    public static int BulletsOf(int weapon) =>
        Player.GetDungonBullets().TryGetValue(weapon, out int spent) ? Math.Clamp(DungonBulletPerGun - spent, 0, DungonBulletPerGun) : 0;

    /// <summary>The bullets of all weapons of a type that he carries.</summary>
    public static int BulletsLeft(Global.WeaponType type) => Carried(type).Sum(BulletsOf);

    /// <summary>No weapon has a bullet left.</summary>
    public static bool IsEmptyBullet() => Player.GetDungonBullets().Keys.All(static w => BulletsOf(w) == 0);

    /// <summary>A weapon has fired.</summary>
    public static void Spend(WeaponDefine weapon) => Storage.Together(() =>
    {
        if (!Player.GetDungonBullets().ContainsKey(weapon.id)) return;
        Player.SetDungonBullet(weapon.id, DungonBulletPerGun - Math.Max(BulletsOf(weapon.id) - 1, 0));
        if (weapon.weaponType == (int)Global.WeaponType.Riflt) Player.AddDungonCostSniperBulletCount();
        if (weapon.weaponType == (int)Global.WeaponType.Shotgun) Player.AddDungonCostShootgunBulletCount();
    });

    /// <summary>A little show has filled a weapon.</summary>
    public static void Fill(int weapon) => Storage.Together(() =>
    {
        Player.SetDungonBullet(weapon, 0);
        Player.SetDungonAdCount(Player.DungonAdCount + 1);
    });

    /// <summary>What he has taken in his hands for a type, or the best that he carries.</summary>
    public static int WeaponInUse(Global.WeaponType type)
    {
        int weapon = Player.GetDungonUsedWeapon(type);
        if (Player.GetDungonBullets().ContainsKey(weapon) && Tables.GetWeaponByid(weapon)?.weaponType == (int)type) return weapon;
        return GetTheBestWeapon(type) is > 0 and var best ? best : type == Global.WeaponType.Shotgun ? Arsenal.FirstShotgun : Arsenal.FirstRifle;
    }

    /// <summary>What he carries of a type, from the first on.</summary>
    public static IEnumerable<int> Carried(Global.WeaponType type) =>
        Player.GetDungonBullets().Keys.Where(w => Tables.GetWeaponByid(w)?.weaponType == (int)type).Order();

    /// <summary>What goes on when one is empty: the best that has some bullets, or else the fullest; 0 when there is none.</summary>
    public static int GetTheBestWeapon(Global.WeaponType type)
    {
        const int Some = 3;
        int[] loaded = [.. Carried(type).Where(static w => BulletsOf(w) > 0).OrderByDescending(static w => Tables.GetWeaponByid(w)!.orderNum)];
        return Array.Find(loaded, static w => BulletsOf(w) > Some) is > 0 and var best ? best : loaded.OrderByDescending(BulletsOf).FirstOrDefault();
    }

    // ---------------------------------------------------------------- factories

    /// <summary>A factory has something to lend.</summary>
    public static bool HasOffer(int cellInfoID) => PreRewardWeapons(Player.GetGunFactoryContents(cellInfoID)).Count > 0 || Others().Any();

    /// <summary>What a factory lends. It keeps its offer, less what the player has got since.</summary>
    public static List<WeaponDefine> GetRewardWeapons(int cellInfoID)
    {
        var kept = PreRewardWeapons(Player.GetGunFactoryContents(cellInfoID));
        if (kept.Count > 0) return kept;
        var drawn = RandomRewardWeapons();
        Player.SetGunFactoryContents(cellInfoID, string.Join(':', drawn.Select(static w => w.id)));
        return drawn;
    }

    static List<WeaponDefine> PreRewardWeapons(string text) =>
        [.. text.Split(':').Select(static id => int.TryParse(id, out int weapon) && !Player.IsWeaponOwn(weapon) ? Tables.GetWeaponByid(weapon) : null).OfType<WeaponDefine>()];

    /// <summary>Weapons of the arsenal that he doesn't carry.</summary>
    static IEnumerable<WeaponDefine> Others() => Tables.Weapon.Where(static w =>
        w is { isCommon: > 0, weaponType: (int)Global.WeaponType.Riflt or (int)Global.WeaponType.Shotgun } &&
        Player.weapons.ContainsKey(w.id) && !Player.GetDungonBullets().ContainsKey(w.id));

    /// <summary>Up to two rifles and two shotguns.</summary>
    static List<WeaponDefine> RandomRewardWeapons() =>
        [.. Others().GroupBy(static w => w.weaponType).OrderBy(static kind => kind.Key).SelectMany(static kind => Draw([.. kind]))];

    static IEnumerable<WeaponDefine> Draw(List<WeaponDefine> weapons)
    {
        for (int i = 0; i < DungonGunFactoryPerKind && weapons.Count > 0; i++)
        {
            var drawn = weapons[Chance.Below(weapons.Count)];
            weapons.Remove(drawn);
            yield return drawn;
        }
    }
}
