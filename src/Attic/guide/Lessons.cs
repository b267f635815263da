/*
 * Picks what a newcomer is shown and passes on the continuation of the battle, which a panel or
 * card calls once it is closed, or which runs at once when there is nothing to show. Give expects
 * a call with isReady false, then one with true. The flash, the wave hint and the ring of stars
 * run alongside and hold nothing up.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>What a newcomer is told in the first levels and before his first wave, and when.</summary>
public static class Lessons
{
    const int FirstLevel = 1, Stars = 2;        // levels
    const float FieldIsSeen = 2.5f;
    const string ToldOfWaves = "told-of-waves";

    /// <summary>Explains a level before its field shows itself, and again before the first shot. The battle goes on then.</summary>
    public static void Give(ShootView view, bool isReady, Action then)
    {
        int level = view.proChallengData.ID;
        if (!isReady)
        {
            if (UIManager.ExecuteGuideAni(level)) Speak(level == FirstLevel ? UIGuidePanel.Greets : UIGuidePanel.Begs);
            else then();
            return;
        }
        if (UIManager.openTargetFlash(level)) view.targetMgr.PlayFlashAni();
        if (UIManager.isGuideVersion && view.mMediator.MaxRound > 0 && Settings.GetInt(ToldOfWaves) == 0) PointToWave();
        if (UIProgressTip.Open) UIProgressTip.Follow(view);
        // Speech goes first: level 2 gets the card only if ExecuteGuideAni declines it.
        if (UIManager.ExecuteGuideAni(level)) Tween.After(FieldIsSeen, () => Speak(UIGuidePanel.Aims), view.Node);
        else if (UIProgressTip.Open && level == Stars && Core.Player.maxlevel < level && !Player.instance.guideLVs.Contains(level))
        {
            Player.instance.SetGuideInfo(level);
            NewGuidance.Open(then);
        }
        else then();

        void PointToWave()
        {
            var call = Tween.After(FieldIsSeen, () => view.targetStateContrlUI.ShowOrHideTapTips(true), view.Node);
            Messenger.AddListener(MsgType.AIM_CANCEL_HIDE_BUFF_ICON, OnAim);

            // Aiming within 2.5 seconds cancels the hand before it appears. The lesson is stored
            // only here, so showing the hand alone doesn't count as told.
            void OnAim(bool isOver)
            {
                if (isOver) return;
                Messenger.RemoveListener(MsgType.AIM_CANCEL_HIDE_BUFF_ICON, OnAim);
                call.Cancel();
                view.targetStateContrlUI.ShowOrHideTapTips(false);
                Settings.Set(ToldOfWaves, 1);
            }
        }

        void Speak(int order)
        {
            // Without a panel nobody else would call then, and the battle would wait forever.
            if (Resources.Load<Node>("UnPack/Guide")?.Instantiate().Get<UIGuidePanel>() is { } panel) panel.OnInit(order, view, then);
            else then();
        }
    }
}
