using Engine;
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

// What the player can do when everything has been handed out.
public abstract partial class ResultPanel
{
    /// <summary>Somebody may have something to show when all that a level brings is handed out. He calls back when the purse has changed.</summary>
    public static Action<Action>? HandedOut { get; set; }

    const float PassesBy = 1.3f;            // seconds, half of them after the pin has arrived

    void BtnEnabled()
    {
        HandedOut?.Invoke(SetCurrency);
        curWeapon.Shown = true;
        bool isTimed = DataManager.Instance.csvData?.GetChallengeDataByID(CurrLevel)?.IsTimed == true;
        BtnNext.Clicked = BtnChallenge.Clicked = EnterLevelOnClick;
        BtnReplay.Clicked = () =>
        {
            if (StrengthGainPanel.MayEnter()) Leave(replay);
        };
        BtnHome.Clicked = () => Leave(home);
        BtnHome.Usable = true;
        if (BtnReward.Clicked == null && RewardPath.HasParachute(CurrLevel)) DropParachute();
        if (isTimed) BtnChallenge.Node.Pop();               // a payday can't be played again
        else
        {
            BtnNext.Node.Pop();
            BtnReplay.Node.Pop();
        }
        if (IsNewRewardLevel && ShootParam.phase >= ShootPhase.Gold && !HasPrize && !isTimed && !BtnReward.Node.Shown && !UIManager.IsMateMet(CurrLevel))
            GoesOn.Through(BtnNext.Node, seconds: RewardPath.StepOf(MaxLevel) > 1 ? PassesBy : null);           // after gold there is nothing to decide, and only a new path to read
    }

    /// <summary>A present sinks in.</summary>
    void DropParachute()
    {
        const float Slowly = .2f;
        UIManager.RewardExhibitionCount++;
        BtnReward.Clicked = OnClickReward;
        BtnReward.Node.Shown = true;
        var clips = BtnReward.Get<ClipPlayer>()!;
        clips.Play();
        clips.States[0].Speed = Slowly;
    }

    void OnClickReward()
    {
        if (Resources.Load<Node>("UnPack/BonusSettle")?.Instantiate().Get<CountdownSettlement>() is not { } bonus) return;
        BtnReward.Node.Shown = curWeapon.Shown = false;
        bonus.OnSettleBonus(RewardPath.CoinsOfParachute(CurrLevel), () =>
        {
            bonus.Node.Destroy();
            curWeapon.Shown = true;
            SetCurrency();
        });
    }

    void EnterLevelOnClick()
    {
        GMSExt.LogClickBreakMainUI(CurrLevel + 1);
        Leave(next);
    }

    /// <summary>Once, however often somebody presses.</summary>
    void Leave(Action then)
    {
        BtnNext.Usable = BtnReplay.Usable = BtnChallenge.Usable = BtnHome.Usable = false;
        Get<Entrance>()!.Close(then);
    }
}
