/*
 * Shows one prize of the ring that SlotMachineView fills, and keeps its data so that the machine
 * can read from the cell where the light stops what was won; nothing is paid here.
 */
using System.Numerics;
using Engine;
using QVCore;

/// <summary>One of the prizes round the machine. The frame tells how good it is.</summary>
public sealed class SlotMachineItem : Component
{
    static readonly Vector2 roomOfWeapon = new(101, 56);

    public Node IconB = null!, IconA = null!, IconS = null!;
    public Node SelectImg = null!, CompleteImg = null!, CompleteMask = null!;
    public Image picture = null!;
    public Label StateTxt = null!;

    public RewardItemData Data { get; private set; }

    public void InitState(RewardItemData data)
    {
        Data = data;
        var (type, count, _) = data;
        if (type == RewardItemType.WeaponFagments) picture.Fit(data.Picture, roomOfWeapon);
        else picture.Sprite = data.Picture;
        StateTxt.Text = type == RewardItemType.Dollars ? Words.Number(count) : $"x{Words.Number(count)}";
        // Pieces are graded by 3 and 5, everything else by 1000 and 2000. The three ranges meet
        // without overlap, so just one frame shows: 4 pieces light IconA, 5 light IconS, 999 coins
        // IconB.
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
