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

    static bool IsPayday => DataManager.Instance.csvData?.GetChallengeDataByID(CurrLevel)?.IsTimed == true;

    void BtnEnabled()
    {
        HandedOut?.Invoke(SetCurrency);
        curWeapon.Shown = true;
        BtnNext.Clicked = BtnChallenge.Clicked = EnterLevelOnClick;
        BtnReplay.Clicked = () =>
        {
            GMSExt.LogLevelReplay(CurrLevel);
            Leave(replay);
        };
        BtnHome?.Clicked = () => Leave(home);
        BtnHome?.Usable = true;
        foreach (var way in (ReadOnlySpan<Button>)(IsPayday ? [BtnChallenge] : [BtnNext, BtnReplay])) way.Node.Pop();         // a payday can't be played again
        if (BtnReward.Clicked == null && RewardPath.DropsParachute(CurrLevel)) DropParachute();
    }

    /// <summary>A present sinks in. Until it is taken, keys open it and lead nowhere else.</summary>
    void DropParachute()
    {
        const float Slowly = .2f;
        KeysLeadOn(false);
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
        bonus.OnSettleBonus(RewardPath.TakeParachute(CurrLevel), () =>
        {
            bonus.Node.Destroy();
            curWeapon.Shown = true;
            SetCurrency();
            KeysLeadOn(true);
        });
    }

    void KeysLeadOn(bool lead) => BtnNext.Get<GoKey>()!.On = BtnChallenge.Get<GoKey>()!.On = lead;

    void EnterLevelOnClick()
    {
        GMSExt.LogClickBreakMainUI(CurrLevel + 1);
        Leave(next);
    }

    /// <summary>Leaves the panel once, however often somebody presses.</summary>
    void Leave(Action then)
    {
        BtnNext.Usable = BtnReplay.Usable = BtnChallenge.Usable = false;
        BtnHome?.Usable = false;
        Get<Entrance>()!.Close(then);
    }
}
