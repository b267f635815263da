using Engine;
using QVCore;
using vettle;

/// <summary>Ten levels as a bar. At its end a weapon waits behind a curtain, or a chest.</summary>
public sealed class UnlockProgressInfo : Component
{
    public enum TreasureBoxAni { BoxIdle, BoxOpen, CoverIdle, CoverOpen }

    const float Fills = .15f;

    static readonly int[] steps = [3, 6, 8];    // something may lie there

    public UnlockLevelInfo level_1 = null!, level_2 = null!, level_3 = null!, last = null!;
    public Node goCover = null!, goBox = null!, gunOpen = null!;
    public ClipPlayer coverAni = null!, boxAni = null!;
    public Slider bar = null!;
    public Node knob = null!;                   // how far he is
    public Rect track = null!;
    public Label comes = null!;                 // when what waits is his

    int length, reached;                        // levels of the bar, and those behind him

    UnlockLevelInfo[] Levels => [level_1, level_2, level_3];

    /// <summary>Shows the ten levels around one, or as many of them as there are, and that the player has won some.</summary>
    public void SetButtonInfo(int level, int highest)
    {
        int ten = level - RewardPath.StepOf(level), end = Math.Min(ten + RewardPath.Steps, Global.MaxLevel);
        (length, reached) = (end - ten, highest - ten);
        for (int i = 0; i < steps.Length; i++)
        {
            var prize = RewardPath.At(ten + steps[i]);
            Levels[i].Node.Shown = steps[i] < length && prize != null;
            Levels[i].OnSetBtnInfo(ten + steps[i], steps[i] <= reached, prize);
        }
        last.OnSetBtnInfo(end, reached == length, null);
        Place(reached);
        bool isBox = RewardPath.At(end) == SettleRewardType.Box;
        (goCover.Shown, goBox.Shown) = (!isBox, isBox);
        if (!isBox) Resources.Load<Node>($"Weapon/RewardWeapon/{RewardPath.WeaponOf(end)}")?.Instantiate(gunOpen);
        comes.Text = Words.Of("Yours after level {0}", end);
        PlayAni(isBox ? TreasureBoxAni.BoxIdle : TreasureBoxAni.CoverIdle);
        if (reached == length) Take(isBox ? SettleRewardType.Box : SettleRewardType.Weapon);
    }

    void Place(float step)
    {
        bar.Value = step / length;
        knob.Rect!.At = knob.Rect.At with { X = track.Width * bar.Value };
    }

    /// <summary>The next level is his, too.</summary>
    public void Advance(Action then)
    {
        Core.Sound.Play("path_step");
        Tween.Number(reached, ++reached, Fills, Place, Node).Then(() =>
        {
            knob.Bump();
            Mark?.Pass(true);
            then();
        });
    }

    /// <summary>The mark that he stands on.</summary>
    UnlockLevelInfo? Mark => reached == length ? last : Levels.ElementAtOrDefault(Array.IndexOf(steps, reached));

    /// <summary>What lies where he is now is taken. Answers how long that takes.</summary>
    public float Take(SettleRewardType prize)
    {
        if (reached == length)
        {
            comes.Node.Shown = false;
            return PlayAni(prize == SettleRewardType.Box ? TreasureBoxAni.BoxOpen : TreasureBoxAni.CoverOpen);
        }
        if (Mark is not { } mark) return 0;
        mark.Play();
        return prize == SettleRewardType.Coin ? 0 : BattleResultItem.Opens;
    }

    /// <summary>Answers how long it takes.</summary>
    public float PlayAni(TreasureBoxAni kind) => (kind is TreasureBoxAni.BoxIdle or TreasureBoxAni.BoxOpen ? boxAni : coverAni).Play($"{kind}Ani");
}
