namespace Engine;

/// <summary>
/// The mix as the loudspeakers want it: the steps tell what is to be heard, the output fetches samples from a thread of its
/// own. Neither waits for the other, and nothing is allocated on the way.
/// </summary>
public sealed class SoundStream
{
    public const int MostVoices = 48;

    const int Chunk = 64;                               // frames: 1.3 ms, by which the limiter sees ahead

    sealed class Desk
    {
        public readonly Heard[] Voices = new Heard[MostVoices];
        public int Count;
    }

    const int Fresh = 4;                                // marks a desk that the output has not seen

    readonly Desk[] desks = [new(), new(), new()];      // one is written, one is read, one lies between
    readonly StreamVoice[] voices = new StreamVoice[2 * MostVoices];
    readonly Answer answer;
    readonly Limiter limiter = new(Chunk);
    readonly float[] left = new float[Chunk], right = new float[Chunk], outLeft = new float[Chunk], outRight = new float[Chunk];
    readonly int rate;
    int written, between = 1, read = 2;
    int ready;                                          // frames of the last chunk that were not fetched yet
    float presence = 1;                                 // 0 while the game rests

    /// <summary>A mix of so many frames a second.</summary>
    public SoundStream(int rate)
    {
        this.rate = rate;
        answer = new(rate);
        for (int i = 0; i < voices.Length; i++) voices[i] = new(rate);
    }

    /// <summary>Tells what is to be heard from now on. A voice that is missing falls silent.</summary>
    public void Hear(ReadOnlySpan<Heard> heard)
    {
        var desk = desks[written];
        heard.CopyTo(desk.Voices);
        desk.Count = heard.Length;
        written = Interlocked.Exchange(ref between, written | Fresh) & ~Fresh;
    }

    /// <summary>Fills a buffer with the next frames, left and right by turns.</summary>
    public void Fill(Span<float> frames)
    {
        Look();
        for (int i = 0; i < frames.Length; i += 2, ready--)
        {
            if (ready == 0) Mix();
            (frames[i], frames[i + 1]) = (left[Chunk - ready], right[Chunk - ready]);
        }
    }

    void Look()
    {
        if ((Volatile.Read(ref between) & Fresh) == 0) return;
        read = Interlocked.Exchange(ref between, read) & ~Fresh;
        var told = desks[read].Voices.AsSpan(0, desks[read].Count);
        foreach (var v in voices) v.IsWanted = false;
        foreach (ref readonly var heard in told)
        {
            StreamVoice? idle = null, voice = null;
            foreach (var v in voices)
            {
                if (v.Id == heard.Id) voice = v;
                else if (v.Id == 0) idle ??= v;
            }
            voice ??= idle;
            voice?.Follow(heard);
        }
    }

    void Mix()
    {
        ready = Chunk;
        foreach (float[] side in (ReadOnlySpan<float[]>)[left, right, outLeft, outRight]) Array.Clear(side);
        float wanted = App.IsPaused ? 0 : 1;            // a resting game holds its breath, and goes on where it was
        if (presence > 0 || wanted > 0)
        {
            bool isLoud = false;
            foreach (var v in voices)
            {
                if (v.Id == 0) continue;
                isLoud |= v.IsOutside;
                if (v.IsOutside) v.Play(outLeft, outRight);
                else v.Play(left, right);
            }
            answer.Play(outLeft, outRight, isLoud, left, right);
        }
        float to = Math.Clamp(presence + Math.Sign(wanted - presence) * Chunk / (.05f * rate), 0, 1);
        for (int i = 0; i < Chunk; i++)
        {
            float now = presence + (to - presence) * i / Chunk;
            left[i] *= now;
            right[i] *= now;
        }
        presence = to;
        limiter.Press(left, right);
    }
}

/// <summary>Keeps the sum below -1 dB: it sees one chunk ahead, and no gain ever jumps.</summary>
sealed class Limiter(int chunk)
{
    const float Ceiling = .89f;
    const float Release = 1.01f;                        // a chunk: 6 dB in about 0.1 s

    readonly float[] left = new float[chunk], right = new float[chunk];     // the chunk before, which is still to be heard
    float gain = 1, need = 1;

    /// <summary>Takes a chunk and gives back the one before.</summary>
    public void Press(float[] newLeft, float[] newRight)
    {
        float peak = 0;
        for (int i = 0; i < chunk; i++) peak = Math.Max(peak, Math.Max(Math.Abs(newLeft[i]), Math.Abs(newRight[i])));
        float next = Math.Min(1, Ceiling / Math.Max(peak, Ceiling));
        float to = Math.Min(Math.Min(need, next), gain * Release);          // low enough for what comes on either side of it
        for (int i = 0; i < chunk; i++)
        {
            float now = gain + (to - gain) * i / chunk;
            (left[i], newLeft[i]) = (newLeft[i], left[i] * now);
            (right[i], newRight[i]) = (newRight[i], right[i] * now);
        }
        (gain, need) = (to, next);
    }
}
