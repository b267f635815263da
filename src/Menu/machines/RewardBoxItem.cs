using Engine;
using vettle;

/// <summary>A card in a box or of a machine, with the prize that it stands for.</summary>
public sealed class RewardBoxItem : Component
{
    public CardItem mCardItem = null!;

    public RewardItemData Data { get; private set; }

    /// <summary>Shows a prize that is not paid yet.</summary>
    public void InitData(RewardItemData data)
    {
        Data = data;
        var (type, count, id) = data;
        switch (type)
        {
            case RewardItemType.Dollars: mCardItem.InitByGold(count); break;
            case RewardItemType.WeaponFagments: mCardItem.InitByWeaponFragment(id, Player.instance.GetFragmentCounts(id), count); break;
            case RewardItemType.MateFragments: mCardItem.InitByEquipmentFragment(id, Player.instance.GetEquipmentFragments(id), count); break;
            case RewardItemType.LevelItem: mCardItem.InitByLevelItem(id, count); break;
        }
    }

    /// <summary>Shows what all cards of the same thing bring together.</summary>
    public void UpdateWeaponData(int count) => mCardItem.OnAddCount(count);
}
