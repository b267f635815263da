using Engine;
using QVCore;

/// <summary>A toy bomb with a clock. Who doesn't hit it in time sees it go off for nothing.</summary>
public sealed class TimeBombTarget : ToyTarget
{
    const float Danger = 3;                     // seconds from which its clock is red
    static readonly Color alarm = new(1, 0, 0);
    static readonly string[] digits = [.. Enumerable.Range(0, 100).Select(static i => $"{i:00}")];

    public float AutoDestTime = 2;              // seconds that are left
    public bool AutoDestroy = true;             // they run
    public float time = 15;                     // until nothing of it is left, and the battle may go on
    public Label? TimeText, Hundredths;
    public Graphic? clock;                      // beside them
    public SoundSource? Tick;

    float full;

    public override bool IsFragile => false;

    protected override void Created()
    {
        base.Created();
        full = AutoDestTime;
        SetText();
    }

    protected override void Started() => Tick?.Play();

    protected override void Update()
    {
        if (isStop || !AutoDestroy) return;
        AutoDestTime = MathF.Max(AutoDestTime - Time.Delta, 0);
        SetText();
        if (AutoDestTime == 0) GoOff();
    }

    public bool IsDanGer() => AutoDestTime < Danger;

    void SetText()
    {
        int hundredths = (int)(AutoDestTime * 100);
        if (TimeText != null) TimeText.Text = digits[Math.Min(hundredths / 100, 99)];
        if (Hundredths != null) Hundredths.Text = digits[hundredths % 100];
        bool isLate = IsDanGer();
        foreach (var part in (ReadOnlySpan<Graphic?>)[TimeText, Hundredths, clock])
            if (part != null) part.Colour = isLate ? alarm : Color.White;
        if (Tick != null) Tick.Pitch = isLate ? 2 : 1;
        if (Get<TransformLightProbPower>() is { } glow) glow.On = isLate;
    }

    // ---------------------------------------------------------------- its end

    /// <summary>Time is up. It is gone like any target that leaves by itself.</summary>
    void GoOff()
    {
        if (targetObj is not { } target) return;
        target.Life = 0;
        target.Die(null, null);
    }

    public override float death(ShootResult? sr, ShootData? data)
    {
        AutoDestroy = false;
        Tick?.Stop();
        Core.Sound.Play("BOMB_IN_BARREL");
        base.death(sr, data);
        if (sr != null && targetObj is { } target) Get<Blast>()?.Spread(target);
        Later(time, Leave);
        return time;
    }

    void Leave()
    {
        if (targetObj is not { IsDead: true } target) return;           // it is back already
        if (!TargetAttriExt.check(target.viewAttribute, (int)TargetAttribs.RebornNextRound)) target.DestroyTarget();
        target.Battle.OnTargetAutoDestory();
    }

    // ---------------------------------------------------------------- its clock

    public override float idle()
    {
        isStop = false;
        if (AutoDestroy) return base.idle();
        (AutoDestroy, AutoDestTime) = (true, full);
        Tick?.Play();
        return base.idle();
    }

    public override float reaction()
    {
        isStop = false;
        return 0;
    }
}
