using Engine;
using QVCore;
using vettle;

/// <summary>Twelve stars around the sight. They light up one after another while the rifle comes up: when all of them shine, it is still.</summary>
public sealed class UIProgressTip : Component
{
    const int maxCount = 12, FirstLevels = 4;
    const float Sinks = .1f, Shines = .2f;

    public Node parentTrans = null!;            // the ring
    public Node goPoint = null!;                // its first star

    readonly List<Node> pointList = [];
    float timer, length;
    Tween? ending;

    /// <summary>The player is new, and in one of the levels that have it.</summary>
    public static bool Open => UIManager.showPrepareProgress(Core.Player.param.choosenFieldID) && Core.Player.maxlevel < FirstLevels;

    /// <summary>Puts it around the sight of a battle.</summary>
    public static void Follow(ShootView view)
    {
        if (Resources.Load<Node>("UnPack/ProgressTip")?.Instantiate(view.Node).Get<UIProgressTip>() is not { } tip) return;
        var shooter = view.shooter;
        shooter.OnStatusChanged += status =>
        {
            if (status == Shooter.Shoot_Status.Drawing) tip.OnPrepareShoot(shooter.armCtrl.GetAnimReadyLen());
            else if (status != Shooter.Shoot_Status.Aiming) tip.OnCancelPrepare();
        };
    }

    protected override void Created()
    {
        pointList.Add(goPoint);
        for (int i = 1; i < maxCount; i++)
        {
            var point = goPoint.Instantiate(parentTrans);
            point.LocalAngles = new(0, 0, -360f / maxCount * i);
            pointList.Add(point);
        }
        parentTrans.Shown = false;
    }

    /// <summary>Fills it in so many seconds.</summary>
    public void OnPrepareShoot(float length)
    {
        ending?.Cancel();
        (timer, this.length) = (0, length);
        Light(0);
        parentTrans.Shown = true;
    }

    /// <summary>The rifle sinks again.</summary>
    public void OnCancelPrepare()
    {
        if (length == 0) return;
        ending = Tween.Number(timer / length, 0, Sinks, Light, Node).Then(Hide);
        length = 0;
    }

    protected override void Update()
    {
        if (length == 0) return;
        timer += Time.Delta;
        Light(timer / length);
        if (timer < length) return;
        length = 0;
        ending = Tween.After(Shines, Hide, Node);
    }

    void Light(float progress)
    {
        for (int i = 0; i < maxCount; i++) pointList[i].Shown = i < MathF.Ceiling(maxCount * progress);
    }

    void Hide() => parentTrans.Shown = false;
}
