using System.Numerics;
using Engine;
using QVCore;

/// <summary>The root of a battle: brings its screen, and tells everybody that it may begin. Between two rooms it walks.</summary>
public sealed class Shoot : Component
{
    const float Step = .36f, Bob = .5f;         // seconds that a step takes, and how much it lifts him
    const float Seen = 1.5f;                    // so much longer than it is seen he walks

    public Node mTranShooter = null!;           // carries the shooter

    Vector3 setOut;

    ArmController Arm => mTranShooter.Get<Shooter>()!.armCtrl;

    public void Init(GameType gameType)
    {
        if (Resources.Load<Node>(WayToPlay.Now.Screen)?.Instantiate() is not { } panel) return;
        var view = panel.Get<BaseShootView>()!;
        (view.mTransShooter, view.mShoot) = (mTranShooter, this);
        EngineFacade.Instance.SendNotification(Notices.BattleReady);
    }

    /// <summary>Lays the weapon down and walks to a place, so many units a second. Calls when he is most of the way there.</summary>
    public void WalkToTheEndOfRoom(Vector3 endPos, float moveSpeed, Action callBack)
    {
        setOut = Node.Position;
        Arm.OnPlayerMove();
        float time = Vector3.Distance(setOut, endPos) / moveSpeed;
        int steps = 0;
        Tween.Number(0, 1, time, part =>
        {
            float pace = part * time / Step;
            Node.Position = Vector3.Lerp(setOut, endPos, part) + new Vector3(0, MathF.Abs(MathF.Sin(pace * MathF.PI)) * Bob, 0);
            if (pace < steps) return;
            steps++;
            Core.Sound.Play("zombie_step", volume: .6f);
        }, Node);
        Tween.After(time / Seen, callBack, Node);
    }

    /// <summary>He stands where he has set out, in a room that looks like another one, and takes the weapon up.</summary>
    public void OnMoveOver()
    {
        Node.Position = setOut;
        Node.Jump();
        Arm.OnMoveOver();
    }
}
