using System.Numerics;
using Engine;
using QV.Data;
using QVCore;
using vettle;

/// <summary>
/// On some levels the highest target wears the crown. Who hits it before his last point turns gold into one, whatever happens to the friend.
/// </summary>
public sealed class CrownTarget : Component
{
    const float Share = 1.1f, Least = 1.7f, Most = 2.6f;       // of the head's width; how wide the crown is worn
    const float Sinks = .18f;                   // of its width, over the head
    const float Bows = -8;                      // degrees, towards the player
    const float Top = 190, Side = 50;           // of the screen, where a crown would be cut
    const float LogoTakes = 1.6f;               // seconds until the heart is full

    public Node targetLogo = null!;             // flies to the heart

    ShootView view = null!;
    Node worn = null!;                          // stands on the target

    static TableData Tables => TableData.Now;

    /// <summary>The fifth and the eighth level of a chapter, where a rifle is used and nothing but the friend has to be spared.</summary>
    public static bool IsIn(int level) => UIManager.isNewCrownSettle && level % 10 is 5 or 8 && level is >= Openings.Crowns and <= Global.MaxLevel &&
        Tables.GetLevelByID(level) is { } row && WeaponKind.Of(row).CrownTakesFriend &&
        !Tables.TargetData.Exists(t => t.Level == level && (t.ResourceName == "barrel" || t.ResourceName.StartsWith("bee_hive")));

    /// <summary>Lets the loading screen tell of it, unless the level has something else to say.</summary>
    public static void Announce(bool isLoading)
    {
        if (isLoading && UIManager.isNewCrownSettle && Core.Player.param.choosenFieldID is var level && IsIn(level) && Tables.GetLevelByID(level) is { tip: "" } row)
            row.tip = "One target wears the crown. Hit it before your last point.";
    }

    /// <summary>Crowns a target of a level that stands ready. Without all that belongs to it nobody wears a crown.</summary>
    public static void Crown(ShootView view)
    {
        if (!IsIn(view.proChallengData.ID) || Highest(view) is not { } target || Resources.Load<Node>("Prefabs/WornCrown") is not { } worn ||
            Resources.Load<ClipData>("Hud/HeartFills") is not { } fills ||
            Resources.Load<Node>("Hud/CrownTarget")?.Instantiate(view.floatingWordContrl.Node).Get<CrownTarget>() is not { } crown) return;
        (crown.view, crown.worn) = (view, worn.Instantiate());
        crown.PutOn(target);
        view.isGetCrown = false;
        view.mMediator.Struck = crown.OnHitTheTarget;
        view.scoreView.crownAccessInfo.AwaitTarget(fills);
    }

    /// <summary>If there are any, one that is there from the start and stays, and whose crown is seen below the score. Nothing stands above the highest.</summary>
    static TargetObject? Highest(ShootView view)
    {
        var eye = view.shooter.eyeCamera;
        bool IsSeen(TargetObject target)
        {
            var head = HeadOf(target);
            var (top, way) = (head.Centre with { Y = head.High.Y }, head.Centre - eye.Node.Position);
            return eye.ToScreen(top) is var at && at.Y < Camera.ScreenHeight - Top && at.X > Side && at.X < Camera.ScreenWidth - Side &&
                !Physics.Ray(eye.Node.Position, way, way.Length() - head.Size.Z, out _);
        }
        return view.targetMgr.foundRealTarget(0).Where(static t => t is { targetCtrl.TcType: TargetController.ObstacleType.None, prevTarObj: null })
            .OrderByDescending(static t => t.m_targetData is { CtrlAniStartDelay: 0, LeavesAfter: 0 } && !TargetAttriExt.check(t.viewAttribute, (int)TargetAttribs.ShowRandomOne))
            .ThenByDescending(IsSeen).ThenByDescending(static t => HeadOf(t).High.Y).FirstOrDefault();
    }

    static Bounds HeadOf(TargetObject target)
    {
        var parts = target.targetCtrl!.colliders.Select(static part => part.collider.Bounds);
        return parts.Aggregate(static (a, b) => new(Vector3.Min(a.Low, b.Low), Vector3.Max(a.High, b.High)));
    }

    void PutOn(TargetObject target)
    {
        target.targetCtrl!._isCrownTarget = true;
        var (head, (low, high)) = (HeadOf(target), worn.Get<Mesh>()!.Data!.Bounds());
        float wide = Math.Clamp(head.Size.X * Share, Least, Most), scale = wide / (high.X - low.X);
        (worn.LocalScale, worn.LocalAngles) = (new(scale), new(Bows, 0, 0));
        worn.Position = head.Centre with { Y = head.High.Y - wide * Sinks - low.Y * scale };
        worn.SetParent(target.transCenter.Parent);
    }

    /// <summary>The crown is the player's with the first hit.</summary>
    void OnHitTheTarget(ShootData shot)
    {
        var targets = view.targetMgr;
        int round = view.mMediator.CurPlayer.curRound;
        if (view.isGetCrown == true || !shot.listResults.Exists(hit => targets.foundTarget(round, hit.hitCollider) is { targetCtrl.IsCrownTarget: true })) return;
        view.isGetCrown = view.mMediator.isHitCrownTarget = true;
        view.energyLands = Time.Now + LogoTakes;
        view.floatingWordContrl.FloatingTargetLogo(view, targetLogo, worn.Position);
        worn.Destroy();
        foreach (var friend in targets.FoundObstacleTarget(round)) if (friend is { IsFriend: true, IsDead: false }) friend.aniPlayer?.CongratulateHighAction();
    }
}

/// <summary>What the screen of a battle shows of it.</summary>
public static class CrownTargetOnScreen
{
    const string Fills = "HeartFillsAni";

    static readonly Color empty = Color.Parse("#56689c");

    extension(FightFloatingWordContrl words)
    {
        /// <summary>The logo appears where the target was hit, and flies into the heart.</summary>
        public void FloatingTargetLogo(ShootView view, Node logo, Vector3 hitPos)
        {
            var crown = view.scoreView.crownAccessInfo;
            words.FloatingPrize(logo, hitPos, crown.go_heart_gray, crown.PlayFlyTargetLogoAni);
        }
    }

    extension(CrownAccessInfo crown)
    {
        /// <summary>The heart is empty until the target is hit.</summary>
        public void AwaitTarget(ClipData fills)
        {
            crown.ani.Add(fills, Fills);
            var heart = crown.go_heart_gray.Get<Image>()!;
            (heart.Sprite, heart.Paint) = (crown.go_heart_red.Get<Image>()!.Sprite = Resources.Load<Sprite>("heart"), empty);
            (crown.go_heart_red.Shown, crown.go_heart_gray.Shown) = (false, true);
        }

        /// <summary>The logo has arrived: the heart is full.</summary>
        public void PlayFlyTargetLogoAni()
        {
            Core.Sound.Play("SE_GETCURRENCY");
            crown.ani.Play(Fills);
        }
    }
}
