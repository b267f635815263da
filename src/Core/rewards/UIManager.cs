using System.Numerics;
using Engine;
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

/// <summary>What screens share about rewards and money.</summary>
public static partial class UIManager
{
    const string CoinsKey = "TEMP_COINS", DiamondsKey = "TEMP_DIAMONDS";

    static readonly int[] guideVersionCfg = [1, 4];

    /// <summary>The game takes new players by the hand.</summary>
    public static bool isGuideVersion => ContrastTest.IsOpenGuide;

    /// <summary>Whether somebody explains a level: once, to who has not won it.</summary>
    public static bool ExecuteGuideAni(int lv) => isGuideVersion && guideVersionCfg.Contains(lv) && Core.Player.maxlevel < lv && !Player.guideLVs.Contains(lv);

    /// <summary>Whether a level shows how long the rifle takes to come up.</summary>
    public static bool showPrepareProgress(int lv) => isGuideVersion && lv < 4;

    /// <summary>On some levels a target brings the crown, and all crowns have a panel of their own.</summary>
    public static bool isNewCrownSettle => ContrastTest.Has(ContrastTest.CROWN_TARGET);

    /// <summary>Whether the targets of a level blink at its start.</summary>
    public static bool openTargetFlash(int level) => isGuideVersion && level <= 10;

    /// <summary>Coins of the last level. They reach the save when the player is back in the menu, or at the next start.</summary>
    public static int TempCoins
    {
        get => Settings.GetInt(CoinsKey);
        set => Settings.Set(CoinsKey, value);
    }

    public static int TempDiamonds
    {
        get => Settings.GetInt(DiamondsKey);
        set => Settings.Set(DiamondsKey, value);
    }

    /// <summary>Weapons that were offered for sale in this run.</summary>
    public static HashSet<int> shownWeapons { get; } = [];

    /// <summary>Items that come along into the next level. Who starts it again has them again, until it is decided.</summary>
    public static List<int> ChosenItems { get; } = [];

    /// <summary>What a player may take into a level.</summary>
    public static List<int> ItemsFor(LevelDefine level) => ContrastTest.IsUseLevelItem ? level.requireItems : [];

    /// <summary>The first level with items explains them to who hasn't won it: if he has none of the first kind, he gets some. False everywhere else.</summary>
    public static bool ExplainItems(LevelDefine level)
    {
        const int Gift = 2;
        if (level.ID != Openings.Items || Openings.IsWon(Openings.Items) || ItemsFor(level) is not [var first, ..]) return false;
        if (Player.GetLevelItemCountByID(first) == 0) Player.AddLevelItem(first, Gift);
        return true;
    }

    /// <summary>A little show has brought an item.</summary>
    public static void GiveItem(LevelItemDefine item) => Player.AddLevelItem(item.ID, 1);

    /// <summary>Puts aside what a battle has brought, as soon as it is decided: nothing that happens later can take it from the player.</summary>
    public static void Earn(PlayerShootParam result)
    {
        TempCoins += result.goldItemRate * Payment.Of(result);
        TempDiamonds += Payment.DiamondsOf(result);
    }

    /// <summary>Gives the player what he has earned, once.</summary>
    public static void HandleTempCurrency() => Storage.Together(static () =>
    {
        if (TempCoins != 0) Player.SetDollars(Player.dollars + TempCoins, "handle temp currency");
        if (TempDiamonds != 0) Player.SetDiamonds(Player.diamonds + TempDiamonds);
        OnClearCurrency();
    });

    /// <summary>Forgets coins and diamonds on their way.</summary>
    public static void OnClearCurrency()
    {
        Settings.Delete(DiamondsKey);
        Settings.Delete(CoinsKey);
    }
}
