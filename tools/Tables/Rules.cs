/*
 * Checks the loaded tables against each other and turns each broken rule into a complaint in
 * Sources, leaving the tables as they are. Sources runs Check only when reading left no mistakes,
 * so the rules can expect tables that were read whole. Check goes through the groups of rules one
 * by one and hands Must on to LevelRules, so that all complaints land in one list. A complaint
 * about a row carries the file and line where it was written; one about a whole table has no such
 * place and is listed under "content".
 */
using vettle;

namespace Tables;

/// <summary>What the game relies on and does not check: a broken rule would be a broken game.</summary>
sealed class Rules(Sources sources)
{
    readonly TableData tables = sources.Tables;

    /// <summary>Notes a complaint about a row unless something is true.</summary>
    void Must(object row, bool isTrue, string text)
    {
        // A broken rule doesn't stop the caller, so code after a Must can't take it as a guard.
        // The text is put together even when the rule holds, so building it must work for good
        // rows too.
        if (!isTrue) sources.Complain(row, text);
    }

    /// <summary>
    /// The number arrives as a string; one that can't be parsed gets the same complaint as one that
    /// no text has.
    /// </summary>
    void Text(object row, string number) =>
        Must(row, int.TryParse(number, out int id) && tables.Language.Exists(t => t.id == id), $"there is no text {number}");

    public void Check()
    {
        Must(tables.GameConfig, GamePredata.IsUsable(tables.GetGameConfigByid(1, new())), "GameConfig needs a row 1 with all its lists");
        foreach (var text in tables.Language) Must(text, text.en != "", "there is no English text");
        foreach (var sound in tables.Sound) Must(sound, sound.vol == 1, "vol is 1: it is the volume of a channel");
        // Only a field with LoadMethod 1 has to be a shooting scene; with another method its name
        // doesn't matter.
        foreach (var field in tables.FieldShapeData)
            Must(field, SceneName.isShootingScene(field.ResourceName) || field.LoadMethod != 1, $"{field.ResourceName} is no field");
        Numbers();
        Weapons();
        Talents();
        Companions();
        Items();
        Boxes();
        Tower();
        Presents();
        new LevelRules(sources, Must).Check();
    }

    /// <summary>Whatever a player can win is remembered by its bare number.</summary>
    void Numbers()
    {
        // One set serves all three tables, so a number used twice is blamed on the later row: if
        // weapon 12 and item 12 both exist, the item gets the complaint.
        var taken = new HashSet<int>();
        foreach (var (row, id) in tables.Weapon.Select(w => ((object)w, w.id)).Concat(tables.MateEquipment.Select(e => ((object)e, e.ID)))
            .Concat(tables.LevelItem.Select(i => ((object)i, i.ID))))
            Must(row, taken.Add(id) && id is > 0 and (< 1000 or Arsenal.PepperMill), "weapons, equipment and items share one row of numbers up to 999");
    }

    void Weapons()
    {
        // The weapon may be missing altogether, so there is no row to blame and the table stands
        // in for it.
        foreach (var (id, type) in new[] { (Arsenal.FirstRifle, Global.WeaponType.Riflt), (Arsenal.FirstShotgun, Global.WeaponType.Shotgun) })
            Must(tables.Weapon, tables.Weapon.Exists(w => w.id == id && w.weaponType == (int)type && w.isCommon == 1),
                $"every player owns weapon {id}, a {type}");
        foreach (var weapon in tables.Weapon)
        {
            // Stricter than the limit in Numbers, which lets weapons go up to 999.
            Must(weapon, weapon.id is < 100 or Arsenal.PepperMill, "numbers from 100 on mean coins where weapons are drawn");
            Must(weapon, weapon.id is not (3 or 5 or 9 or 19), "old saves know this number as a weapon that is gone");
            // The count includes the weapon itself, so two weapons with one name both get a
            // complaint.
            Must(weapon, tables.Weapon.Count(w => w.name == weapon.name) == 1, "the name is a key of the settings, so it must be unique");
            Must(weapon, weapon is { srcName: not "", clipCapcity: > 0, bulletLimit: > 0, restoreSpeed: > 0 },
                "it needs a model and ammunition");
            // Attributes are added during reading: AddPower adds one unless the power column is
            // empty, and AddSides adds four to a machine gun.
            Must(weapon, weapon.isCommon != 1 || weapon is { price: > 0, properties.Count: 1 },
                "a weapon of the arsenal has a price and one attribute");
        }
        foreach (var property in tables.WeaponProperty)
        {
            Text(property, property.propertyName);
            // AddPower takes the part for each step from a list of six, so a seventh step would
            // bring no part.
            Must(property, property.maxLevel <= 6, "there are six kinds of parts, so there are at most six steps");
        }
        // Each weapon type is judged by itself, and the order by unlock level is what makes
        // "earlier" in Promises mean what a player gets first.
        foreach (var gifts in tables.Weapon.Where(tables.IsGift).GroupBy(w => w.weaponType)) Promises(gifts.OrderBy(w => w.unlockLevel));
        // Gifts with unlock level 0 are exempt. The others may use 10, 20 and so on up to 470, and
        // a level is taken for all weapon types together.
        foreach (var gift in tables.Weapon.Where(w => tables.IsGift(w) && w.unlockLevel > 0))
            Must(gift, gift.unlockLevel % 10 == 0 && gift.unlockLevel <= 470
                && tables.Weapon.Count(w => tables.IsGift(w) && w.unlockLevel == gift.unlockLevel) == 1,
                "weapons come with every tenth level, one at a time");
    }

