using Engine;
using QV.Util;

/// <summary>Who aims a shotgun sees a dot on everybody whom this shot would hit. The first one hangs in the layout, and others are made like it.</summary>
public sealed class SpreadMarks : Component
{
    readonly List<Node> dots = [];

    BaseShootView view = null!;
    int shown;

    protected override void Created()
    {
        view = Node.GetAbove<BaseShootView>()!;
        dots.Add(Node.Children[0]);
    }

    protected override void LateUpdate()
    {
        int before = shown;
        shown = 0;
        if (view.shooter is { Status: Shooter.Shoot_Status.Aiming, MayFire: true, mCurPlayer: { Kind.Spreads: true, IsLent: false } } shooter && InputHelper.IsPress)
            foreach (var target in shooter.Covered) Mark(shooter.eyeCamera, target);
        for (int i = shown; i < before; i++) dots[i].Shown = false;
    }

    void Mark(Camera eye, TargetObject target)
    {
        if (!target.transCenter.Exists() || target is { isRealTarget: false }) return;
        if (shown == dots.Count) dots.Add(dots[0].Instantiate(Node));
        var dot = dots[shown++];
        dot.Position = eye.ToScreen(target.transCenter.Position) with { Z = 0 };
        dot.Shown = true;
    }
}
