/*
 * Puts a model of a target on a stage, with words about it, and hands control back through a
 * callback. ShowObstacleCue keeps the view and the job, loads the figure and lets it come in; a
 * tap then runs OnCloseExhibition, which clears the stage. Both that way and a failed load end in
 * OnExhibitionComplete, so the caller goes on even without a model.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>Introduces somebody whom the player has not met, and waits for a tap.</summary>
public sealed class ObstacleInfo : Component
{
    const float Comes = .5f, Aside = 8, Goes = .2f, CrownComes = .35f, CrownFlies = .5f, CrownAway = 30;

    public Camera eye = null!;
    public Node mTransPoint = null!;            // where the figure stands
    public Node crown = null!;                  // that the friend brings
    public Button btn = null!;
    public Node forbidden = null!, allowed = null!;         // what is said about it
    public Node why = null!, whyFriend = null!;             // what it brings to spare it, or her
    public Entrance front = null!, behind = null!;

    ShootView view = null!;
    Action? OnComplete;
    /// <summary>
    /// Set only for a Woman; while it is null, closing skips the crown's flight.
    /// </summary>
    Node? goal;

    /// <summary>Shows a kind of target. The friend's crown flies to the score in the end, and then the job is done.</summary>
    public void ShowObstacleCue(string name, TargetController targetCtrl, ShootView view, Action job)
    {
        (this.view, OnComplete) = (view, job);
        bool isFriend = targetCtrl.TcType == TargetController.ObstacleType.Woman;
        if (LoadObstacleModel(name) is not { } figure)
        {
            // Without a figure there is no tap to wait for, so the alpha that closing would fade
            // to is set at once.
            view.wholeScreen.Alpha = 1;
            OnExhibitionComplete();
            return;
        }
        if (isFriend) goal = view.scoreView.crownAccessInfo.go_heart.Find("prize");
        // Only ForbidAttack shows the ban; any other prompt type counts as allowed.
        forbidden.Shown = targetCtrl.promptType == TargetController.TargetPromptType.ForbidAttack;
        allowed.Shown = !forbidden.Shown;
        (why.Shown, whyFriend.Shown) = (!isFriend, isFriend);
        var givenName = whyFriend.Find("givenName")!;
        if (Player.instance.Companion is { } friend) givenName.Get<Label>()!.Text = friend.givenName;
        else givenName.Shown = false;
        btn.Clicked = OnCloseExhibition;
        Core.Sound.Play("UI_TURN_OUT");

        figure.SetLayer(Layers.Number("Cue"));
        figure.LocalPosition = new(Aside, 0, 0);
        // The turn of +120 below cancels this -120, so the figure ends at angle 0 in the middle of
        // its stage.
        figure.LocalAngles = new(0, -120, 0);
        figure.MoveLocalTo(default, Comes).With(Easing.OutCubic);
        figure.TurnBy(new(0, 120, 0), Comes).With(Easing.OutBack);
        if (isFriend) Tween.After(CrownComes, () => crown.ScaleTo(1, Comes).With(Easing.OutBack), Node);
    }

    Node? LoadObstacleModel(string name)
    {
        if (Resources.Load<Node>("Prefabs/Obstacle/" + name)?.Instantiate(mTransPoint) is { } model) return model;
        Log.Error("LoadObstacleModel:name=" + name);
        return null;
    }

    void OnCloseExhibition()
    {
        // Cleared first, so that a second tap can't start the exit again and run the job twice.
        btn.Clicked = null;
        view.wholeScreen.FadeTo(1, Goes);
        front.Leave();
        behind.Leave();
        mTransPoint.ScaleTo(0, Goes).With(Easing.InQuad);
        if (!goal.Exists())
        {
            // Waits .2 seconds, as long as the fade and the shrinking take.
            Tween.After(Goes, OnExhibitionComplete, Node);
            return;
        }
        Core.Sound.Play("SE_SCORE_SHOW");
        crown.ScaleTo(.15f, CrownFlies).With(Easing.InQuad);
        // The goal has a place on the screen, the crown one in the world: the eye converts it,
        // with 30 as the depth.
        crown.MoveTo(eye.FromScreen(goal.Position with { Z = CrownAway }), CrownFlies).With(Easing.InBack).Then(() =>
        {
            Core.Sound.Play("SE_RESULT_TROPHY");
            goal.Bump(1.5f);
            OnExhibitionComplete();
        });
    }

    void OnExhibitionComplete()
    {
        Node.Destroy();
        OnComplete?.Invoke();
    }
}