    /// <summary>The last step of a weapon beats everything that came before it, or nobody would want it.</summary>
    void Promises(IEnumerable<WeaponDefine> gifts)
    {
        int best = 0;
        foreach (var weapon in gifts)
        {
            // AddPower gives the attribute the number of its weapon, which is why the weapon's id
            // finds it.
            var power = tables.WeaponProperty.Find(p => p.ID == weapon.id)!;
            // A power of 40, 5, 4 ends at 40 + 5 * 4 = 60.
            int last = power.baseValue + power.increaseParam * power.maxLevel;
            Must(weapon, last > best, $"improved to the end it has {last}, and an earlier one {best}");
            // Keeps the highest value even after a failure: with 60, 50, 55 both 50 and 55 are
            // reported. An equal value fails as well.
            best = Math.Max(best, last);
        }
    }

    void Talents()
    {
        // Compares order and length too, so a sixth talent or two swapped rows break the rule.
        Must(tables.Talent, tables.Talent.Select(t => t.ID).SequenceEqual([1, 2, 3, 4, 5]), "there are five talents, in their order");
        Must(tables.TalentNum, tables.TalentNum.Exists(t => t.ID == 1), "the first draw of a talent needs its price");
        foreach (var talent in tables.Talent) Text(talent, talent.talentInfo);
    }

    void Companions()
    {
        // An empty table gives null here, which is not 0, so it is reported instead of throwing.
        Must(tables.GameMate, tables.GameMate.FirstOrDefault()?.ID == 0, "companion 0 belongs to everybody and stands first");
        foreach (var mate in tables.GameMate)
        {
            Text(mate, mate.skillDescription);
            Must(mate, mate.equipments.Count <= 8, "only eight pieces can be shown");
            // Except also drops repeats, so a missing piece that is listed twice is reported once
            // per companion.
            foreach (int piece in mate.equipments.Except(tables.MateEquipment.Select(e => e.ID)))
                Must(mate, false, $"there is no piece {piece}");
        }
        foreach (var piece in tables.MateEquipment)
        {
            Text(piece, piece.name);
            Text(piece, piece.originDescription);
            Must(piece, piece.maxFragmentCount > 0, "it needs fragments");
        }
    }

    void Items()
    {
        foreach (var item in tables.LevelItem)
        {
            Text(item, $"{item.itemName}");
            Text(item, $"{item.itemDesc}");
            // The cast accepts numbers that have no name in the enum; IsDefined below catches
            // them.
            var type = (Constants.LevelItemType)item.itemType;
            Must(item, Enum.IsDefined(type) && type is not (Constants.LevelItemType.None or Constants.LevelItemType.ScoreBag),
                "an item of this type does nothing");
            // For these two types itemParam1 is the id of a weapon.
            if (type is Constants.LevelItemType.Grenade or Constants.LevelItemType.Pistol)
                Must(item, tables.Weapon.Exists(w => w is { isCommon: 0, weaponType: 1 } && w.id == item.itemParam1),
                    "its weapon is not in the arsenal and has type 1, which no level is played with");
        }
    }

