using Engine;
using Google.Protobuf;
using QV.Data;
using Tool;
using vettle.data;

namespace vettle;

public static class PlayerInfoExtension
{
    /// <summary>Puts a save into a file.</summary>
    public static void Save(this data.PlayerInfo message, string path) => Storage.Write(path, message.ToByteArray());
}

/// <summary>What no screen does to a save, for who tries things out.</summary>
public static class SaveTools
{
    extension(Player player)
    {
        /// <summary>Forgets everything. He has no weapon then.</summary>
        public void ClearInfo()
        {
            foreach (var field in data.PlayerInfo.Descriptor.Fields.InDeclarationOrder()) field.Accessor.Clear(player._info);
            player.SaveInfo();
        }

        // ---------------------------------------------------------------- weapons

        /// <summary>For weapons that are one thing in several looks: the best that he has of each.</summary>
        public Dictionary<int, WeaponState> originalWeapons => player.weapons
            .Select(static w => (Row: TableData.Now.Weapon.Find(row => row.id == w.Key), State: w.Value)).Where(static w => w.Row != null)
            .GroupBy(static w => w.Row!.originalId, static w => w.State).ToDictionary(static g => g.Key, static g => g.Max());

        public WeaponDefine? GetCommonWeaponByOriginalId(int originalId) =>
            TableData.Now.Weapon.Find(w => w.originalId == originalId && w.isCommon > 0);

        /// <summary>Puts a whole record in place of the weapon's own.</summary>
        public void SetWeaponInfo(int weaponId, WeaponSaveInfo record)
        {
            player._info.WeaponUpdateInfo[weaponId] = record;
            player.SaveInfo();
        }

        /// <summary>What is improved about a crank gun: of the one whose turn it is, else nothing yet.</summary>
        public List<int> GetMaxPropertyIDs(int weaponId) => player.IsUpgradeWeapon(weaponId)
            ? [.. Enum.GetValues<PropertyOrder>().Select(player.GetWeaponProperty)]
            : [.. (TableData.Now.GetWeaponByid(weaponId)?.properties ?? []).Select(static _ => 0)];

        public void SetWeaponProperty(PropertyOrder order, int propertyId)
        {
            switch (order)
            {
                case PropertyOrder.First: player._info.FirstProperty = propertyId; break;
                case PropertyOrder.Second: player._info.SecondProperty = propertyId; break;
                case PropertyOrder.Third: player._info.ThirdProperty = propertyId; break;
                case PropertyOrder.Fourth: player._info.FourthProperty = propertyId; break;
            }
            player.SaveInfo();
        }

        // ---------------------------------------------------------------- things and days

        public Guide GetGuideState => player._info.Guide;

        /// <summary>Says that one of the three oldest goods was bought, or wasn't.</summary>
        public void SetIapItem(int index, bool isBought)
        {
            switch (index)
            {
                case 1: player._info.IapItem1 = isBought; break;
                case 2: player._info.IapItem2 = isBought; break;
                case 3: player._info.IapItem3 = isBought; break;
                default: Log.Error($"can not found this iapItem{index}"); break;
            }
            player.SaveInfo();
        }

        /// <summary>Brings everything back that there is once a day; 255 stands for as often as he likes. The next change saves it.</summary>
        public void ResetDayUseDic(IReadOnlyDictionary<DayKey, byte> dayPlayCountsArray)
        {
            player._info.DayUseDic.Clear();
            foreach (var (key, count) in dayPlayCountsArray) player._info.DayUseDic[(int)key] = new() { Count = count == byte.MaxValue ? int.MaxValue : count };
        }
    }

    extension(PlayerProxy player)
    {
        public Dictionary<int, MedalData> GetLevelMedal() => player.levelMedalHelper;
        public PlayerShootParam shootParam { get => player.sParam; set => player.sParam = value; }
    }
}
