using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;
using Sound = Engine.Sound;

namespace Desktop;

/// <summary>
/// The sound card, whichever the system plays on. It fetches the mix whenever it needs more, on a thread of its own. Without a
/// card the game plays on in silence, and nothing else is different; one that comes later is heard from then on.
/// </summary>
public sealed unsafe class Speakers : IDisposable
{
    const int Rate = 48000;             // what nearly all cards run at, so that nothing is converted twice

    static readonly SoundStream mix = new(Rate);
    static readonly Stopwatch clock = Stopwatch.StartNew();
    static double until;                // the second up to which sound has been fetched
    static volatile bool isPretended;   // the card takes all at once and plays nothing

    readonly ManualResetEventSlim over = new();
    readonly Task opening;

    public Speakers()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "512");
        if (OperatingSystem.IsLinux()) Hush();
        SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO);
        Sound.Output = mix;
        opening = Task.Factory.StartNew(Open, TaskCreationOptions.LongRunning);         // the first picture doesn't wait for it
    }

    void Open()
    {
        var sound = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Rate };
        SDL_AudioStream* stream;
        while ((stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &sound, &Fill, 0)) == null)
            if (over.Wait(2000)) return;
        SDL_ResumeAudioStreamDevice(stream);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint nothing, SDL_AudioStream* stream, int missing, int all)
    {
        Span<float> frames = stackalloc float[missing / sizeof(float)];
        mix.Fill(frames);
        fixed (float* start = frames) SDL_PutAudioStreamData(stream, (nint)start, missing);
        double now = clock.Elapsed.TotalSeconds;
        until = Math.Max(until, now) + .99 * frames.Length / 2 / Rate;      // no card's clock is further from the machine's
        if (until <= now + 1) return;
        isPretended = true;
        Thread.Sleep(10);                                                   // such a card never waits by itself
    }

    public void Dispose()
    {
        Sound.Output = null;
        over.Set();
        opening.Wait();
        if (!isPretended) SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);  // else the thread sleeps with the lock, and closing would wait for minutes
    }

    // ---------------------------------------------------------------- the system's own words

    /// <summary>Where a card is missing, this system fills the terminal with complaints that help nobody.</summary>
    static void Hush()
    {
        try { snd_lib_error_set_handler(&Ignore); }
        catch (DllNotFoundException) { }
    }

    [DllImport("libasound.so.2")]
    static extern int snd_lib_error_set_handler(delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void> handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(byte* file, int line, byte* function, int error, byte* text) { }
}
