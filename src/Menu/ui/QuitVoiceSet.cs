using Engine;
using QV.Sound;
using QVCore;

/// <summary>The two switches for music and effects, wherever a panel has them.</summary>
public sealed class QuitVoiceSet : Component
{
    public Toggle btnBgm = null!, btnSoundeff = null!;

    protected override void Created()
    {
        btnBgm.Changed += static isOn => Core.Sound.Mute(MuteType.BG, !isOn);
        btnSoundeff.Changed += static isOn => Core.Sound.Mute(MuteType.SoundEff, !isOn);
    }

    /// <summary>Another panel may have changed them meanwhile.</summary>
    protected override void Enabled()
    {
        btnBgm.Value = !Core.Sound.Muted.HasFlag(MuteType.BG);
        btnSoundeff.Value = !Core.Sound.Muted.HasFlag(MuteType.SoundEff);
    }
}
