using Engine;
using vettle;

/// <summary>How far the score has come: the bar fills in thirds between the three medals, or up to the only goal, and each lights once.</summary>
public sealed class ScoreInfo : Component
{
    const float Grows = 1.8f;                   // share of the bar in a second
    const string Takes = "takes";

    public Label Score = null!;
    public Slider mSlider = null!;
    public Node copper = null!, silver = null!, gold = null!;       // the first child of each is its lit state; "takes" says what it takes
    public Group key = null!;                   // pale as long as a pig still has it
    public Node? goal;                          // stands alone at the end, in place of the medals
    public CrownAccessInfo crownAccessInfo = null!;

    int mCopperScore, mSilverScore, mGoldScore, mTopScore;
    Global.WeaponType type;
    bool hasCrown;
    float share;

    public void Init(int lowScore, int topScore, int copperScore, int silverScore, int goldScore, int lv, bool hasCrown)
    {
        (mTopScore, mCopperScore, mSilverScore, mGoldScore) = (topScore, copperScore, silverScore, goldScore);
        this.hasCrown = hasCrown;
        if (hasCrown) type = (Global.WeaponType)crownAccessInfo.Init(lv);
        key.Node.Shown = hasCrown && RewardPath.At(lv) == SettleRewardType.Key && !Player.instance.IsGetKey(lv);
        Tell(0);
        Ask(copper, copperScore);
        Ask(silver, silverScore);
        Ask(gold, goldScore);
    }

    static void Ask(Node medal, int score) => medal.Find(Takes)!.Get<Label>()!.Text = $"{score}";

    void Tell(int score) => Score.Text = $"{Words.Number(score)}/{Words.Number(mTopScore)}";

    /// <summary>After a shot. The bar never goes back, unless there is one goal: on the tower points can be lost.</summary>
    public void showCurrentScore(PlayerInfo curPlayer, bool isBelleDie)
    {
        int score = curPlayer.curScore;
        string before = Score.Text;
        Tell(score);
        if (Score.Text != before) Score.Node.Bump(1.15f);
        share = goal != null ? ShareOf(score) : MathF.Max(share, ShareOf(score));
        if (hasCrown) crownAccessInfo.OnShootFinished(type, isBelleDie);
        Light(copper, score >= mCopperScore);
        Light(silver, score >= mSilverScore);
        Light(gold, score >= mGoldScore);
        if (goal != null) Light(goal, score >= mGoldScore);
    }

    /// <summary>The pig has lost it.</summary>
    public void ShowKey()
    {
        key.Alpha = 1;
        key.Node.Bump(1.5f);
    }

    static void Light(Node medal, bool isReached)
    {
        var lit = medal.Children[0];
        if (!isReached || lit.Shown) return;
        lit.Shown = true;
        medal.Find(Takes)?.Shown = false;
        medal.Bump(1.5f);
    }

    float ShareOf(int score) => goal != null ? Part(score, 0, mGoldScore) : ShareOf(score, mCopperScore, mSilverScore, mGoldScore);

    /// <summary>The medals stand at one third, two thirds and the end.</summary>
    public static float ShareOf(int score, int copper, int silver, int gold) => (Part(score, 0, copper) + Part(score, copper, silver) + Part(score, silver, gold)) / 3;

    static float Part(int value, int from, int to) => to > from ? Math.Clamp((value - from) / (float)(to - from), 0, 1) : value >= to ? 1 : 0;

    protected override void Update()
    {
        if (goal != null && mSlider.Value > share) mSlider.Value = MathF.Max(mSlider.Value - Grows * Time.Delta, share);
        if (mSlider.Value < share) mSlider.Value = MathF.Min(mSlider.Value + Grows * Time.Delta, share);
    }
}
