namespace Engine;

/// <summary>
/// Plays one clip at a time. Whether it still plays is counted in steps, with or without a sound card. A hidden or destroyed
/// node is silent, and stays so when it is shown again.
/// </summary>
public sealed class SoundSource : Component
{
    const double Almost = 1e-4;

    public SoundClip? Clip;
    public float Volume = 1;            // 0 to 1, at any time
    public float Pitch = 1;
    public bool Loop;
    public bool Placed;                 // heard from where its node stands; otherwise as if beside the ear

    SoundClip? playing;
    double wait, left;                  // seconds until it begins, and seconds of the clip still to come
    bool hasBegun;

    /// <summary>It plays, or waits for the end of its delay.</summary>
    public bool IsPlaying => playing != null;

    /// <summary>Plays the clip from its start, if asked after some real seconds; what played before gives way.</summary>
    public void Play(float delay = 0)
    {
        End(Ending.Replaced);
        if (Clip == null || !IsActive) return;
        (playing, wait, left, hasBegun) = (Clip, delay, Clip.Seconds, false);
        Sound.Add(this);
    }

    public void Stop() => End(Ending.Stopped);

    protected internal override void Disabled() => Stop();

    void End(Ending how)
    {
        if (playing == null) return;
        playing = null;
        Sound.Mixer.End(this, how);
    }

    /// <summary>Lets a step pass; false when there is nothing more to play.</summary>
    internal bool Advance()
    {
        if (playing == null) return false;
        if (wait > Almost)
        {
            wait -= Time.Step;
            return true;
        }
        if (!hasBegun) Sound.Mixer.Start(this, playing);
        hasBegun = true;
        left -= Time.Step * Math.Max(0, Pitch);
        if (left <= Almost && Loop) left += playing.Seconds;
        if (left <= Almost) End(Ending.Over);
        return playing != null;
    }
}
