/*
 * Shows a level's number, paints its button by whether it is passed and, where there is a prize,
 * hangs an item below itself that Play sets off later.
 */
using Engine;

/// <summary>A level on the bar, and what lies there.</summary>
public sealed class UnlockLevelInfo : Component
{
    public Label text_common = null!;
    public Skin btn_common = null!;
    public Color btn_pass, btn_later;

    /// <summary>
    /// Stays null without a prize or its prefab, and Play then does nothing.
    /// </summary>
    BattleResultItem? item;

    public void OnSetBtnInfo(int level, bool isPassed, SettleRewardType? prize)
    {
        text_common.Text = $"{level}";
        Pass(isPassed);
        if (prize == null || Resources.Load<Node>("UnPack/BattleResultItem")?.Instantiate(Node).Get<BattleResultItem>() is not { } thing) return;
        item = thing;
        item.Init(RewardPath.StepOf(level), prize.Value);
        item.State(isPassed);
    }

    public void Pass(bool isPassed) => btn_common.Paint = isPassed ? btn_pass : btn_later;

    /// <summary>What lies there is taken.</summary>
    public void Play() => item?.Play();
}
