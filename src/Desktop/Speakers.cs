using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;
using Sound = Engine.Sound;

namespace Desktop;

/// <summary>
/// The sound card. It fetches the mix whenever it needs more, on a thread of its own. Without a card the game plays on in
/// silence, and nothing else is different; one that comes, or comes back, is heard from then on.
/// </summary>
public sealed unsafe class Speakers : IDisposable
{
    const int Rate = 48000;             // what nearly all cards run at, so that nothing is converted twice
    const float MiddleLoss = .6875f;    // the library plays a stream in the middle softer than it is
    const double Fastest = 1.01;        // no card's clock runs faster than so many times the machine's

    static readonly SoundStream mix = new(Rate);
    static readonly ManualResetEventSlim over = new();
    static AudioStream stream;
    static long last;                   // when the card has fetched something
    static double ahead;                // seconds of sound that it has fetched before their time

    readonly Task watch = Task.Factory.StartNew(Watch, TaskCreationOptions.LongRunning);        // the first picture doesn't wait for it

    /// <summary>Opens a card as soon as there is one, and closes it when it has fallen silent for good.</summary>
    static void Watch()
    {
        var patience = TimeSpan.FromSeconds(2);
        if (OperatingSystem.IsLinux()) Hush();
        bool isOpen = Open();
        if (!isOpen) Log.Info("There is no sound card, so the game is silent until there is one.");
        while (!over.Wait(patience))
        {
            if (!isOpen) isOpen = Open();
            else if (Stopwatch.GetElapsedTime(Volatile.Read(ref last)) > patience)
            {
                Close();
                isOpen = false;
            }
        }
        if (isOpen) Close();
    }

    static bool Open()
    {
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady()) return false;
        last = Stopwatch.GetTimestamp();
        stream = Raylib.LoadAudioStream(Rate, 32, 2);
        Raylib.SetAudioStreamVolume(stream, 1 / MiddleLoss);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
        Sound.Output = mix;
        return true;
    }

    static void Close()
    {
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* frames, uint count)
    {
        mix.Fill(new Span<float>(frames, 2 * (int)count));
        double passed = Stopwatch.GetElapsedTime(last).TotalSeconds;
        last = Stopwatch.GetTimestamp();
        ahead = Math.Max(0, ahead + count / (double)Rate - passed * Fastest);
        if (ahead > 1) Thread.Sleep(10);        // a card that only pretends never waits by itself
    }

    public void Dispose()
    {
        Sound.Output = null;
        over.Set();
        watch.Wait(1000);                       // a card that is gone may never close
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
