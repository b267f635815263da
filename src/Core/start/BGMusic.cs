using Engine;
using QV.Data;
using QV.FSM;
using QV.Sound;
using QVCore;

/// <summary>Chooses the music for each scene, and takes it up again when the player switches it on.</summary>
public sealed class BGMusic : Component, IGameState
{
    const string Revue = "music_revue";
    const float Payday = .84f;          // under a clock nobody praises a hit, so the polka keeps back, too
    const int Feast = 100;              // the level on which a band plays

    public void OnLogin(StateParam<GameState> param) { }

    public void OnLevelChanged(StateParam<GameState> param)
    {
        if (param.obj is not LevelChanged change) return;
        Engine.Sound.IsClose = false;
        bool hasResult = change.targetLevel == SceneName.GameScene && Core.Player.forBGPhase != ShootPhase.None;
        if (!hasResult) Play(change.targetLevel);       // a result has music of its own
    }

    public void OnMuteChanged(StateParam<GameState> param)
    {
        if (Core.Sound.Muted.HasFlag(MuteType.BG)) SoundManager.Stop(0);
        else Play(Core.GameFSM.CurScene);
    }

    static void Play(string scene)
    {
        if (MusicOf(scene) is { } music) Core.Sound.PlayTheme(music, music == Revue && IsTimed ? Payday : 1);
    }

    static string? MusicOf(string scene) => scene switch
    {
        SceneName.SplashScene or SceneName.GameScene or SceneName.Game_MateScene or SceneName.RecScene => nameof(SoundEnum.BGM_LOBBY),
        _ when WayToPlay.Now.Music is { } music => music,
        _ when IsTimed => Revue,
        _ when Core.Player.param.choosenFieldID == Feast => "music_feast",
        SceneName.Bake_Military2 => "music_meadow",
        SceneName.Bake_Harbour => "music_harbour",
        SceneName.Bake_Garage => "music_garage",
        SceneName.Bake_Garage_Variety => Revue,
        SceneName.Bake_Desert => "music_desert",
        SceneName.Bake_OutFactory_Day => "music_factory",
        SceneName.Bake_OutFactory_Night or SceneName.Bake_Cangku => "music_night",
        SceneName.Bake_NightShift => "music_shift",
        SceneName.Bake_Military or SceneName.Bake_Factory_Drop => "music_far",
        _ => null,
    };

    static bool IsTimed => DataManager.Instance.csvData?.GetChallengeDataByID(Core.Player.param.choosenFieldID) is { IsTimed: true };
}
