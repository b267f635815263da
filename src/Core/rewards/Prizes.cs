using Engine;
using vettle;
using vettle.data;

public enum RewardItemType { None, Dollars, WeaponFagments, MateFragments, LevelItem, TalentPoints }

/// <summary>A prize: how many of what. Money has a number too, by which its cards are told apart.</summary>
public readonly record struct RewardItemData(RewardItemType Type, int Count, int Id)
{
    public Sprite? Picture => Type switch
    {
        RewardItemType.WeaponFagments => Tables.GetWeaponByid(Id)?.Picture,
        RewardItemType.MateFragments => Named(Tables.GetMateEquipmentByID(Id)?.iconName),
        RewardItemType.LevelItem => Named(Tables.GetLevelItemByID(Id)?.itemIcon),
        RewardItemType.TalentPoints => Named("talent-point"),
        _ => Named("coin"),
    };

    public string Name => Type switch
    {
        RewardItemType.WeaponFagments when Tables.GetWeaponByid(Id) is { } weapon => Words.Of(weapon.name),
        RewardItemType.MateFragments when Tables.GetMateEquipmentByID(Id) is { } piece => Global.GetLanguage(piece.name),
        RewardItemType.LevelItem when Tables.GetLevelItemByID(Id) is { } item => Global.GetLanguage(item.itemName),
        RewardItemType.TalentPoints => Words.Of("Talent points"),
        _ => Words.Of("Coins"),
    };

    /// <summary>Stands beside the count of what comes in pieces.</summary>
    public Sprite? PieceSign => Type is RewardItemType.WeaponFagments or RewardItemType.MateFragments ? Named("mate/fragment") : null;

    /// <summary>How many pieces the player has, and how many make the thing whole. What doesn't come in pieces has none.</summary>
    public (int Have, int Of) Pieces => Type switch
    {
        RewardItemType.WeaponFagments when Tables.GetWeaponByid(Id) is { } weapon => (Player.instance.GetFragmentCounts(Id), weapon.maxFragmentCount),
        RewardItemType.MateFragments when Tables.GetMateEquipmentByID(Id) is { } piece => (Player.instance.GetEquipmentFragments(Id), piece.maxFragmentCount),
        _ => default,
    };

    /// <summary>Money always does; of anything else there must be a row.</summary>
    public bool Exists => Type switch
    {
        RewardItemType.WeaponFagments => Tables.GetWeaponByid(Id) != null,
        RewardItemType.MateFragments => Tables.GetMateEquipmentByID(Id) != null,
        RewardItemType.LevelItem => Tables.GetLevelItemByID(Id) != null,
        _ => true,
    };

    static TableData Tables => TableData.Now;

    static Sprite? Named(string? name) => name == null ? null : Resources.Load<Sprite>(name);
}

/// <summary>
/// What the player has won and not yet taken. It is owed from the moment it is drawn, so whatever happens to the program, he gets it, once.
/// </summary>
public static class Prizes
{
    const string Key = "OWED_PRIZES";

    static Player Player => Player.instance;

    static IEnumerable<RewardItemData> Owed
    {
        get
        {
            foreach (string prize in Settings.GetText(Key).Split(' ', StringSplitOptions.RemoveEmptyEntries))
                if (prize.Split(':') is [var type, var count, var id] && int.TryParse(type, out int t) && int.TryParse(count, out int c) && int.TryParse(id, out int i))
                    yield return new((RewardItemType)t, c, i);
        }
        set => Settings.Set(Key, string.Join(' ', value.Select(static p => $"{(int)p.Type}:{p.Count}:{p.Id}")));
    }

    public static void Owe(IEnumerable<RewardItemData> prizes) => Owed = [.. Owed, .. prizes];

    /// <summary>An older save counted in coins that were worth so many of today's.</summary>
    public static void RaiseOwed(int times)
    {
        if (Owed.Any()) Owed = [.. Owed.Select(p => p.Type == RewardItemType.Dollars ? p with { Count = p.Count * times } : p)];
    }

    /// <summary>Gives the player a prize that he is owed. True when that made a weapon whole, which waits for its price then.</summary>
    public static bool Pay(RewardItemData prize)
    {
        bool isWhole = false;
        Storage.Together(() =>
        {
            var owed = Owed.ToList();
            if (!owed.Remove(prize)) return;
            Owed = owed;
            isWhole = Give(prize);
        });
        return isWhole;
    }

    /// <summary>Pays what an end of the program, or a missing screen, has left.</summary>
    public static void PayOwed()
    {
        if (RewardPath.Owed == 0 && !Owed.Any()) return;
        Storage.Together(static () =>
        {
            if (RewardPath.Owed > 0) RewardPath.HandOut(RewardPath.Owed);
            foreach (var prize in Owed.ToList()) Pay(prize);
        });
    }

    /// <summary>
    /// Gives the player a prize, wherever he has won it. True when that makes a weapon whole: it waits for its price then, or is his at once where
    /// it costs nothing. In place of a thing that is no longer in the game there are coins. The map shows what no screen of its own has shown.
    /// </summary>
    public static bool Give(RewardItemData prize, string reason = "prize", bool isFree = false)
    {
        if (!prize.Exists) prize = LuckyDraw.Money(0);
        var (type, count, id) = prize;
        switch (type)
        {
            case RewardItemType.Dollars:
                Player.SetDollars(Player.dollars + count, reason);
                break;
            case RewardItemType.WeaponFagments when isFree:
                if (Player.AddFragments(id, count)) return true;            // the new weapon has a screen of its own
                UIManager.AddGetItem(count, id, (int)GetItemType.AddWeaponEquipment);
                break;
            case RewardItemType.WeaponFagments:
                Player.SetFragmentCounts(id, Player.GetFragmentCounts(id) + count);
                UIManager.AddGetItem(count, id, (int)GetItemType.AddWeaponEquipment);
                if (Player.IsWeaponOwn(id) || TableData.Now.GetWeaponByid(id) is not { } weapon) break;
                if (Player.GetFragmentCounts(id) < weapon.maxFragmentCount) break;
                Player.SetWeaponInStock(id);
                return true;
            case RewardItemType.MateFragments:
                bool wasWhole = Player.IsWhole(id);
                Player.AddEquipmentFragments(id, count);
                if (!wasWhole && Player.CollectAllEquipment(id) is >= 0 and var mate) GMSExt.OnMateUnlock(mate);
                UIManager.AddGetItem(count, id, (int)GetItemType.AddMateEquipment);
                break;
            case RewardItemType.LevelItem:
                Player.AddLevelItem(id, count);
                UIManager.AddGetItem(count, id, (int)GetItemType.AddLevelItem);
                break;
            case RewardItemType.TalentPoints:
                Player.SetTalentPoint(Player.GetTalentPoint() + count);
                break;
        }
        return false;
    }
}
