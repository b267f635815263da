using Engine;
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

// What comes over a battle when it is over: an offer, or one of the panels that close it.
public sealed partial class ShootView
{
    const float HitIsSeen = 1.5f, Laughs = 2.2f, Falls = 4;         // seconds after the end: at least, as long as somebody answers, and as long as somebody falls
    const float WeaponSinks = .1f, TopGone = 330, Clears = .25f, ModeEnds = 1;

    /// <summary>Asks whether the player wants more shots.</summary>
    public void OfferRevive(Action revive, Action quit)
    {
        ShowHud(false);
        Shooter.Trigger.Take(Hold.Panel);
        pauseCtrl.PauseOrStart(true);
        if (Open<ResurrectionPanel>("UnPack/ResurrectionPanel", Quit) is not { } offer) return;
        if (CurPlayer.way.HasMedals) offer.missing.Text = Words.Of("You scored {0}. Medals start at {1}.", CurPlayer.curScore, mMediator.Copper);
        offer.OnFail(() =>
        {
            ShowHud(true);
            GoOn(revive);
        }, Quit);

        void Quit() => GoOn(quit);

        void GoOn(Action answer)
        {
            pauseCtrl.PauseOrStart(false);
            answer();
            Shooter.Trigger.Free(Hold.Panel);
        }
    }

    public void OnFail(PlayerProxy proxy, Action Callback)
    {
        btnCancel.Shown = false;
        if (CurPlayer.IsTimed) countDownstart.OnTimeOut(Lose);
        else Lose();

        void Lose()
        {
            countDownstart.OnSettle();
            ShowHud(false);
            Open<FailPanel>(ContrastTest.IsOpenClassic ? "UnPack/FailPanelOld" : "UnPack/FailPanel", Callback)?.OnInit(proxy, this, Callback);
        }
    }

    /// <summary>Lets the player see once more all of the field, where whoever was hit last has his say, and then what he has won.</summary>
    public void QuitBattleAni(PlayerShootParam param, Action callBack)
    {
        btnCancel.Shown = false;
        if (CurPlayer.IsTimed)
        {
            countDownstart.OnTimeOut(() => SettleOfPayday(param, callBack));
            return;
        }
        Node.Add<TouchArea>();
        Node.Add<Hurry>();                      // a click brings the result
        targetMgr.GoOn(CurPlayer.curRound);
        shooter.armCtrl.OnReload();
        shooter.PlayerOnReady(isCancelShoot: false, isNewRound: false);
        Tween.After(WeaponSinks, () => TakeItWithHumour(hasGold: param.phase >= ShootPhase.Gold), Node);
        WhenAllIsSeen(MathF.Max(HitIsSeen, energyLands - Time.Now), () =>
        {
            ShowHud(false);
            rectTop.SlideY(TopGone, Clears).Then(() =>
            {
                if (param.phase == ShootPhase.Crown) SettleOfCrown(param, callBack);
                else SettleOfWin(param, callBack);
            });
        });
    }

    /// <summary>Whoever still falls lands first, and who answers may do so for a moment. Where nobody does anything, nobody waits.</summary>
    void WhenAllIsSeen(float least, Action then)
    {
        var all = targetMgr.GetRoundTargets(CurPlayer.curRound);
        Face[] faces = [.. all.SelectMany(static t => t.m_objShape.GetAll<Face>())];
        FallsWithoutCords[] falling = [.. all.SelectMany(static t => t.m_objShape.GetAll<FallsWithoutCords>())];
        float most = MathF.Max(least, Falls);
        Tween? wait = null;
        wait = Tween.Number(0, most, most, passed =>
        {
            bool isSeen = passed >= least && !Array.Exists(falling, static f => f.IsFalling) && (passed >= Laughs || !Array.Exists(faces, static f => f.IsBusy));
            if (isSeen) wait!.Length = 0;
        }, Node).Then(then);
    }

    /// <summary>Whoever carried targets laughs about it, and the friend cheers for gold. A target with a face still answers its own hit.</summary>
    void TakeItWithHumour(bool hasGold)
    {
        foreach (var one in targetMgr.GetRoundTargets(CurPlayer.curRound))
            if (one.aniPlayer is TargetExplodEffect friend)
            {
                if (hasGold) friend.Celebrate();
            }
            else if (!one.isRealTarget) foreach (var face in one.m_objShape.GetAll<Face>()) face.Laugh();
    }

    /// <summary>Ends a battle beside the map. The panel of its mode knows what that brings.</summary>
    public override void OnModeQuit(bool isWin, Action callBack)
    {
        btnCancel.Shown = windUI.Node.Shown = false;
        Tween.After(ModeEnds, () =>
        {
            ShowHud(false);
            Open<IModeResult>(CurPlayer.way.Result, callBack)?.Settle(CurPlayer, isWin, callBack);
        }, Node);
    }

    static void SettleOfWin(PlayerShootParam param, Action callBack) =>
        Open<GameWinSettle>("UnPack/SettlePanelOfWinNew", callBack)?.SettleAniPlay(param, callBack);

    void SettleOfCrown(PlayerShootParam param, Action callBack) =>
        Open<CrownSettlementPanel>(UIManager.isNewCrownSettle ? "UnPack/SettlePanelOfCrownNew" : "UnPack/SettlePanelOfCrown", callBack)?.OnCrownEnter(param, proChallengData, callBack);

    /// <summary>Fades what the battle says, or brings it back.</summary>
    void ShowHud(bool shown)
    {
        btnCancel.Shown = false;
        wholeScreen.Touch = shown;
        wholeScreen.FadeTo(shown ? 1 : 0, Clears);
    }
}
