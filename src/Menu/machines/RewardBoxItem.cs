using Engine;

/// <summary>A card in a box or of a machine, with the prize that it stands for.</summary>
public sealed class RewardBoxItem : Component
{
    public CardItem mCardItem = null!;

    public RewardItemData Data { get; private set; }

    /// <summary>Shows a prize that is not paid yet.</summary>
    public void InitData(RewardItemData data)
    {
        Data = data;
        mCardItem.Init(data);
    }

    /// <summary>Shows what all cards of the same thing bring together.</summary>
    public void UpdateWeaponData(int count) => mCardItem.OnAddCount(count);
}
