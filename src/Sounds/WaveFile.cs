/*
 * Turns sample channels into an uncompressed WAV file: a 44-byte header, its sizes worked out
 * beforehand from the first channel's length, then the samples interleaved frame by frame.
 */
namespace Sounds;

/// <summary>Sounds as files that every player opens.</summary>
public static class WaveFile
{
    /// <summary>Writes 16-bit samples, one channel or two.</summary>
    public static void Save(string path, params Wave[] channels)
    {
        int frames = channels[0].Length, frame = 2 * channels.Length, bytes = frames * frame;
        using var w = new BinaryWriter(File.Create(path));
        w.Write("RIFF"u8);
        // Counts what follows this number: 4 bytes for WAVE, 24 for the format chunk, 8 for the
        // data heading, then the samples.
        w.Write(36 + bytes);
        w.Write("WAVEfmt "u8);
        w.Write(16);
        w.Write((short)1);
        w.Write((short)channels.Length);
        w.Write(Wave.Rate);
        w.Write(Wave.Rate * frame);
        w.Write((short)frame);
        w.Write((short)16);
        w.Write("data"u8);
        w.Write(bytes);
        for (int i = 0; i < frames; i++)
            foreach (var c in channels)
                w.Write((short)Math.Clamp(Math.Round(c.Samples[i] * short.MaxValue), short.MinValue, short.MaxValue));
    }
}
