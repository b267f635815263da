using Engine;

/// <summary>A hand that taps in the field, for who doesn't know yet what to do with a new wave.</summary>
public static class TapTips
{
    extension(TargetStateContrlUI waves)
    {
        public void ShowOrHideTapTips(bool show)
        {
            var tips = waves.Node.Find("tapTips(Clone)") ?? (show ? Resources.Load<Node>("Hud/TapTips")?.Instantiate(waves.Node) : null);
            tips?.Shown = show;
            if (show && tips?.Get<ClipPlayer>() is { } ani) ani.Later(ani.Play("TouchTipsEnterAni"), () => ani.Play("TouchTipsAni"));
        }
    }
}
