using Engine;
using QVCore;
using vettle;

/// <summary>
/// The machine that lends a weapon for a level, or pays more coins for it. What comes is decided before it runs; the strip always stops
/// there, after it has almost stopped a place too early.
/// </summary>
public sealed class RandomDrawManager : LevelPrize
{
    const int Prize = 3, Cells = 7, Rounds = 3; // the place of the prize, and how often the strip passes it
    const float First = 1;                      // the place in the frame at first
    const float Apart = 168, Large = 1.1f, Small = .8f, Largest = 1.3f;
    const float Runs = 2, Brakes = 1.3f, Tips = .3f, Stands = Runs + Brakes + Tips, Rests = .5f, Early = .55f;
    const float Lands = .3f;
    const float Blinks = .4f, BlinksQuickly = .12f;

    public List<RewardItemRollCtrl> rewardRollList = [];
    public Group litA = null!, litB = null!;    // the lamps take turns
    public Node light = null!, frame = null!, prizeName = null!;

    RewardRandomInfo.Draw draw;
    int level;
    float blinkedAt;

    public override int Lent => RewardRandomInfo.IsCoins(Won) ? 0 : Won;
    public override string Free => Words.Of("FREE SPIN");
    public override string Locked => Words.Of("Level {0}: spin for a better weapon", Openings.Draw);

    /// <summary>Prepares the draw of a level.</summary>
    public void SetExhibitionInfo(int challengeID)
    {
        var row = TableData.Now.GetLevelByID(challengeID)!;
        Fill(row, RewardRandomInfo.Prepare(row));
        Place(First);
    }

    /// <summary>Shows what a level's draw has won already, in place of another one.</summary>
    public void OnHaveBeenRewarded(int challengeID, int rewardID)
    {
        int other = rewardID == RewardRandomInfo.Twice ? RewardRandomInfo.Thrice : RewardRandomInfo.Twice;
        Fill(TableData.Now.GetLevelByID(challengeID)!, new(other, rewardID));
        Place(Prize);
        Show();
    }

    void Fill(LevelDefine row, RewardRandomInfo.Draw what)
    {
        (level, draw) = (row.ID, what);
        for (int i = 0; i < Cells; i++) rewardRollList[i].SetReward(draw.Strip[i]);
    }

    /// <summary>Puts the strip so that one of its places lies in the frame; it has no end.</summary>
    void Place(float middle)
    {
        for (int i = 0; i < Cells; i++)
        {
            float away = (i - middle) % Cells;
            if (away < -Cells / 2f) away += Cells;
            var cell = rewardRollList[i].Node;
            cell.Shown = MathF.Abs(away) < 2.5f;
            cell.Rect!.At = new(away * Apart, 0);
            cell.LocalScale = new(float.Lerp(Large, Small, MathF.Min(MathF.Abs(away), 1)));
        }
    }

    protected override void Update()
    {
        if (Time.Now - blinkedAt < (IsRunning ? BlinksQuickly : Blinks)) return;
        blinkedAt = Time.Now;
        (litA.Alpha, litB.Alpha) = (litB.Alpha, litA.Alpha);
    }

    /// <summary>Runs the machine. The prize is the player's as soon as he has seen where the strip stands.</summary>
    public override void PlayRandomAni()
    {
        IsRunning = true;
        (go_Hand.Shown, prizeName.Shown, prizeName.Get<Label>()!.Text) = (false, true, "");
        heading.Text = Words.Of("Good luck!");
        Core.Sound.Play("SE_ROLL", loop: true);
        Tween.After(Runs, () =>
        {
            QV.Sound.SoundManager.Stop("SE_ROLL");
            Core.Sound.Play("SE_ROLL_STOP", loop: true);
        }, Node);
        Tween.Number(0, Stands, Stands, time => Place(At(time, Prize + Rounds * Cells)), Node).Then(() =>
        {
            QV.Sound.SoundManager.Stop("SE_ROLL_STOP");
            Tween.After(Rests, () =>
            {
                Core.Sound.Play("SE_PITH_ON");
                RewardRandomInfo.Keep(draw, level);
                Show();
            }, Node);
        });
    }

    /// <summary>Where a strip that stops at some place is after some time.</summary>
    static float At(float time, float end) =>
        time < Runs ? float.Lerp(First, end - Early - 4, time / Runs)
        : time < Runs + Brakes ? end - Early - 4 * (1 - Easing.OutCubic.At((time - Runs) / Brakes))
        : end - Early * (1 - Easing.OutBack.At((time - Runs - Brakes) / Tips));

    /// <summary>The prize grows, and nothing stands beside it any more.</summary>
    void Show()
    {
        (IsRunning, Won) = (false, draw.Reward);
        for (int i = 0; i < Cells; i++) rewardRollList[i].Node.Shown = i == Prize;
        rewardRollList[Prize].Node.ScaleTo(Largest, Lands).With(Easing.OutBack);
        frame.ScaleTo(Largest / Large, Lands).With(Easing.OutBack);
        heading.Text = !RewardRandomInfo.IsCoins(Won) && TableData.Now.GetWeaponByid(Won) is { } lent
            ? Words.Of("Yours! You start with {0} points", RewardRandomInfo.PointsAtStart(lent, level)) : Words.Of("Yours for this level!");
        light.Shown = true;
        prizeName.Get<Label>()!.Text = RewardRandomInfo.IsCoins(Won) ? Words.Of("Coins x{0}", Won == RewardRandomInfo.Twice ? 2 : 3)
            : Words.Of(TableData.Now.GetWeaponByid(Won)!.name);
        prizeName.Pop();
    }

    protected override void Destroyed()
    {
        foreach (string sound in (ReadOnlySpan<string>)["SE_ROLL", "SE_ROLL_STOP"]) QV.Sound.SoundManager.Stop(sound);
    }
}
