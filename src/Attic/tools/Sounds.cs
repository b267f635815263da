using Engine;
using QVCore;

namespace QV.Sound;

/// <summary>Lets layouts and clips play sounds by their names: "call .5 PlaySoundfxOnce SE_GO".</summary>
public sealed class AudioPlayer : Component
{
    public void PlaySoundfxOnce(string audioName) => Core.Sound.Play(audioName);
    public void PlaySoundfxLoop(string audioName) => Core.Sound.Play(audioName, loop: true);
    public void PlayBGM() => Core.Sound.PlayBGM(SoundEnum.BGM_LOBBY);
}

/// <summary>Plays the sources below its node by the names of their own nodes.</summary>
public sealed class SoundController : Component
{
    public static SoundController? instance { get; private set; }
    public static bool IsSoundOn() => !Core.Sound.Muted.HasFlag(MuteType.SoundEff);

    protected override void Created() => instance = this;

    SoundSource? Find(string soundName) => Node.GetAll<SoundSource>(hidden: true).Find(s => s.Node.Name == soundName);

    /// <summary>What plays already isn't begun anew.</summary>
    public void Play(string soundName, float delaySecs = 0)
    {
        if (!IsSoundOn()) return;
        if (Find(soundName) is not { } source) Log.Error($"Cant get sound: {soundName}");
        else if (!source.IsPlaying) source.Play(delaySecs);
    }

    public void Stop(string soundName) => Find(soundName)?.Stop();
}

/// <summary>More ways to begin and end sounds. Channels go by their numbers, a mask has a bit for each.</summary>
public static class SoundTools
{
    public const int AUDIO_BGM_MUSK = 1, AUDIO_FX_MUSK = 254;

    static bool Has(int mask, int channel) => (mask & 1 << channel) != 0;

    extension(SoundManager sounds)
    {
        /// <summary>An effect that becomes louder from nothing; its channel, or -1.</summary>
        public int FadeInSound(SoundEnum se, bool loop, float fade)
        {
            int channel = sounds.PlaySoundfx(se, loop);
            if (channel < 0) return -1;
            Engine.Sound.Channels[channel].Volume = 0;
            sounds.SetVolume(channel, 1, fade);
            return channel;
        }

        public int FadeInSoundFx(int ID, bool loop, float fade) => sounds.FadeInSound((SoundEnum)ID, loop, fade);

        /// <summary>Plays a clip on the first channel of a mask, whatever it played before; -1 for none.</summary>
        public int PlayClipForce(SoundClip clip, int mask, bool loop, float volumn = 1)
        {
            int channel = Enumerable.Range(0, Engine.Sound.ChannelCount).FirstOrDefault(i => Has(mask, i), -1);
            if (channel < 0) return -1;
            SoundManager.Stop(channel);
            var source = Engine.Sound.Channels[channel];
            (source.Clip, source.Loop, source.Volume) = (clip, loop, volumn);
            source.Play();
            return channel;
        }

        /// <summary>The same on the first that is free, music's among them.</summary>
        public int PlayClip(SoundClip clip, bool loop)
        {
            int channel = Engine.Sound.Channels.Index().FirstOrDefault(static c => !c.Item.IsPlaying, (-1, null!)).Index;
            return channel < 0 ? -1 : sounds.PlayClipForce(clip, 1 << channel, loop);
        }

        public void StopAllExcept(int mask)
        {
            for (int i = 0; i < Engine.Sound.ChannelCount; i++) if (!Has(mask, i)) SoundManager.Stop(i);
        }

        public void StopAll() => sounds.StopAllExcept(0);
    }
}
