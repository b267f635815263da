using Engine;
using QVCore;
using vettle;

/// <summary>How far the score has come: the bar fills in thirds between the three medals, and each lights once.</summary>
public sealed class ScoreInfo : Component
{
    const float Grows = 1.8f;                   // share of the bar in a second

    public Label Score = null!, level = null!;
    public Slider mSlider = null!;
    public Node copper = null!, silver = null!, gold = null!;
    public Node heart = null!;                  // of the friend who must not be hit, on levels with a crown

    int mCopperScore, mSilverScore, mGoldScore;
    float goal;
    bool isDie;

    public void Init(int lowScore, int topScore, int copperScore, int silverScore, int goldScore, int lv, bool hasCrown)
    {
        (mCopperScore, mSilverScore, mGoldScore) = (copperScore, silverScore, goldScore);
        level.Text = $"{Global.GetLanguage(50001, "Stage")} {lv}";
        heart.Shown = hasCrown && DataManager.Instance.csvData?.GetLevelByID(lv)?.fittedWeapon == (int)Global.WeaponType.Riflt;
        (mSlider.Value, goal) = (0, 0);
        Show(0);
    }

    /// <summary>After a shot.</summary>
    public void showCurrentScore(PlayerInfo curPlayer, bool isBelleDie)
    {
        Show(curPlayer.curScore);
        goal = MathF.Max(goal, ShareOf(curPlayer.curScore));
        if (!isBelleDie || isDie || !heart.Shown) return;
        isDie = true;
        heart.Get<Image>()!.Paint = Kit.Grey;
        heart.ScaleTo(1.4f, .15f).Then(() => heart.ScaleTo(1, .2f));
        Core.Sound.Play("SE_HEART_BROKEN");
    }

    void Show(int score)
    {
        Score.Text = $"{score}/{mGoldScore}";
        Light(copper, score >= mCopperScore);
        Light(silver, score >= mSilverScore);
        Light(gold, score >= mGoldScore);
    }

    static void Light(Node medal, bool isLit)
    {
        var lit = medal.Children[0];
        if (!isLit || lit.Shown) return;
        lit.Shown = true;
        medal.ScaleTo(1.4f, .15f).Then(() => medal.ScaleTo(1, .2f));
    }

    /// <summary>The medals stand at one third, two thirds and the end.</summary>
    float ShareOf(int score)
    {
        static float Part(int value, int from, int to) => to > from ? Math.Clamp((value - from) / (float)(to - from), 0, 1) : value >= to ? 1 : 0;
        return (Part(score, 0, mCopperScore) + Part(score, mCopperScore, mSilverScore) + Part(score, mSilverScore, mGoldScore)) / 3;
    }

    protected override void Update()
    {
        if (mSlider.Value < goal) mSlider.Value = MathF.Min(mSlider.Value + Grows * Time.Delta, goal);
    }
}
