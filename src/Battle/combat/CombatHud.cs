using System.Numerics;
using Engine;

/// <summary>The player's life. A second bar shows for a moment how much a blow has cost.</summary>
public sealed class PlayerHpBarCtrl : Component
{
    const float Whole = 100, Follows = .5f;     // seconds of real time

    public Slider playerHpSlider = null!, interiorSlider = null!;

    float started = float.NegativeInfinity, fromValue, toValue;

    public void SetPlayerHp(float curHp)
    {
        (started, fromValue, toValue) = (Time.Real, interiorSlider.Value, curHp / Whole);
        playerHpSlider.Value = toValue;
    }

    protected override void Update()
    {
        if (toValue == interiorSlider.Value || started < 0) return;
        interiorSlider.Value = float.Lerp(fromValue, toValue, Math.Clamp((Time.Real - started) / Follows, 0, 1));
    }
}

/// <summary>Counts the heads that were hit, for as long as they follow each other.</summary>
public sealed class HeadShotCtrl : Component
{
    const float timer = 5;

    public Label headShotCount = null!;
    public Label brings = null!;                // what each of them pays
    public Node point = null!;

    float curTime;

    protected override void Created() => brings.Text = $"+{NightShift.PerHat}";

    public void OnHeadShot(PlayerInfo CurPlayer)
    {
        curTime = 0;
        headShotCount.Text = $"x{++CurPlayer.headShot}";
        QVCore.Core.Sound.Play("head_hit");
        Get<ClipPlayer>()!.Stop();
        Get<ClipPlayer>()!.Play(point.Shown ? "HeadShotTextAni" : "HeadShotShow");
        point.Shown = true;
    }

    protected override void Update()
    {
        if (point.Shown && (curTime += Time.Delta) >= timer) point.Shown = false;
    }
}

/// <summary>Warns of something that goes off.</summary>
public sealed class BlastingPromptCtrl : Component
{
    static readonly Vector3 onFront = new(0, -2.6f, -2.2f);     // from its top, on the side of the player

    public Node goRoot = null!;

    Node? blastTrans;

    public void OnInit(Node over) => blastTrans = over;

    protected override void Started()
    {
        var player = Get<ClipPlayer>()!;
        Later(player.Play("BlastingPromptEnterAni"), () => player.Play("BlastingPromptCycleAni"));
    }

    protected override void Update()
    {
        if (blastTrans.Exists()) Node.Position = blastTrans.Position + onFront;
    }

    public void OnExplode() => Node.Destroy();
}
