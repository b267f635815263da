using Engine;
using vettle;

/// <summary>What kind of thing the player has got: it says where that lives.</summary>
public enum GetItemType { AddBullet, AddMateEquipment, AddWeaponEquipment, AddLevelItem, Other }

/// <summary>Something that the player has got and not yet seen on the map.</summary>
public sealed record UIGetItem(int itemId, int count, GetItemType type);

// What the menu remembers from one visit to the next.
public static partial class UIManager
{
    /// <summary>Where the menu opens when its scene comes next.</summary>
    public static UIBtnType preBtnType
    {
        get => Homecoming.Now.Tab;
        set => Homecoming.Now.Tab = value;
    }

    /// <summary>The player's own weapon while a lent one is in its place; 0 for none.</summary>
    public static int CurrUseWeapon
    {
        get => Settings.GetInt("ARMED_WEAPON");
        set => Settings.Set("ARMED_WEAPON", value);
    }

    /// <summary>Puts the weapon that a level's draw has won into the place of the player's own, which is noted first. The draw is used up by that.</summary>
    public static void TakeDrawnWeapon(int weapon, int level) => Storage.Together(() =>
    {
        if (CurrUseWeapon == 0) CurrUseWeapon = Player.GetWeaponInUse((Global.WeaponType)Tables.GetWeaponByid(weapon)!.weaponType);
        Player.SetWeaponInUse(weapon);
        RewardRandomInfo.Reset(level);
    });

    /// <summary>The level is over, whether the game has seen its end or not: the player has his own weapon again.</summary>
    public static void GiveWeaponBack()
    {
        if (CurrUseWeapon != 0) Storage.Together(static () =>
        {
            Player.SetWeaponInUse(CurrUseWeapon);
            CurrUseWeapon = 0;
        });
    }

    /// <summary>Something was earned and isn't in the purse yet.</summary>
    public static bool HasTempCurrency => TempCoins != 0 || TempDiamonds != 0;

    /// <summary>Parachutes that came down today.</summary>
    public static int RewardExhibitionCount
    {
        get => Today.IsIn("CURRDATATIME") ? Settings.GetInt("PARACHUTES") : 0;
        set
        {
            Settings.Set("CURRDATATIME", Today.Text);
            Settings.Set("PARACHUTES", value);
        }
    }

    /// <summary>The card that is about to open by itself.</summary>
    public static Delay? cor { get; set; }

    /// <summary>It doesn't open: the player has chosen something else.</summary>
    public static void CancelCurrCoroutine()
    {
        cor?.Cancel();
        cor = null;
    }

    /// <summary>Things won, by their number: of two with the same one the first is shown.</summary>
    public static Dictionary<int, UIGetItem> UIGetItems { get; } = [];

    /// <summary>Called once, when they have been shown.</summary>
    public static Action? OnItemGetComplete { get; set; }

    public static void AddGetItem(int count, int itemId, int type)
    {
        if (vettle.ContrastTest.AddGameMate) UIGetItems.TryAdd(itemId, new(itemId, count, (GetItemType)type));
    }

    /// <summary>A screen of its own has shown a thing: the map only does so once more if the player meets a friend by it, or if from now on she helps him.</summary>
    public static void HasSeenItem(int id)
    {
        if (!UIGetItems.TryGetValue(id, out var item)) return;
        var friend = item.type == GetItemType.AddMateEquipment ? Player.WearerOf(id) : null;
        if (friend == null || !IsMetBy(friend, item.count) && !Player.IsComplete(friend)) UIGetItems.Remove(id);
    }

    /// <summary>These pieces of clothes are the first ones of a friend.</summary>
    public static bool IsMetBy(GameMateDefine friend, int pieces) => friend.equipments.Sum(Player.GetEquipmentFragments) <= pieces;

    public static void OnItemsGetComplete()
    {
        var then = OnItemGetComplete;
        OnItemGetComplete = null;
        then?.Invoke();
    }
}
