using Engine;
using QV.FSM;
using QVCore;
using vettle;

namespace QV.Sound;

/// <summary>
/// Plays music on channel 0 and effects on the others, as far as the player wants to hear them.
/// </summary>
public sealed class SoundManager : MonoSingleton<SoundManager>
{
    readonly record struct Fade(float From, float To, float Start, float Seconds);

    readonly Fade?[] fades = new Fade?[Engine.Sound.ChannelCount];

    static IReadOnlyList<SoundSource> Channels => Engine.Sound.Channels;

    protected override void OnAwake()
    {
        if (World.FindTag("Global") is { } global) Node.SetParent(global);
        Apply();
    }

    // ---------------------------------------------------------------- the player's wishes

    /// <summary>What is silent. A value that nobody can have stored counts as nothing.</summary>
    public MuteType Muted => Enum.IsDefined((MuteType)Core.Player.MuteType) ? (MuteType)Core.Player.MuteType : MuteType.None;

    /// <summary>Switches music or effects, keeps that for the next start, and tells the rest of the game.</summary>
    public void Mute(MuteType what, bool isMuted)
    {
        var muted = isMuted ? Muted | what : Muted & ~what;
        if (muted == Muted) return;
        Core.Player.MuteType = (int)muted;
        Core.Player.asyncSave();
        Apply();
        Core.GameFSM.handleStateChg(new() { obj = muted }, GameState.MuteChanged);
    }

    /// <summary>Silences what plays already, too, and what other nodes play.</summary>
    void Apply() => Engine.Sound.Effects = Muted.HasFlag(MuteType.SoundEff) ? 0 : 1;

    // ---------------------------------------------------------------- playing

    /// <summary>Plays music in place of what was there. The same piece just goes on.</summary>
    public void PlayTheme(string name, float volume = 1)
    {
        if (Muted.HasFlag(MuteType.BG) || Resources.Load<SoundClip>(SoundClip.Folder + name) is not { } clip) return;
        var channel = Channels[0];
        SetVolume(0, volume);
        if (channel.IsPlaying && channel.Clip == clip) return;
        (channel.Clip, channel.Loop) = (clip, true);
        channel.Play();
    }

    /// <summary>The same by its number.</summary>
    public void PlayBGM(SoundEnum id)
    {
        if (Find(id) is var (clip, volume)) PlayTheme(clip.Name, volume);
    }

    /// <summary>Plays an effect and answers its channel; -1 when it is muted, missing, or all channels are busy.</summary>
    public int PlaySoundfx(SoundEnum id, bool loop = false) => Find(id) is var (clip, volume) ? Play(clip, loop, volume) : -1;

    /// <summary>The same by the name of the clip.</summary>
    public int Play(string name, bool loop = false, float volume = 1) =>
        Resources.Load<SoundClip>(SoundClip.Folder + name) is { } clip ? Play(clip, loop, volume) : -1;

    /// <summary>Lets a place be heard, from the loading screen on.</summary>
    public void PlayAir(FieldShapeDataDefine? place)
    {
        if (place?.EnvSoundName is { Length: > 0 } sound && !IsPlaying(sound)) Play(sound, loop: true);
    }

    int Play(SoundClip clip, bool loop, float volume)
    {
        if (Muted.HasFlag(MuteType.SoundEff)) return -1;
        int free = Free(clip);
        if (free < 0) return -1;
        SetVolume(free, volume);
        (Channels[free].Clip, Channels[free].Loop) = (clip, loop);
        Channels[free].Play();
        return free;
    }

    // Spent pellets of a volley would fill all channels. Any other sound takes one of theirs, and they ring out without it.
    static int Free(SoundClip clip)
    {
        for (int i = 1; i < Channels.Count; i++) if (!Channels[i].IsPlaying) return i;
        if (clip.Kind == SoundKind.Spent) return -1;
        for (int i = 1; i < Channels.Count; i++) if (Channels[i].Clip?.Kind == SoundKind.Spent) return i;
        return -1;
    }

    static (SoundClip Clip, float Volume)? Find(SoundEnum id) =>
        id != SoundEnum.None && DataManager.Instance.csvData?.GetSoundByID((int)id) is { } row &&
        Resources.Load<SoundClip>(SoundClip.Folder + row.name) is { } clip ? (clip, Math.Clamp(row.vol, 0, 1)) : null;

    /// <summary>Seconds that a sound lasts; 0 when it is missing.</summary>
    public static float getSoundTime(SoundEnum id) => Find(id)?.Clip.Seconds ?? 0;

    public static bool IsPlaying(string name) => Channels.Skip(1).Any(c => c.IsPlaying && c.Clip?.Name == name);

    public static void Stop(string name)
    {
        foreach (var channel in Channels) if (channel.Clip?.Name == name) channel.Stop();
    }

    /// <summary>What never played, for it was muted, has no channel.</summary>
    public static void Stop(int channel)
    {
        if (Has(channel)) Channels[channel].Stop();
    }

    static bool Has(int channel) => channel >= 0 && channel < Channels.Count;

    // ---------------------------------------------------------------- volumes

    void SetVolume(int channel, float volume) => (fades[channel], Channels[channel].Volume) = (null, volume);

    /// <summary>Lets a channel become so loud within some seconds. One that falls silent stops.</summary>
    public void SetVolume(int channel, float volume, float seconds)
    {
        if (Has(channel)) fades[channel] = new(Channels[channel].Volume, volume, Engine.Time.Now, MathF.Max(seconds, Engine.Time.Step));
    }

    public void FadeOutSound(int channel, float seconds) => SetVolume(channel, 0, seconds);

    protected override void Update()
    {
        for (int i = 0; i < fades.Length; i++)
        {
            if (fades[i] is not { } fade) continue;
            float share = MathF.Min((Engine.Time.Now - fade.Start) / fade.Seconds, 1);
            Channels[i].Volume = float.Lerp(fade.From, fade.To, share);
            if (share < 1) continue;
            fades[i] = null;
            if (fade.To <= 0) Channels[i].Stop();
        }
    }
}
