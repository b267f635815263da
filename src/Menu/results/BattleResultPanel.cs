using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>How far the player is in these ten levels, and what lies on the way. Only the pin moves: it hops to the new step, and what lies there is his.</summary>
public sealed class BattleResultPanel : ResultPanel
{
    const float PinStands = 20, OverPrize = 48;             // of the pin over its step
    const float Fills = .2f, Hops = .3f, High = 70, WeaponGrows = .3f, WeaponWaits = .5f;
    const float Stands = 1.4f;                              // as large is the step on which he stands
    const float Large = 1.6f;                               // the prize at the end of the ten
    const int LowestRow = 4;                                // so many steps lie beside each other
    const float OneRow = 196;                               // the card's height for no more than these
    static readonly int[] numberSizes = [30, 26, 21];       // by digits

    public Label comes = null!;                 // when the weapon is his
    public Rect card = null!;                   // on which the path lies
    public Node Dots = null!, ground = null!, ahead = null!, linePoint = null!, Container = null!, PosItem = null!, rays = null!, glow = null!;

    readonly List<BattleResultItem> Items = [];
    int ten, IndexLevel;                        // the level before these ten, and the step of the highest one

    protected override void Started()
    {
        IndexLevel = RewardPath.StepOf(MaxLevel);
        ten = MaxLevel - IndexLevel;
        base.Started();
        ShowPath();
        Tween.After(Get<ClipPlayer>()!.Play("WinRewardAni"), MoveAnim, Node);
    }

    // ---------------------------------------------------------------- the path

    void ShowPath()
    {
        for (int step = 1; step <= RewardPath.Steps; step++)
        {
            int level = ten + step;
            foreach (var number in (ReadOnlySpan<Label>)[Dots.Children[step].Get<Label>()!, ground.Children[step - 1].Get<Label>()!])
                (number.Text, number.Size) = ($"{level}", numberSizes[level < 10 ? 0 : level < 100 ? 1 : 2]);
            Dots.Children[step].Shown = step <= Reached;
            linePoint.Children[step - 1].Get<Image>()!.Amount = step <= Reached ? 1 : 0;
            bool isThere = level <= Global.MaxLevel;        // the last ten are only three
            ground.Children[step - 1].Shown = ahead.Children[step - 1].Shown = isThere;
            if (isThere && SignOf(level) is { } sign) CreateItem(sign, step);
        }
        if (Global.MaxLevel - ten <= LowestRow) card.Height = OneRow;
        PosItem.LocalPosition = PlaceOfPin(Reached);
        if (Reached > 0) Dots.Children[Reached].LocalScale = new(Stands);
    }

    /// <summary>What lies on the step of a level. Coins are the sign of each payday, of the first one, too.</summary>
    static SettleRewardType? SignOf(int level) =>
        RewardPath.At(level) ?? (TableData.Now.GetChallengeDataByID(level) is { IsTimed: true } ? SettleRewardType.Coin : null);

    /// <summary>The step that the pin comes from.</summary>
    int Reached => IsNewRewardLevel ? IndexLevel - 1 : IndexLevel;

    void CreateItem(SettleRewardType type, int step)
    {
        if (Resources.Load<Node>("UnPack/BattleResultItem")?.Instantiate(Container).Get<BattleResultItem>() is not { } item) return;
        item.Node.LocalPosition = Dots.Children[step].LocalPosition;
        item.Init(step, type);
        item.State(step <= Reached && (type != SettleRewardType.Key || Player.instance.IsGetKey(ten + step)));
        Items.Add(item);
        if (step < RewardPath.Steps) return;
        if (type == SettleRewardType.Weapon) ShowWeapon(RewardPath.WeaponOf(ten + step), ten + step);
        else
        {
            item.Node.LocalScale = new(Large);
            PutLightBehind(item.Node);
        }
    }

    /// <summary>The weapon of these ten hangs over their last step.</summary>
    void ShowWeapon(int weapon, int level)
    {
        if (Player.instance.IsWeaponOwn(weapon) || Resources.Load<Node>($"Weapon/RewardWeapon/{weapon}")?.Instantiate(curWeapon) is null) return;
        glow.Shown = true;
        var scale = curWeapon.LocalScale;
        curWeapon.LocalScale = new(.001f);
        comes.Text = Words.Of("Yours after level {0}", level);
        Tween.After(WeaponWaits, () =>
        {
            curWeapon.ScaleTo(scale, WeaponGrows).With(Easing.OutBack);
            comes.Node.Pop();
        }, curWeapon);
    }

    void PutLightBehind(Node prize)
    {
        foreach (var light in (ReadOnlySpan<Node>)[rays, glow]) light.Position = new(prize.Position.X, prize.Position.Y + .86f, light.Position.Z);
        (glow.Rect!.Size, glow.Shown) = (new(300, 260), true);
    }

    Vector3 PlaceOfPin(int step)
    {
        bool overPrize = Items.Exists(i => i.Index == step && i.ItemType != SettleRewardType.Weapon);
        return Dots.Children[step].LocalPosition + new Vector3(0, overPrize ? PinStands + OverPrize : PinStands, 0);
    }

    BattleResultItem? FindRewardItem(int index) => Items.Find(i => i.Index == index);

    // ---------------------------------------------------------------- what the new step brings

    /// <summary>The new piece of the path fills, and the pin hops on. Then comes what lies there, if anything does.</summary>
    void MoveAnim()
    {
        if (!IsNewRewardLevel)
        {
            RewardAnim(Container);
            return;
        }
        Core.Sound.Play("path_step");
        linePoint.Children[IndexLevel - 1].Get<Image>()!.FillTo(1, Fills).Then(() =>
        {
            Core.Sound.Play("pin_leaps");
            if (Reached > 0) Dots.Children[Reached].ScaleTo(1, Hops);
            var (from, to) = (PosItem.LocalPosition, PlaceOfPin(IndexLevel));
            Tween.Number(0, 1, Hops, way => PosItem.LocalPosition = Vector3.Lerp(from, to, way) + new Vector3(0, High * 4 * way * (1 - way), 0), PosItem).Then(() =>
            {
                Core.Sound.Play("pin_lands");
                Dots.Children[IndexLevel].Pop(Stands);
                PosItem.Bump();
                if (FindRewardItem(IndexLevel) is { ItemType: SettleRewardType.Coin } payday) payday.Play();
            });
            RewardAnim(PosItem);
        });
    }

    protected override float Take(SettleRewardType prize)
    {
        if (prize == SettleRewardType.Weapon)
        {
            comes.Node.Shown = glow.Shown = false;
            return 0;
        }
        if (prize == SettleRewardType.Coin) return 0;           // the pin takes them
        FindRewardItem(IndexLevel)?.Play();
        return BattleResultItem.Opens;
    }
}
