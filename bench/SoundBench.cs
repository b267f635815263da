using BenchmarkDotNet.Attributes;
using Engine;

namespace Bench;

/// <summary>
/// A second of the mix as the sound card fetches it, with as many voices as may speak at once: 50 ms are 5 % of a core.
/// </summary>
[MemoryDiagnoser]
public class SoundBench
{
    const int Rate = 48000, Steps = 60, Voices = 24;
    static readonly string[] sounds = ["music_meadow", "place_harbour", "drone_loop", "bees_loop", "clock_loop", "reel_loop"];

    readonly SoundStream stream = new(Rate);
    readonly float[] frames = new float[2 * Rate / Steps];
    readonly Heard[] voices = new Heard[Voices];

    [GlobalSetup]
    public void Open()
    {
        World.Reset();
        Content.Open();
        for (int i = 0; i < Voices; i++)
            voices[i] = new()
            {
                Id = i + 1, Clip = Resources.Load<SoundClip>("Sound/" + sounds[i % sounds.Length])!, Loop = true,
                Left = .3f, Right = .2f, Speed = 1 + .01f * i, Dull = i % 2 == 0 ? 20000 : 6000,
            };
    }

    [Benchmark]
    public void Second()
    {
        for (int i = 0; i < Steps; i++)
        {
            stream.Hear(voices);
            stream.Fill(frames);
        }
    }
}
