using Engine;
using QVCore;
using vettle;

/// <summary>One of the prizes round the machine. The frame tells how good it is.</summary>
public sealed class SlotMachineItem : Component
{
    const float WeaponWidth = 101, WeaponHeight = 56;

    public Node IconB = null!, IconA = null!, IconS = null!;
    public Node SelectImg = null!, CompleteImg = null!, CompleteMask = null!;
    public Image picture = null!;
    public Label StateTxt = null!;

    public RewardItemData Data { get; private set; }

    public void InitState(RewardItemData data)
    {
        Data = data;
        var tables = DataManager.Instance.csvData!;
        var (type, count, id) = data;
        bool isMoney = type == RewardItemType.Dollars, isWeapon = type == RewardItemType.WeaponFagments;
        picture.Sprite = type switch
        {
            RewardItemType.WeaponFagments => tables.GetWeaponByid(id)?.Picture,
            RewardItemType.MateFragments => Resources.Load<Sprite>(tables.GetMateEquipmentByID(id)?.iconName ?? "star"),
            RewardItemType.LevelItem => Resources.Load<Sprite>(tables.GetLevelItemByID(id)?.itemIcon ?? "star"),
            _ => Resources.Load<Sprite>("coin"),
        };
        if (isWeapon && picture.Sprite is { } sprite) picture.Rect.Size = sprite.Size * MathF.Min(WeaponWidth / sprite.Size.X, WeaponHeight / sprite.Size.Y);
        StateTxt.Text = isMoney ? $"{count}" : $"x{count}";
        var (good, best) = type is RewardItemType.WeaponFagments or RewardItemType.MateFragments ? (3, 5) : (1000, 2000);
        (IconB.Shown, IconA.Shown, IconS.Shown) = (count < good, count >= good && count < best, count >= best);
    }

    public void UpdateSelect(bool on) => SelectImg.Shown = on;

    /// <summary>The light has stopped here: it is won.</summary>
    public void UpdateComplete()
    {
        CompleteImg.Shown = CompleteMask.Shown = true;
        Core.Sound.Play("SE_GETCURRENCY");
        Node.Bump();
    }
}
