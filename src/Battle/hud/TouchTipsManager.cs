using System.Numerics;
using Engine;
using QV.Util;
using vettle;

/// <summary>
/// Teaches the player's hand. Whoever presses high up sees, when he is done, a hand in a light at the place from which one aims
/// best; and whoever hesitates in the first level sees one that drags, as far as it takes, and lets go when the crosshair is on a target.
/// Words say the same until he has dragged and shot, and to whoever holds the weapon up only what comes next: an arrow leads him to a target, for
/// the crosshair isn't where he has pressed.
/// </summary>
public sealed class TouchTipsManager : Component
{
    const int Blinks = 4;
    const float Dim = .5f, Fades = .5f;
    const float Hesitates = .5f;                // seconds
    const float Comes = .25f, Presses = .25f, Drags = .5f, Rests = .35f, Lifted = 1.25f;
    const float High = .9f;                     // of the picture's height: above that a mouse has no room to aim up
    const float Below = 150;                    // the crosshair, where the hand hides nothing
    const float Beside = 130;                   // the crosshair, within what the scope shows

    public Image touchTipsRect = null!;         // the light
    public Label txtTips = null!;
    public Node how = null!;                    // the words
    public Label words = null!;
    public Node way = null!;                    // an arrow that leads the crosshair to a target
    public Group hand = null!;
    public Node pressed = null!;                // shows that it is down
    public Node aim = null!;                    // a crosshair that follows it

    bool isTaught = true;
    Node? sign;                                 // his own crosshair
    ShootView view = null!;
    Routine? blinks;

    protected override void Created() => view = Node.GetAbove<ShootView>()!;
    protected override void Destroyed() => ShowGesture(false);

    // ---------------------------------------------------------------- the light

    /// <summary>Takes the pixel of a press.</summary>
    public void tryShowTips(Vector3 screenTouchPos)
    {
        if (!isTaught || screenTouchPos.Y < Camera.ScreenHeight * High) return;
        txtTips.Text = Words.Of("Best Control Area");
        blinks?.Stop();
        touchTipsRect.Node.Shown = false;
        blinks = Start(Blink());
    }

    /// <summary>He neither aims nor reads.</summary>
    bool IsFree => view.MayChangeWeapon && !AlertTips.IsShown && !how.Shown;

    IEnumerator<Wait> Blink()
    {
        while (InputHelper.IsPress || !IsFree) yield return Wait.Step;          // nothing lies over what he aims at
        touchTipsRect.Node.Shown = true;
        touchTipsRect.Colour = Color.White.WithAlpha(Dim);
        for (int i = 0; i < 2 * Blinks && IsFree; i++)
        {
            touchTipsRect.FadeTo(i % 2 == 0 ? 1 : Dim, Fades);
            for (float end = Time.Now + Fades; Time.Now < end && IsFree;) yield return Wait.Step;
        }
        touchTipsRect.Node.Shown = false;
    }

    // ---------------------------------------------------------------- the hand

    /// <summary>Shows the gesture, once to its end, to whoever doesn't drag at once. Until then there is no other advice.</summary>
    public void Teach(Shooter shooter, TargetManager targets)
    {
        (isTaught, shooter.IsNew, sign) = (false, true, shooter.Go_Crosshair?.FindDeep("sign"));
        Start(WaitForAim(shooter, targets));
        Start(Tell(shooter, targets));
    }

    IEnumerator<Wait> Tell(Shooter shooter, TargetManager targets)
    {
        var player = shooter.mCurPlayer!;
        var standing = targets.foundRealTarget(player.curRound);
        while (player.curArrow == 0 || shooter.IsNew)
        {
            bool aims = shooter.aimStatus == Shooter.Aiming_Status.Aim_End;        // he sees through the scope
            bool isThere = aims && shooter.IsOnTarget;
            how.Shown = !shooter.bulletFlying;
            words.Text = Words.Of(!aims ? "Hold anywhere, drag the crosshair, let go." : isThere ? "Now let go!" : "Drag the crosshair onto a target.");
            way.Shown = how.Shown && aims && !isThere && Lead(shooter, standing);
            yield return Wait.Step;
        }
        how.Shown = way.Shown = false;
    }