    void Presents()
    {
        foreach (var goods in tables.PurchaseGoods)
        {
            Text(goods, $"{goods.Name}");
            Text(goods, $"{goods.BagType}");
            Must(goods, goods is { BuyType: Goods.Bag, IsOnlyOne: 1, PackPos: 1 or 2, PresentPrice: 0 }, "only bags that come once are given away, and nothing is sold");
            // Entries are compared as text: item 12 must be written exactly "12,3", and another
            // amount or an extra space fails.
            Must(goods, goods.ItemList.Count is > 0 and <= 7 && goods.ItemList.TrueForAll(entry => tables.LevelItem.Exists(i => entry == $"{i.ID},3")),
                "it holds three of each item, and up to seven kinds");
            // Looks only at the level with the goods' unlock number; if there is none, the rule
            // holds. Paying exactly AllCoins is allowed.
            Must(goods, tables.Level.TrueForAll(l => l.ID != goods.UnlockLevel || goods.MoneyNumber <= l.AllCoins), "it pays no more than a level with gold does there");
        }
    }

    /// <summary>All discs of the tower can be reached and played.</summary>
    void Tower()
    {
        // Length of the unbroken run from 1. With IDs 1, 2, 4 it is 2, so the row at index 2 is
        // blamed and disc 3 is named.
        int discs = tables.DungonInfo.TakeWhile(static (disc, i) => disc.ID == i + 1).Count();
        if (discs < tables.DungonInfo.Count)
        {
            Must(tables.DungonInfo[discs], false, $"discs are numbered in a row, so this is {discs + 1}");
            // The rules below measure against the number of discs, which means nothing while the
            // numbering has a gap.
            return;
        }
        foreach (var disc in tables.DungonInfo)
            foreach (int other in disc.openNumber.Concat(disc.brokenNumber).Concat(disc.seeNumber))
                Must(disc, other >= 1 && other <= discs, $"there is no disc {other}");
        foreach (var map in tables.DungonMap)
        {
            Must(map, map.mapContent.Count <= discs, $"there are only {discs} discs");
            // The pattern needs at least two entries, so a map with a single disc fails too.
            Must(map, map.mapContent is [> 0, .., > 0], "it begins and ends with a disc, or nobody could climb it");
            // A 0 in the map stands for no kind and is passed over; a missing kind is reported
            // once for each map.
            foreach (int kind in map.mapContent.Distinct().Where(static k => k != 0)) Must(map, tables.DungonKinds.Exists(k => k.ID == kind), $"there is no kind {kind}");
        }
        foreach (var kind in tables.DungonKinds)
        {
            var type = (DungonManager.DungonType)kind.dungonType;
            // Every type but these three counts as a battle.
            bool isBattle = type is not (DungonManager.DungonType.GunFactory or DungonManager.DungonType.Bullet or DungonManager.DungonType.Born);
            // The comparison with 0 binds first, so this asks whether being a battle and having
            // levels agree. An empty list passes TrueForAll, which lets the other kinds through.
            Must(kind, isBattle == kind.dungonLevels.Count > 0 && kind.dungonLevels.TrueForAll(l => tables.Level.Exists(level => level.ID == l && level.dungonCondition > 0)),
                "a battle needs levels of the dungeon, and nothing else has any");
        }
    }

    void Boxes()
    {
        foreach (var box in tables.TreasureBox)
        {
            // The number may belong to a weapon or a piece of equipment, and Numbers keeps the two
            // apart. If neither has it, the whole is 0 and boxes with fragments in them are
            // reported.
            int whole = tables.Weapon.Find(w => w.id == box.gunID)?.maxFragmentCount ??
                tables.MateEquipment.Find(e => e.ID == box.gunID)?.maxFragmentCount ?? 0;
            Must(box, box.fragmentCount1 + box.fragmentCount2 + box.fragmentCount3 == whole,
                $"the three boxes must hold the whole of {box.gunID}, or they never close");
            int[] prices = [box.oldexchanageCount, box.exchangeCount1, box.exchangeCount2, box.exchangeCount3];
            // Sorting without repeats changes nothing only if the prices rise strictly: 10, 20,
            // 20, 30 shrinks to three values and fails, and so does 10, 30, 20, 40.
            Must(box, prices.SequenceEqual(prices.Distinct().Order()), "each box costs more than the one before");
            Must(box, tables.TreasureBox.Count(b => b.gunID == box.gunID) == 1, "what was opened is remembered by the weapon alone");
        }
    }
}
