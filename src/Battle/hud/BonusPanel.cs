using Engine;
using QVCore;
using vettle;

/// <summary>Shows what a little show has brought. When the player takes it, it flies to where it counts.</summary>
public sealed class BonusPanel : Component
{
    const float Opens = .3f, Fades = .14f, Aims = .2f, Shrinks = .3f;

    public Group rest = null!;                  // all but the coin
    public Node go_ball = null!, go_time = null!, go_bullet = null!, go_attackRange = null!;
    public Label amount = null!, what = null!;
    public Button btn_receive = null!;

    ShootView view = null!;

    /// <summary>What a bonus is.</summary>
    public static string Say(Enum_RewardItemType type) => type switch
    {
        Enum_RewardItemType.Time => Words.Of("More time on the clock"),
        Enum_RewardItemType.Bullet => Words.Of("More shots for this level"),
        _ => Words.Of("A much wider spread"),
    };

    /// <summary>How much it is.</summary>
    public static string Amount(Enum_RewardItemType type) => type switch
    {
        Enum_RewardItemType.Time => $"+{Bonus.Seconds} s",
        Enum_RewardItemType.Bullet => $"+{Bonus.Shots}",
        _ => $"x{Bonus.Wider}",
    };

    /// <summary>Holds the battle as soon as it is open, and until the bonus has arrived.</summary>
    public void Open(ShootView battle, Enum_RewardItemType type, Action arrived)
    {
        view = battle;
        (go_time.Shown, go_bullet.Shown, go_attackRange.Shown) =
            (type == Enum_RewardItemType.Time, type == Enum_RewardItemType.Bullet, type == Enum_RewardItemType.AttackRange);
        what.Text = Say(type);
        amount.Text = Amount(type);
        Core.Sound.Play("SE_OPEN_BOX");
        Tween.After(Opens, () => view.pauseCtrl.PauseOrStart(true), Node);
        btn_receive.Clicked += () =>
        {
            btn_receive.Usable = false;
            rest.FadeTo(0, Fades);
            Fly(go_ball, view, type, Arrive);
        };

        void Arrive()
        {
            Core.Sound.Play("SE_BINGOBOARD");
            arrived();
            Leave();
        }
    }

    /// <summary>Sends a coin to where a bonus counts.</summary>
    public static void Fly(Node coin, ShootView view, Enum_RewardItemType type, Action there)
    {
        if (type != Enum_RewardItemType.AttackRange)
        {
            coin.FlyTo(type == Enum_RewardItemType.Time ? view.countDown.Node : view.clipController.count.Node, there);
            return;
        }
        var aim = view.shooter.eyeCamera.ToScreen(view.shooter.m_transScopePos!.Position);
        coin.MoveTo(aim with { Z = 0 }, Aims).Then(() => coin.ScaleTo(0, Shrinks).Then(there));
    }

    /// <summary>A level that is decided meanwhile takes it with it.</summary>
    protected override void Update()
    {
        if (Shooter.Trigger.Has(QV.Util.Hold.Over)) Leave();
    }

    void Leave()
    {
        view.pauseCtrl.PauseOrStart(false);
        Node.Destroy();
    }
}
