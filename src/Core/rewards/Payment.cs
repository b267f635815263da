using Engine;
using QV.Data;
using vettle;

/// <summary>What a level pays. Panels show it, and <see cref="UIManager.Earn"/> puts it aside.</summary>
public static class Payment
{
    /// <summary>How many times the coins a spot makes of a medal's, and of those of a timed level or a parachute.</summary>
    public const int MedalWithSpot = 2, CoinsWithSpot = 4;

    const int GoldTalent = 5;

    /// <summary>What a battle has brought, before items and draws multiply it.</summary>
    public static int Of(PlayerShootParam result) => result.getCurrencies is { Count: > 0 } ? OfTargets(result) : OfMedal(result.phase);

    /// <summary>What a medal of the level just played pays.</summary>
    public static int OfMedal(ShootPhase medal)
    {
        if (DataManager.Instance.csvData?.GetLevelByID(QVCore.Core.Player.param.choosenFieldID) is not { } level) return 0;
        return medal switch
        {
            ShootPhase.Copper => level.coinsStar1,
            ShootPhase.Silver => level.coinsStar1 + level.coinsStar2,
            ShootPhase.Gold or ShootPhase.Crown => level.AllCoins,
            _ => 0,
        };
    }

    /// <summary>What the targets of a timed level have paid.</summary>
    public static int OfTargets(PlayerShootParam result) =>
        WithBonus(result.getCurrencies!.Where(static c => c.type == Global.CurrencyType.Dollar).Sum(static c => c.value));

    /// <summary>Diamonds that they have paid. Only an item or a draw makes more of them.</summary>
    public static int DiamondsOf(PlayerShootParam result) =>
        result.goldItemRate * (result.getCurrencies?.Where(static c => c.type == Global.CurrencyType.Diamond).Sum(static c => c.value) ?? 0);

    /// <summary>Puts aside what a spot adds to the coins of a level.</summary>
    public static void AddForSpot(int coins, int times) => UIManager.TempCoins += coins * (times - 1);

    /// <summary>A spot makes more of a heap of coins, which lies aside with those of its level, or in the purse. Some weapons cost such spots.</summary>
    public static void AddToHeap(int coins, bool isInPurse) => Storage.Together(() =>
    {
        if (isInPurse) Give(coins * (CoinsWithSpot - 1), "parachute");
        else AddForSpot(coins, CoinsWithSpot);
        Player.instance.SetRewardAdViews(Player.instance.rewardAdViews + 1);
    });

    /// <summary>Coins that nobody had to shoot for are in the purse at once.</summary>
    public static void Give(int coins, string reason) => Player.instance.SetDollars(Player.instance.dollars + coins, reason);

    /// <summary>The player can pay a weapon, in the money that its row asks for, or a step of his own, which costs coins.</summary>
    public static bool CanBuy(WeaponDefine weapon) => weapon.price <= (Player.instance.IsWeaponOwn(weapon.id) ? Player.instance.dollars : (Global.CurrencyType)weapon.currentcyType switch
    {
        Global.CurrencyType.Diamond => Player.instance.diamonds,
        Global.CurrencyType.RewardAdView => Player.instance.rewardAdViews,
        _ => Player.instance.dollars,
    });

    /// <summary>The player pays a weapon, and has it. Little shows are counted, not spent.</summary>
    public static void Buy(WeaponDefine weapon, string reason = "weapon") => Storage.Together(() =>
    {
        if (weapon.currentcyType == (int)Global.CurrencyType.Diamond) Player.instance.SetDiamonds(Player.instance.diamonds - weapon.price);
        else if (weapon.currentcyType != (int)Global.CurrencyType.RewardAdView) Player.instance.SetDollars(Player.instance.dollars - weapon.price, reason);
        Player.instance.SetWeaponOwn(weapon.id);
    });

    /// <summary>A weapon could be the player's, but he hasn't paid for it yet.</summary>
    public static bool IsForSale(WeaponDefine weapon) => Player.instance.weapons.GetValueOrDefault(weapon.id) == vettle.data.WeaponState.InStock;

    /// <summary>The player pays one step for a weapon of his: it costs what the weapon costs. False, and nothing happens, when he can't or nothing is left.</summary>
    public static bool Improve(WeaponDefine weapon) =>
        CanBuy(weapon) && Improve(weapon, () => Player.instance.SetDollars(Player.instance.dollars - weapon.price, "UpdateAttributeEvent"));

    /// <summary>How many coins he lacks for a step of the weapon in use; none when it has all of them.</summary>
    public static int? MissingFor(Global.WeaponType type) =>
        ContrastTest.IsWeaponLevelUp && DataManager.Instance.csvData?.GetWeaponByid(Player.instance.GetWeaponInUse(type)) is { } weapon && Player.instance.CanImprove(weapon.id)
            ? Math.Max(0, weapon.price - Player.instance.dollars - UIManager.TempCoins) : null;

    /// <summary>Steps of a weapon are gone, and he has their coins.</summary>
    public static void PayBack(WeaponDefine weapon, int steps) => Give(steps * weapon.price, "steps that are gone");

    /// <summary>From some level on a little show can pay a step for who is short of money, a few times a day.</summary>
    public static bool CanImproveForShow(WeaponDefine weapon)
    {
        return Openings.IsWon(Openings.StepsForShows) && Player.instance.GetAdDayCount() > 0 && Player.instance.CanImprove(weapon.id);
    }

    /// <summary>The show was seen. False when there is nothing left to improve.</summary>
    public static bool ImproveForShow(WeaponDefine weapon) => Improve(weapon, Player.instance.ReduceAdDayCount);

    static bool Improve(WeaponDefine weapon, Action pay)
    {
        if (!Player.instance.CanImprove(weapon.id)) return false;
        Storage.Together(() =>
        {
            pay();
            Player.instance.Improve(weapon.id);
        });
        return true;
    }

    /// <summary>The companion who knows about money adds her share, and then the talent adds its own to that.</summary>
    public static int WithBonus(int dollars)
    {
        if (UIManager.GetGameMateBySkillType(Global.MateSkillType.AddGoldsOutput) is { } mate)
            dollars += (int)MathF.Ceiling(mate.skillResult * dollars);
        int level = ContrastTest.AddDungeonExpedition ? Player.instance.GetTalentSkills(GoldTalent) : 0;
        if (level > 0 && DataManager.Instance.csvData?.GetTalentByID(GoldTalent) is { } talent)
            dollars += (int)MathF.Ceiling(dollars * level * talent.increaseParam * .01f);
        return dollars;
    }
}