    /// <summary>The arrow lies beside the crosshair, and points to whoever is closest to it. False when nobody is there.</summary>
    bool Lead(Shooter shooter, List<TargetObject> targets)
    {
        if (targets.Count == 0) return false;
        var from = Seen(shooter, shooter.m_transScopePos!);
        var to = new Vector2(float.MaxValue);
        foreach (var target in targets)
        {
            if (target.IsDead) continue;
            var turn = Seen(shooter, target.transCenter) - from;
            if (turn.LengthSquared() < to.LengthSquared()) to = turn;
        }
        way.Position = OnScreen(shooter, shooter.m_transScopePos!) + new Vector3(Vector2.Normalize(to) * Beside, 0);
        way.LocalAngles = new(0, 0, MathF.Atan2(to.Y, to.X) / Angles.Degree);
        return true;
    }

    IEnumerator<Wait> WaitForAim(Shooter shooter, TargetManager targets)
    {
        for (float waited = 0; shooter.IsNew;)
        {
            yield return Wait.Step;
            if (!InputHelper.IsPress && !shooter.bulletFlying) waited += Time.Delta;
            if (waited < Hesitates) continue;
            if (targets.foundRealTarget(0) is not [var target, ..]) break;
            var (from, to) = (shooter.m_transScopePos!, target.transCenter);
            var gesture = Start(Drag(OnScreen(shooter, from), OnScreen(shooter, to), AimController.WayOf(Seen(shooter, to) - Seen(shooter, from))));
            while (hand.Node.Shown && !InputHelper.IsPress) yield return Wait.Step;
            if (!hand.Node.Shown) break;
            gesture?.Stop();
            Tween.CancelAll(hand.Node);
            Tween.CancelAll(aim);
            ShowGesture(false);
            waited = 0;                         // he may have seen too little of it
        }
        isTaught = true;
    }

    static Vector3 OnScreen(Shooter shooter, Node thing) => shooter.eyeCamera.ToScreen(thing.Position) with { Z = 0 };

    /// <summary>Degrees to the right and up.</summary>
    static Vector2 Seen(Shooter shooter, Node thing)
    {
        var there = shooter.eyeCamera.Node.ToLocal(thing.Position);
        return new Vector2(MathF.Atan2(there.X, there.Z), MathF.Atan2(there.Y, there.Z)) / Angles.Degree;
    }

    /// <summary>His own crosshair makes way for that of the hand: there is one at a time.</summary>
    void ShowGesture(bool isShown)
    {
        hand.Node.Shown = aim.Shown = isShown;
        if (sign.Exists()) sign.Shown = !isShown;
    }

    IEnumerator<Wait> Drag(Vector3 from, Vector3 to, Vector2 way)
    {
        var node = hand.Node;
        (node.Position, node.LocalScale, hand.Alpha, pressed.Shown) = (from - new Vector3(0, Below, 0), new(Lifted), 0, false);
        (aim.Position, aim.LocalScale) = (from, Vector3.One);
        ShowGesture(true);
        hand.FadeTo(1, Comes);
        yield return Wait.Seconds(Comes);
        node.ScaleTo(1, Presses);
        yield return Wait.Seconds(Presses);
        pressed.Shown = true;
        node.MoveTo(node.Position + new Vector3(way, 0), Drags);
        aim.MoveTo(to, Drags);
        yield return Wait.Seconds(Drags + Rests);
        pressed.Shown = false;
        aim.Bump(1.4f);
        node.ScaleTo(Lifted, Presses);
        yield return Wait.Seconds(Presses);
        hand.FadeTo(0, Comes);
        yield return Wait.Seconds(Comes);
        ShowGesture(false);
    }
}
