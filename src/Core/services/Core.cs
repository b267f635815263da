using Engine;
using QV.Data;
using QV.FSM;
using QV.Loader;
using QV.Sound;
using QV.Util;

namespace QVCore;

/// <summary>The services of the whole run by their short names. Each is made on its first use.</summary>
public static class Core
{
    public static DeviceFSM DevFSM => DeviceFSM.Instance;
    public static GamePlayFSM GameFSM => GamePlayFSM.Instance;
    public static DataCore DCore => DataCore.Instance;
    public static ResLoaderMgr ResLoader => ResLoaderMgr.Instance;
    public static SoundManager Sound => SoundManager.Instance;
    public static DetectHardware hardware { get; } = new();

    /// <summary>The player between battles.</summary>
    public static PlayerProxy Player => PlayerProxy.Now;
}

/// <summary>Where screens tell each other what they want.</summary>
public sealed class EngineFacade : Facade
{
    public static EngineFacade Instance { get; } = new();
}
