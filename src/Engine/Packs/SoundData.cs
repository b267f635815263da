using System.Buffers.Binary;

namespace Engine;

/// <summary>What a sound is for. It decides how loud it is made and how the mix treats it.</summary>
public enum SoundKind : byte
{
    Shot, Blast, Hit, Figure, Call, Crowd, Prize, Fanfare, Alarm, Pulse, Breath, Button, Handling, Step, Machine,
    Lobby, Battle, Place,
}

/// <summary>
/// A finished sound as it lies in the pack: a head of 12 bytes, then blocks of 32 frames. In each block a channel has one
/// byte (how samples are foretold, and the size of a step) and a few bits a sample: its distance from what was foretold.
/// That takes a half to a third of plain samples and unpacks while it plays.
/// </summary>
public sealed class SoundData
{
    public const int Rate = 44100, Block = 32;

    const int Head = 12;

    readonly byte[] bytes;

    SoundData(byte[] bytes) => this.bytes = bytes;

    public SoundKind Kind => (SoundKind)bytes[0];
    /// <summary>Its end runs into its start without a seam.</summary>
    public bool IsRing => bytes[1] != 0;
    public int Channels => bytes[2];
    public int Frames => BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(4));
    public double Seconds => Frames / (double)Rate;

    int Bits => bytes[3];
    int ChannelBytes => 1 + Block * Bits / 8;

    public static SoundData FromBytes(ReadOnlySpan<byte> bytes)
    {
        var data = new SoundData(bytes.ToArray());
        bool isSound = bytes.Length > Head && data.Channels is 1 or 2 && data.Bits is >= 2 and <= 8
            && bytes.Length == Head + (data.Frames + Block - 1) / Block * data.Channels * data.ChannelBytes;
        return isSound ? data : throw new InvalidDataException("this is no sound");
    }

    // ---------------------------------------------------------------- unpacking

    /// <summary>The last two samples of a channel, from which the next ones are foretold.</summary>
    public struct Past
    {
        internal int Last, Before;

        internal readonly int Foretell(int way) => way switch { 0 => 0, 1 => Last, _ => 2 * Last - Before };

        internal void Add(int sample) => (Last, Before) = (sample, Last);
    }

    /// <summary>Unpacks a block of one channel. Blocks come in order; the first one starts with an empty past.</summary>
    public void Read(int block, int channel, ref Past past, Span<float> samples)
    {
        if (block == 0) past = default;
        var from = bytes.AsSpan(Head + (block * Channels + channel) * ChannelBytes, ChannelBytes);
        int way = from[0] >> 4, step = from[0] & 15, bits = Bits, at = 1, have = 0, pool = 0;
        for (int i = 0; i < Block; i++)
        {
            if (have < bits)
            {
                pool |= from[at++] << have;
                have += 8;
            }
            int code = pool << 32 - bits >> 32 - bits;      // with its sign
            pool >>= bits;
            have -= bits;
            int sample = Math.Clamp(past.Foretell(way) + (code << step), short.MinValue, short.MaxValue);
            past.Add(sample);
            samples[i] = sample * (1 / 32768f);
        }
    }

    // ---------------------------------------------------------------- packing

    /// <summary>Packs samples (each channel of the same length) with some bits each; 8 are clean for everything.</summary>
    public static byte[] ToBytes(SoundKind kind, bool isRing, short[][] channels, int bits)
    {
        int frames = channels[0].Length, blocks = (frames + Block - 1) / Block, size = 1 + Block * bits / 8, at = Head;
        var bytes = new byte[Head + blocks * channels.Length * size];
        (bytes[0], bytes[1], bytes[2], bytes[3]) = ((byte)kind, (byte)(isRing ? 1 : 0), (byte)channels.Length, (byte)bits);
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(4), frames);
        var pasts = new Past[channels.Length];
        Span<int> wanted = stackalloc int[Block], codes = stackalloc int[Block], best = stackalloc int[Block];
        for (int b = 0; b < blocks; b++)
            for (int c = 0; c < channels.Length; c++, at += size)
            {
                for (int i = 0; i < Block; i++) wanted[i] = b * Block + i < frames ? channels[c][b * Block + i] : 0;
                var (bestStep, bestWay, bestPast) = (16, 0, default(Past));
                for (int way = 0; way < 3; way++)
                {
                    var past = pasts[c];
                    int step = Fit(wanted, ref past, way, bits, bestStep, codes);
                    if (step >= bestStep) continue;
                    (bestStep, bestWay, bestPast) = (step, way, past);
                    codes.CopyTo(best);
                }
                pasts[c] = bestPast;
                Write(bytes.AsSpan(at, size), (byte)(bestWay << 4 | bestStep), best, bits);
            }
        return bytes;
    }

    // The smallest step, below a limit, with which the codes of a block reach all samples; the limit when there is none.
    static int Fit(ReadOnlySpan<int> wanted, ref Past past, int way, int bits, int limit, Span<int> codes)
    {
        int most = (1 << bits - 1) - 1, far = 0;
        var old = past;
        foreach (int sample in wanted)
        {
            far = Math.Max(far, Math.Abs(sample - old.Foretell(way)));
            old.Add(sample);
        }
        int step = 0;
        while (far >> step > most + 1) step++;
        for (; step < limit; step++)
        {
            old = past;
            bool fits = true;
            for (int i = 0; i < Block && fits; i++)
            {
                int told = old.Foretell(way), code = wanted[i] - told + (1 << step >> 1) >> step;
                fits = Math.Abs(code) <= most;
                codes[i] = code;
                old.Add(Math.Clamp(told + (code << step), short.MinValue, short.MaxValue));
            }
            if (!fits) continue;
            past = old;
            return step;
        }
        return limit;
    }

    static void Write(Span<byte> to, byte head, ReadOnlySpan<int> codes, int bits)
    {
        to[0] = head;
        int at = 1, have = 0, pool = 0;
        foreach (int code in codes)
        {
            pool |= (code & (1 << bits) - 1) << have;
            for (have += bits; have >= 8; have -= 8, pool >>= 8) to[at++] = (byte)pool;
        }
    }
}
