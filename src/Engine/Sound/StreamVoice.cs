using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>One voice of the output: unpacks a sound, bends its speed, dulls it and places it between left and right.</summary>
sealed class StreamVoice(int rate)
{
    const int Taps = 16, Phases = 512;
    const float NoDull = 18000;
    const float Quick = .3f;                            // share of the way that a gain goes in a chunk: no step is heard

    static readonly float[] sinc = Sinc();

    readonly float[] a = new float[Taps + SoundData.Block], b = new float[Taps + SoundData.Block];     // what is unpacked: left, right
    SoundData sound = null!;
    SoundData.Past pastA, pastB;
    int block, filled;                                  // the next block to unpack; samples that a and b hold
    double at;                                          // where in them the next frame lies
    int wait;                                           // frames until the first one
    bool loops, isOver;
    float gainLeft, gainRight, wantLeft, wantRight, speed, dull;
    float lowA, lowA2, lowB, lowB2;

    /// <summary>The request that it plays; 0 when it is idle.</summary>
    public int Id { get; private set; }

    /// <summary>Somebody still asks for it; otherwise it fades and becomes idle.</summary>
    public bool IsWanted;

    /// <summary>It sounds out there, where the place answers; the rest is at the player's ear.</summary>
    public bool IsOutside => sound.Kind is SoundKind.Shot or SoundKind.Blast or SoundKind.Hit or SoundKind.Spent or SoundKind.Praise
        or SoundKind.Figure or SoundKind.Step or SoundKind.Handling;

    public void Follow(in Heard heard)
    {
        (wantLeft, wantRight, loops, dull) = (heard.Left, heard.Right, heard.Loop, heard.Dull);
        IsWanted = true;
        if (Id != heard.Id) Begin(heard);
        speed = heard.Speed * sound.Rate / rate;
    }

    void Begin(in Heard heard)
    {
        (Id, sound, isOver) = (heard.Id, heard.Clip.Versions[heard.Version], false);
        (gainLeft, gainRight, wait) = (wantLeft, wantRight, (int)(heard.Delay * rate));
        if (sound.IsRing) (gainLeft, gainRight) = (0, 0);       // something may ring already
        (lowA, lowA2, lowB, lowB2) = (0, 0, 0, 0);
        Array.Clear(a);
        Array.Clear(b);
        (filled, at) = (Taps, Taps);                    // silence before the first sample
        (block, pastA, pastB) = sound.Part(heard.Part);
    }

    /// <summary>Adds its next frames to both sides.</summary>
    public void Play(Span<float> left, Span<float> right)
    {
        if (!IsWanted) wantLeft = wantRight = 0;
        float toLeft = gainLeft + (wantLeft - gainLeft) * Quick, toRight = gainRight + (wantRight - gainRight) * Quick;
        bool isSilent = Math.Max(Math.Max(gainLeft, gainRight), Math.Max(wantLeft, wantRight)) < 1e-4f;
        if ((isSilent || isOver) && !IsWanted) Id = 0;
        if (isOver || Id == 0) return;

        bool isStereo = sound.Channels == 2, isDull = dull < NoDull;
        float soft = isDull ? 1 - MathF.Exp(-2 * MathF.PI * dull / rate) : 1;
        float stepLeft = (toLeft - gainLeft) / left.Length, stepRight = (toRight - gainRight) / left.Length;
        for (int i = 0; i < left.Length; i++)
        {
            gainLeft += stepLeft;
            gainRight += stepRight;
            if (wait > 0)
            {
                wait--;
                continue;
            }
            while ((int)at + Taps / 2 >= filled)
                if (!Unpack()) return;
            float one = Read(a), two = isStereo ? Read(b) : one;
            at += speed;
            lowA += soft * (one - lowA);
            lowA2 += soft * (lowA - lowA2);
            left[i] += gainLeft * lowA2;
            if (isStereo)
            {
                lowB += soft * (two - lowB);
                lowB2 += soft * (lowB - lowB2);
            }
            right[i] += gainRight * (isStereo ? lowB2 : lowA2);
        }
    }

    // Keeps the last samples, which the next frames still need, and puts the next block behind them.
    bool Unpack()
    {
        int blocks = sound.Blocks;
        if (block == blocks && loops) block = 0;
        if (block > blocks)
        {
            isOver = true;
            return false;
        }
        int kept = filled - Taps;
        a.AsSpan(kept, Taps).CopyTo(a);
        b.AsSpan(kept, Taps).CopyTo(b);
        at -= kept;
        Span<float> nextA = a.AsSpan(Taps), nextB = b.AsSpan(Taps);
        if (block < blocks)
        {
            sound.Read(block, 0, ref pastA, nextA);
            if (sound.Channels == 2) sound.Read(block, 1, ref pastB, nextB);
        }
        else
        {
            nextA.Clear();                              // the end runs out into silence
            nextB.Clear();
        }
        filled = Taps + (block < blocks ? Math.Min(SoundData.Block, sound.Frames - block * SoundData.Block) : SoundData.Block);
        block++;
        return true;
    }

    // The value between two samples, from the sixteen around it.
    float Read(float[] samples)
    {
        int whole = (int)at, phase = (int)((at - whole) * Phases) * Taps, from = whole - Taps / 2 + 1;
        var near = samples.AsSpan(from, Taps);
        var weight = sinc.AsSpan(phase, Taps);
        return Vector256.Dot(Vector256.Create(near), Vector256.Create(weight))
            + Vector256.Dot(Vector256.Create(near[8..]), Vector256.Create(weight[8..]));
    }

    static float[] Sinc()
    {
        var table = new float[Phases * Taps];
        for (int phase = 0; phase < Phases; phase++)
        {
            double sum = 0;
            for (int i = 0; i < Taps; i++)
            {
                double x = i - Taps / 2 + 1 - phase / (double)Phases, window = Math.Cos(Math.PI * x / (Taps + 1));
                double value = (x == 0 ? 1 : Math.Sin(Math.PI * x) / (Math.PI * x)) * window * window;
                table[phase * Taps + i] = (float)value;
                sum += value;
            }
            for (int i = 0; i < Taps; i++) table[phase * Taps + i] /= (float)sum;
        }
        return table;
    }
}
