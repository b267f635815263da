using Engine;
using QVCore;

/// <summary>What lies on a step of the path.</summary>
public sealed class BattleResultItem : Component
{
    /// <summary>Seconds until what lay in it comes out.</summary>
    public const float Opens = .5f;

    public Node Box = null!, Key = null!, Coin = null!, weapon = null!;

    public int Index { get; private set; }
    public SettleRewardType ItemType { get; private set; }

    Node Thing => ItemType switch { SettleRewardType.Box => Box, SettleRewardType.Key => Key, SettleRewardType.Coin => Coin, _ => weapon };

    public void Init(int index, SettleRewardType type)
    {
        (Index, ItemType) = (index, type);
        Thing.Shown = true;
    }

    /// <summary>The player has it, or it still waits for him.</summary>
    public void State(bool complete)
    {
        if (Thing.Find("there") is not { } there) return;
        (there.Shown, Thing.Find("taken")!.Shown) = (!complete, complete);
    }

    /// <summary>It opens, and is taken.</summary>
    public void Play()
    {
        Core.Sound.Play("SE_OPEN_BOX");
        Get<ClipPlayer>()!.Play(ItemType switch { SettleRewardType.Box => "BoxItemAni", SettleRewardType.Key => "KeyItemAni", _ => "CoinItemAin" });
    }
}
