using Engine;
using QV.Util;
using QVCore;

// The weapon turns in the player's hands, so that he sees what he has improved.
public sealed partial class ArmController
{
    const string ShootingShow = "ShootingShow";
    const float ShowsAfter = .1f, Quick = 1.5f;

    Delay? mCor;                        // the next step of the show
    Action? showGunCallback;

    /// <summary>The show is over, or there was none.</summary>
    public bool IsFinishShowGun { get; set; }

    /// <summary>Turns it there and back. Nobody has to wait for that: a press cuts it short.</summary>
    public void PlayShowPartAnim(Action? callback)
    {
        if (_anim?[ShootingShow] is not { } show)
        {
            IsFinishShowGun = true;
            callback?.Invoke();
            return;
        }
        showGunCallback = callback;
        mCor = Later(ShowsAfter, () =>
        {
            _anim.On = true;
            show.Speed = Quick;
            Core.Sound.Play("SE_CHANGEWEAPON");
            mCor = Later(_anim.Play(ShootingShow) / Quick, () =>
            {
                show.Speed = -Quick;
                mCor = Later(_anim.Play(ShootingShow) / Quick, EndShow);
            });
        });
    }

    /// <summary>Cuts the show short. The player has his hands back, and whoever waits for its end is told all the same.</summary>
    public void CancelGunShow()
    {
        if (mCor != null) EndShow();
        IsFinishShowGun = true;
    }

    void EndShow()
    {
        mCor?.Cancel();
        mCor = null;
        _anim!.Stop();
        _anim.On = !IsNew;
        IsFinishShowGun = true;
        var callback = showGunCallback;
        showGunCallback = null;
        callback?.Invoke();
    }
}
