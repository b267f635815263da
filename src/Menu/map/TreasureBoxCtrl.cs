using Engine;
using vettle;

/// <summary>One of the three boxes of the treasure: what it asks for, and how much of that there is.</summary>
public sealed class TreasureBoxCtrl : Component
{
    public int index;                           // from 1 on
    public Button btn => Get<Button>()!;
    public Node noGet = null!, canGet = null!, getDone = null!, star = null!, crown = null!, barBg = null!, redSign = null!;
    public Slider bar = null!;
    public Label number = null!;

    public bool CanObtain { get; private set; }
    public bool IsOpened { get; private set; }

    public void InitData(TreasureBoxDefine data)
    {
        int cost = TreaseureManager.CostOf(data, index), before = TreaseureManager.CostOf(data, index - 1);
        bool isCrown = TreaseureManager.TakesCrowns(data);
        (star.Shown, crown.Shown) = (!isCrown, isCrown);
        IsOpened = TreaseureManager.IsOpened(data, index);
        CanObtain = TreaseureManager.CanOpen(data, index);
        number.Text = Words.Number(cost);
        var hop = Get<ClipPlayer>()!;
        hop.Play("TreasureBoxHop");
        hop.Sample();
        if (!CanObtain) hop.Stop();                 // on the ground
        (getDone.Shown, canGet.Shown, noGet.Shown) = (IsOpened, CanObtain, !IsOpened && !CanObtain);
        bar.Value = IsOpened ? 1 : Math.Clamp((float)(TreaseureManager.CountOf(data) - before) / (cost - before), 0, 1);
    }

    /// <summary>Folded, only the last box is seen, without its bar.</summary>
    public void Fold(bool isOpen)
    {
        Node.Shown = isOpen || index == TreaseureManager.Boxes;
        barBg.Shown = isOpen;
        redSign.Shown = CanObtain;
    }
}
