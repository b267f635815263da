using Engine;
using QVCore;
using vettle;

/// <summary>What a newcomer is told in the first levels, and when.</summary>
public static class Lessons
{
    const int FirstLevel = 1, Stars = 2;        // levels
    const float FieldIsSeen = 2.5f;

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
        if (UIProgressTip.Open) UIProgressTip.Follow(view);
        if (UIManager.ExecuteGuideAni(level)) Tween.After(FieldIsSeen, () => Speak(UIGuidePanel.Aims), view.Node);
        else if (UIProgressTip.Open && level == Stars && Core.Player.maxlevel < level && !Player.instance.guideLVs.Contains(level))
        {
            Player.instance.SetGuideInfo(level);
            NewGuidance.Open(then);
        }
        else then();

        void Speak(int order)
        {
            if (Resources.Load<Node>("UnPack/Guide")?.Instantiate().Get<UIGuidePanel>() is { } panel) panel.OnInit(order, view, then);
            else then();
        }
    }
}
