using Engine;
using QV.Sound;
using QVCore;

namespace vettle;

/// <summary>
/// Tells a weapon's state machine what to do, and others when it is there. What its states look like is the weapon's own affair.
/// </summary>
public sealed class ArmView : Component
{
    const float LongestFill = .85f;         // seconds: nobody waits longer for a full clip

    public Machine? _anim;
    public bool testNewModel = true;        // false: the weapon has named clips instead, and every question is answered with no

    // Each is called once, in the first step that sees its state.
    public Action? onShootIdleOnce, onReadyOnce, onShootReloadOnce, onFillEnterOnce, onFillExitOnce;
    public Action<Machine, string>? onFillAfterReady;

    string State => testNewModel && _anim.Exists() ? _anim.State : "";

    public bool isAiming => State is "Aim" or "Fire" or "Reload";
    public bool isBusy => State is not ("" or "Idle" or "Ready" or "Aim");

    /// <summary>Seconds that a clip of the machine lasts; 0 when it has none of that name.</summary>
    public float GetAnimLen(string clipName) => _anim?.Data?.LengthOf(clipName) ?? 0;

    // ---------------------------------------------------------------- orders

    public void Idle(Action? onIdleOnce)
    {
        onShootIdleOnce = onIdleOnce;
        _anim?.Trigger("Idle");
        _anim?.ClearTrigger("Ready");
    }

    public void Ready(Action? onceCallback, Action<Machine, string>? afterReady)
    {
        (onReadyOnce, onFillAfterReady) = (onceCallback, afterReady);
        _anim?.Trigger("Ready");
    }

    public void Aim()
    {
        if (onFillExitOnce == null) _anim?.ClearTrigger("Fill");        // or whoever waits for a full clip waits forever
        _anim?.ClearTrigger("Ready");
        _anim?.ClearTrigger("Reload");
        _anim?.Trigger("Aim");
    }

    public void Fire() => _anim?.Trigger("Fire");

    public void Reload(Action? onceCallback)
    {
        onShootReloadOnce = onceCallback;
        SetFillWeaponSpeed(1);
        _anim?.Trigger("Reload");
    }

    /// <summary>Puts some bullets in, one after the other, and the quicker the more there are.</summary>
    public void Fill(int bullets, Action? onEnterOnceCallback, Action? onExitOnceCallback, float seconds = LongestFill)
    {
        (onFillEnterOnce, onFillExitOnce) = (onEnterOnceCallback, onExitOnceCallback);
        if (_anim?.Data is { } data)
        {
            float length = data.DurationOf("Fill_Before") + bullets * data.DurationOf("Fill1") + data.DurationOf("Fill_After");
            SetFillWeaponSpeed(MathF.Max(length / seconds, 1));
        }
        SetRoundCostBullets(bullets);
        _anim?.Trigger("Fill");
    }

    public void Relax() => _anim?.Trigger("Relax");

    /// <summary>The player walks, and needs his hands.</summary>
    public void LayDown()
    {
        _anim?.ClearTrigger("Aim");
        _anim?.ClearTrigger("Fire");
        _anim?.Trigger("LayDown");
    }

    public void LayUp()
    {
        _anim?.ClearTrigger("LayDown");
        _anim?.Trigger("LayUp");
    }

    // ---------------------------------------------------------------- how quick hands are, and how many bullets they put in

    public void SetFillWeaponSpeed(float speed) => SetSpeed("MulSpeed", speed);
    public void SetFireSpeed(float speed) => SetSpeed("FireSpeed", speed);

    void SetSpeed(string name, float speed)
    {
        if (speed > 0) _anim?.Set(name, speed);
    }

    public void SetRoundCostBullets(int bullets) => _anim?.Set("CostBullets", bullets);
    public void ResetRoundCostBullets() => SetRoundCostBullets(0);

    // ---------------------------------------------------------------- the step

    protected override void Update()
    {
        switch (State)
        {
            case "Fill_Before":
                Once(ref onFillEnterOnce);
                break;
            case "Fill_After":
                ResetRoundCostBullets();
                Once(ref onFillExitOnce);
                break;
            case "Idle":
                if (onFillExitOnce == null)             // nobody has just asked for it
                {
                    ResetRoundCostBullets();
                    _anim!.ClearTrigger("Fill");
                }
                Once(ref onShootIdleOnce);
                break;
            case "Ready":
                var after = onFillAfterReady;
                onFillAfterReady = null;
                after?.Invoke(_anim!, "Ready");
                Once(ref onReadyOnce);
                break;
            case "Reload":
                Once(ref onShootReloadOnce);
                break;
        }
    }

    /// <summary>Forgets it first: the call may give the same order again.</summary>
    static void Once(ref Action? callback)
    {
        var call = callback;
        callback = null;
        call?.Invoke();
    }
}

/// <summary>What the clips of a weapon let be heard while hands are at work on it.</summary>
public sealed class OnFillAfterEvent : Component
{
    public void PlayFillSound() => Core.Sound.Play("wep_insert_bul");
    public void PlayGunOpenSound() => Core.Sound.Play("gun_hinge_open");
    public void PlayGunCloseSound() => Core.Sound.Play("gun_hinge_close");
    public void PlayReloadSound() => Core.Sound.Play("clip_sidefront");
}
