/*
 * Keeps two state holders, one for the program and one for the game, which pass each change on to
 * registered receivers. A call to handleStateChg first moves the current state into mPreState,
 * then calls the receivers one after another on the caller's thread, in the order in which they
 * registered. Receivers share one StateParam per change, so what one writes into it the next one
 * sees.
 */
namespace QV.FSM;

/// <summary>
/// Counting starts at 1, so an unset value of 0 matches no named state.
/// </summary>
public enum DeviceState { None = 1, GameLaunched, GamePaused, GameResume, GameQuit }

public enum GameState { None = 1, Logined, Logout, MuteChanged, LevelChanged, Init, ReLogIn }

/// <summary>What a receiver is told of a change.</summary>
public sealed class StateParam<T>
{
    public T prevGameState = default!;
    public T NowGameState = default!;
    public object? obj;
}

/// <summary>Goes with a change of scenes.</summary>
public sealed record LevelChanged(string curLevel, string targetLevel);

public interface IDeviceState
{
    void OnGameLaunched(StateParam<DeviceState> param);
    void OnPaused(StateParam<DeviceState> param);
    void OnResume(StateParam<DeviceState> param);
    void OnQuit(StateParam<DeviceState> param);
}

public interface IGameState
{
    void OnLogin(StateParam<GameState> param);
    void OnLevelChanged(StateParam<GameState> param);
    void OnMuteChanged(StateParam<GameState> param);
}

/// <summary>Tells its receivers when the program rests, returns and ends.</summary>
public sealed class DeviceFSM : Singleton<DeviceFSM>
{
    readonly List<IDeviceState> Owner = [];

    public DeviceState mPreState { get; private set; } = DeviceState.None;
    public DeviceState mNowState { get; private set; } = DeviceState.None;

    public void registerStateReceiver(IDeviceState? Listener)
    {
        // Nothing looks for duplicates: who registers twice is told twice.
        if (Listener != null) Owner.Add(Listener);
    }

    public void handleStateChg(DeviceState NowState)
    {
        (mPreState, mNowState) = (mNowState, NowState);
        var param = new StateParam<DeviceState> { prevGameState = mPreState, NowGameState = NowState };
        // Goes through a copy, so a receiver may register another one meanwhile; that one hears
        // only of later changes.
        foreach (var receiver in Owner.ToArray())
            switch (NowState)
            {
                case DeviceState.GameLaunched: receiver.OnGameLaunched(param); break;
                case DeviceState.GamePaused: receiver.OnPaused(param); break;
                case DeviceState.GameResume: receiver.OnResume(param); break;
                case DeviceState.GameQuit: receiver.OnQuit(param); break;
            }
    }
}

/// <summary>Tells its receivers when the scene or the muting changes, and remembers the last two scenes.</summary>
public sealed class GamePlayFSM : Singleton<GamePlayFSM>
{
    readonly List<IGameState> Owner = [];

    public GameState mPreState { get; private set; } = GameState.None;
    public GameState mNowState { get; private set; } = GameState.None;
    public string? LastScene { get; private set; }
    public string CurScene { get; private set; } = "Splash";

    public void registerStateReceiver(IGameState? Listener)
    {
        if (Listener != null) Owner.Add(Listener);
    }

    /// <summary>
    /// The caller fills only obj, since both states in param are overwritten here. Logout, Init and
    /// ReLogIn are recorded but reach no receiver.
    /// </summary>
    public void handleStateChg(StateParam<GameState> param, GameState NowState)
    {
        (mPreState, mNowState) = (mNowState, NowState);
        (param.prevGameState, param.NowGameState) = (mPreState, NowState);
        foreach (var receiver in Owner.ToArray())
            switch (NowState)
            {
                case GameState.LevelChanged: receiver.OnLevelChanged(param); break;
                case GameState.MuteChanged: receiver.OnMuteChanged(param); break;
                case GameState.Logined: receiver.OnLogin(param); break;
            }
        // Comes after the receivers, so in OnLevelChanged CurScene is still the scene recorded
        // before, and the new name is in param.obj. Without a LevelChanged there, both names stay.
        if (NowState == GameState.LevelChanged && param.obj is LevelChanged change) (LastScene, CurScene) = (change.curLevel, change.targetLevel);
    }
}
