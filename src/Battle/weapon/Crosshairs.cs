using System.Numerics;
using Engine;
using QV.Util;
using vettle;

/// <summary>What happens to a shot, as crosshairs show it.</summary>
public enum Bow_Anim { idle, pull, shoot, shake, intro, hit, end, stand, fastShoot }

/// <summary>Carries the projectile of the next shot.</summary>
public sealed class Bow : Component
{
    public ArrowObject? arrowObj;

    /// <summary>Seconds from one place to another.</summary>
    public static float GetTotalFlightTime(Vector3 start, Vector3 dest, float velocity) =>
        velocity == 0 ? float.PositiveInfinity : Vector3.Distance(start, dest) / velocity;
}

/// <summary>A crosshair that stands in the field, before the eye.</summary>
public class CrosshairObject : Component
{
    public ClipPlayer? m_anim;          // its clips have the names of what happens

    public Bow_Anim mCurStatus { get; private set; } = Bow_Anim.intro;

    public virtual void PlayAnim(Bow_Anim toStatus)
    {
        if (m_anim == null || toStatus == mCurStatus) return;
        mCurStatus = toStatus;
        if (toStatus is Bow_Anim.idle or Bow_Anim.pull or Bow_Anim.shoot) Play(toStatus, GamePredata.Instance.ShootingPreparationSpeed);
        else if (toStatus == Bow_Anim.hit) Play(toStatus, 1);
    }

    public void OnChangeShotGun()
    {
        if (m_anim != null) Play(Bow_Anim.idle, GamePredata.Instance.ShootingPreparationSpeed);
    }

    void Play(Bow_Anim what, float speed)
    {
        string name = what.ToString();
        if (m_anim![name] is { } clip) clip.Speed = speed;
        m_anim.Play(name);
    }
}

/// <summary>That of a gun with a crank: its arms spread with each bullet and close again, and their colour tells what the gun does.</summary>
public sealed class CrosshairsMonitor : CrosshairObject
{
    public List<Image> Arms = [];               // each turned to its side
    public Color Rests, Touched, Fires;
    public Color Nobody;                        // he presses, and it waits for somebody
    public float Offset = 33, Spread = 16;      // of the arms from the middle, and how much farther a bullet drives them
    public float Closes = .15f;                 // seconds

    public enum CrossHairStateType { Hide, Show }

    float spread;

    /// <summary>Nobody sees it while his hands are busy.</summary>
    public CrossHairStateType CrossHairState
    {
        get => Node.Shown ? CrossHairStateType.Show : CrossHairStateType.Hide;
        set => Node.Shown = value == CrossHairStateType.Show;
    }

    public override void PlayAnim(Bow_Anim toStatus)
    {
        if (toStatus == Bow_Anim.shoot) spread = Spread;
        var colour = toStatus == Bow_Anim.shoot ? Fires : !InputHelper.IsPress ? Rests : toStatus == Bow_Anim.idle ? Nobody : Touched;
        foreach (var arm in Arms) arm.Colour = colour;
    }

    protected override void Update()
    {
        if (spread <= 0) return;
        spread = MathF.Max(spread - Spread / Closes * Time.Delta, 0);
        foreach (var arm in Arms) arm.Rect.At = new(0, Offset + spread);
    }
}

/// <summary>The ring of a shotgun is as wide as its pattern, and its line as thin as ever.</summary>
public sealed class SpreadRing : Component
{
    const float Line = 13, Grows = .3f;

    float across, shown = 1;

    protected override void Created()
    {
        across = Node.Rect!.Width - Line;
        Fit();
    }

    protected override void Update()
    {
        float before = shown;
        if (before == Player.instance.shotgunRangeRatio) return;
        Fit();
        Node.LocalScale = new(before / shown);
        Node.ScaleTo(1, Grows).With(Easing.OutBack);
    }

    void Fit()
    {
        shown = Player.instance.shotgunRangeRatio;
        Node.Rect!.Size = new(across * shown + Line);
    }
}
