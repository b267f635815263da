/*
 * Works out what a finished level pays and plays the result as a row of delayed tweens.
 * SettleAniPlay adds the coins to UIManager.TempCoins before any tween starts, so the medals and
 * counting numbers are display only. The button and a timer both lead to End, which hands control
 * back through callBack; a lost level goes there directly and pays nothing.
 */
using Engine;
using QV.Data;
using QV.Sound;
using QVCore;
using vettle;

/// <summary>Celebrates a level that was won: its medals one after the other, the score, and the coins.</summary>
public sealed class GameWinSettle : Component
{
    const float FirstMedal = .45f, NextMedal = .45f, Counts = .8f, GoesBySelf = 12;

    public Label currScore = null!, acquireDollars = null!;
    public Node star_1 = null!, star_2 = null!, star_3 = null!;     // copper, silver, gold
    public Node doubleTips = null!, m_residueBullets = null!;
    public Button mButton = null!;

    Action? callBack;

    /// <summary>Shows a result. The coins are the player's at once, so that he may leave whenever he likes.</summary>
    public void SettleAniPlay(PlayerShootParam param, Action callBack)
    {
        this.callBack = callBack;
        mButton.Clicked += End;
        if (param.winLose == WinOrLose.Lose)
        {
            End();
            return;
        }
        int medals = param.phase switch { ShootPhase.Copper => 1, ShootPhase.Silver => 2, ShootPhase.Gold or ShootPhase.Crown => 3, _ => 0 };
        // A rate below 1 counts as 1, so it can't wipe out the coins.
        int factor = Math.Max(param.goldItemRate, 1), coins = SettleCoin(param) * factor;
        UIManager.TempCoins += coins;

        Core.Sound.Play($"fanfare_{param.phase.ToString().ToLowerInvariant()}");
        Core.Sound.PlayBGM(SoundEnum.BGM_LOBBY);
        Node[] stars = [star_1, star_2, star_3];
        for (int i = 0; i < stars.Length; i++)
        {
            stars[i].Shown = false;
            if (i < medals) Pop(stars[i], FirstMedal + i * NextMedal);
        }
        doubleTips.Shown = false;
        // The badge takes the slot after the last medal: two medals come at .45 and .9 seconds,
        // the badge at 1.35.
        if (factor > 1) Pop(doubleTips, FirstMedal + medals * NextMedal);
        m_residueBullets.Shown = param.residueBullets is > 0 and < int.MaxValue;
        m_residueBullets.Get<Label>()!.Text = $"x{param.residueBullets}";
        Count(currScore, param.score);
        Count(acquireDollars, coins);
        Tween.After(GoesBySelf, End, Node);
    }

    void Pop(Node node, float after) => Tween.After(after, () =>
    {
        node.Shown = true;
        node.LocalScale = new(.2f);
        node.ScaleTo(1, .3f).With(Easing.OutBack);
        Core.Sound.Play("SE_STAR");
    }, Node);

    void Count(Label label, int to)
    {
        label.Text = "0";
        Tween.Number(0, to, Counts, number => label.Text = $"{(int)MathF.Round(number)}", Node);
    }

    /// <summary>What the medal pays.</summary>
    public static int SettleCoin(PlayerShootParam param)
    {
        // The level is read from Core.Player, not from param, so choosenFieldID must still name
        // the level just played.
        if (DataManager.Instance.csvData?.GetLevelByID(Core.Player.param.choosenFieldID) is not { } level) return 0;
        return param.phase switch
        {
            ShootPhase.Copper => level.coinsStar1,
            ShootPhase.Silver => level.coinsStar1 + level.coinsStar2,
            ShootPhase.Gold or ShootPhase.Crown => level.coinsStar1 + level.coinsStar2 + level.coinsStar3,
            _ => 0,
        };
    }

    void End()
    {
        // The field is emptied before the call, so the action runs once even when both the button
        // and the timer arrive here.
        var then = callBack;
        callBack = null;
        then?.Invoke();
    }
}
