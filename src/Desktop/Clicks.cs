using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// X11 tells every click twice: at once by the mouse, and by the pointer, which the window manager holds back until it has looked
/// at it. When the button is up again by then, the library takes that for a second click. So what the mouse has told is left out.
/// </summary>
static unsafe class Clicks
{
    const int Generic = 35, Press = 4, Release = 5;         // kinds of events

    /// <summary>What is read of an event: first of the envelope, then of the click in it.</summary>
    [StructLayout(LayoutKind.Explicit)]
    readonly struct Event
    {
        [FieldOffset(0)] public readonly int Kind;
        [FieldOffset(36)] public readonly int Detail;
        [FieldOffset(40)] public readonly nint Time;
        [FieldOffset(48)] public readonly Event* Content;
        [FieldOffset(48)] public readonly int Device;
        [FieldOffset(52)] public readonly int Source;
    }

    static nint told;

    public static void HearOnce() => SDL_SetX11EventHook(&IsNew, 0);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool IsNew(nint nothing, nint address)
    {
        var e = (Event*)address;
        if (e->Kind != Generic || e->Detail is not (Press or Release)) return true;
        var click = e->Content;
        if (click->Device != click->Source) return click->Time > told;
        if (SDL_GetKeyboardFocus() != null && SDL_GetMouseFocus() != null) told = click->Time;      // otherwise the library only hears the pointer
        return true;
    }
}
