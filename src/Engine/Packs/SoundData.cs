using System.Buffers.Binary;

namespace Engine;

/// <summary>What a sound is for. It decides how loud it is made and how the mix treats it.</summary>
public enum SoundKind : byte
{
    Shot, Blast, Hit, Spent, Figure, Call, Praise, Crowd, Prize, Fanfare, Alarm, Pulse, Breath, Button, Coin, Handling, Step,
    Machine,
    Lobby, Battle, Place,
}

/// <summary>
/// A finished sound as it lies in the pack: a head of 8 bytes, then blocks of 32 frames. In each block a channel has one byte
/// that tells how its samples are foretold and how large a step is, and one byte a sample: how many steps it lies beside that.
/// This takes half the room of plain samples, sounds the same, and unpacks while it plays.
/// </summary>
public sealed class SoundData
{
    public const int FullRate = 44100, Block = 32;
    public const int Parts = 24;                // of a theme; it may begin with any of them

    const int Head = 8, ChannelBytes = 1 + Block;

    readonly byte[] bytes;
    readonly (int Block, Past Left, Past Right)[] parts = new (int, Past, Past)[Parts];

    SoundData(byte[] bytes) => this.bytes = bytes;

    public SoundKind Kind => (SoundKind)bytes[0];
    /// <summary>Its end runs into its start without a seam.</summary>
    public bool IsRing => bytes[1] != 0;
    public int Channels => bytes[2];
    /// <summary>Frames a second: all of them, or half where nothing shrill is lost.</summary>
    public int Rate => FullRate / bytes[3];
    public int Frames => BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(4));
    public int Blocks => (Frames + Block - 1) / Block;
    public double Seconds => Frames / (double)Rate;

    public static SoundData FromBytes(ReadOnlySpan<byte> bytes)
    {
        var data = new SoundData(bytes.ToArray());
        bool isSound = bytes.Length > Head && data.Channels is 1 or 2 && bytes[3] is 1 or 2
            && bytes.Length == Head + data.Blocks * data.Channels * ChannelBytes;
        if (!isSound) throw new InvalidDataException("this is no sound");
        if (data.Kind is SoundKind.Lobby or SoundKind.Battle or SoundKind.Place) data.FindParts();
        return data;
    }

    // Blocks come in order, so whoever begins later must know what was before.
    void FindParts()
    {
        Span<float> samples = stackalloc float[Block];
        Past left = default, right = default;
        for (int block = 0, part = 0; part < Parts; block++)
        {
            for (; part < Parts && block == (int)((long)Blocks * part / Parts); part++) parts[part] = (block, left, right);
            Read(block, 0, ref left, samples);
            if (Channels == 2) Read(block, 1, ref right, samples);
        }
    }

    /// <summary>The first block of a part, and what was before it.</summary>
    public (int Block, Past Left, Past Right) Part(int part) => parts[part];

    /// <summary>The last two samples of a channel, from which the next ones are foretold.</summary>
    public struct Past
    {
        int last, before;

        /// <summary>Silence, the last sample again, or straight on.</summary>
        internal readonly int Foretell(int way) => way switch { 0 => 0, 1 => last, _ => 2 * last - before };

        /// <summary>Adds the next sample: so many steps beside what was foretold.</summary>
        internal int Add(int way, int steps, int step)
        {
            int sample = Math.Clamp(Foretell(way) + (steps << step), short.MinValue, short.MaxValue);
            (last, before) = (sample, last);
            return sample;
        }
    }

    /// <summary>Unpacks a block of one channel. Blocks come in order; the first one starts with an empty past.</summary>
    public void Read(int block, int channel, ref Past past, Span<float> samples)
    {
        if (block == 0) past = default;
        var from = bytes.AsSpan(Head + (block * Channels + channel) * ChannelBytes, ChannelBytes);
        int way = from[0] >> 4, step = from[0] & 15;
        for (int i = 0; i < Block; i++) samples[i] = past.Add(way, (sbyte)from[1 + i], step) * (1 / 32768f);
    }

    // ---------------------------------------------------------------- packing

    /// <summary>Packs samples at their full rate, or at half of it; each channel has the same length.</summary>
    public static byte[] ToBytes(SoundKind kind, bool isRing, short[][] channels, bool isHalf = false)
    {
        int frames = channels[0].Length, blocks = (frames + Block - 1) / Block, at = Head;
        var bytes = new byte[Head + blocks * channels.Length * ChannelBytes];
        (bytes[0], bytes[1], bytes[2], bytes[3]) = ((byte)kind, (byte)(isRing ? 1 : 0), (byte)channels.Length, (byte)(isHalf ? 2 : 1));
        BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(4), frames);
        var pasts = new Past[channels.Length];
        Span<short> block = stackalloc short[Block];
        for (int start = 0; start < frames; start += Block)
            for (int c = 0; c < channels.Length; c++, at += ChannelBytes)
            {
                var samples = channels[c].AsSpan(start, Math.Min(Block, frames - start));
                block.Clear();
                samples.CopyTo(block);
                Write(block, ref pasts[c], bytes.AsSpan(at, ChannelBytes));
            }
        return bytes;
    }

    // Takes the smallest step with which one of the three ways reaches every sample.
    static void Write(ReadOnlySpan<short> block, ref Past past, Span<byte> to)
    {
        for (int step = 0; ; step++)
            for (int way = 2; way >= 0; way--)
            {
                var next = past;
                int done = 0;
                for (; done < Block; done++)
                {
                    int steps = block[done] - next.Foretell(way) + (1 << step >> 1) >> step;
                    if (steps is < sbyte.MinValue or > sbyte.MaxValue) break;
                    to[1 + done] = (byte)steps;
                    next.Add(way, steps, step);
                }
                if (done < Block) continue;
                to[0] = (byte)(way << 4 | step);
                past = next;
                return;
            }
    }
}
