using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;
using Sound = Engine.Sound;

namespace Desktop;

/// <summary>
/// The sound card. It fetches the mix whenever it needs more, on a thread of its own. Without a card the game plays on in
/// silence, and nothing else is different.
/// </summary>
public sealed unsafe class Speakers : IDisposable
{
    const int Rate = 48000;             // what nearly all cards run at, so that nothing is converted twice
    const float MiddleLoss = .6875f;    // the library plays a stream in the middle softer than it is

    static SoundStream? mix;
    static long start, fetched;

    readonly Task opening = Task.Run(Open);     // some systems take their time, and the first picture doesn't wait for it

    static void Open()
    {
        if (OperatingSystem.IsLinux()) Hush();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            Log.Info("There is no sound card, so the game is silent.");
            return;
        }
        mix = new SoundStream(Rate);
        start = Stopwatch.GetTimestamp();
        var stream = Raylib.LoadAudioStream(Rate, 32, 2);
        Raylib.SetAudioStreamVolume(stream, 1 / MiddleLoss);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
        Sound.Output = mix;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* frames, uint count)
    {
        mix!.Fill(new Span<float>(frames, 2 * (int)count));
        fetched += count;
        double ahead = fetched / (double)Rate - Stopwatch.GetElapsedTime(start).TotalSeconds;
        if (ahead > 1) Thread.Sleep(10);        // a card that only pretends never waits by itself
    }

    public void Dispose()
    {
        opening.Wait();
        Sound.Output = null;
        if (mix != null) Task.Run(Raylib.CloseAudioDevice).Wait(1000);      // a card that is gone never closes
        mix = null;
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
