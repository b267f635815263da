/*
 * Maps a scene's name to a track and requests it at two moments: when a level changes and when
 * background music is unmuted. Both ways end in Play.
 */
using Engine;
using QV.Data;
using QV.FSM;
using QV.Sound;
using QVCore;

/// <summary>Chooses the music for each scene, and takes it up again when the player switches it on.</summary>
public sealed class BGMusic : Component, IGameState
{
    public void OnLogin(StateParam<GameState> param) { }

    public void OnLevelChanged(StateParam<GameState> param)
    {
        if (param.obj is not LevelChanged change) return;
        var player = Core.Player;
        if (change.targetLevel == SceneName.GameScene)
        {
            // Read before it is cleared, so a finished phase holds the music back for one entry
            // into GameScene; other scenes leave it set until then.
            var ended = player.forBGPhase;
            player.forBGPhase = ShootPhase.None;
            if (ended != ShootPhase.None) return;       // the result has music of its own
        }
        Play(change.targetLevel);
    }

    public void OnMuteChanged(StateParam<GameState> param)
    {
        // Unmuting doesn't look at forBGPhase, so in GameScene it starts BGM_LOBBY even where the
        // level change had started nothing.
        if (Core.Sound.Muted.HasFlag(MuteType.BG)) SoundManager.Stop(0);
        else Play(Core.GameFSM.CurScene);
    }

    static void Play(string scene)
    {
        // A scene without a track requests nothing, and nothing is stopped here either.
        if (MusicOf(scene) is var music and not SoundEnum.None) Core.Sound.PlayBGM(music);
    }

    static SoundEnum MusicOf(string scene) => scene switch
    {
        SceneName.SplashScene or SceneName.GameScene or SceneName.RecScene => SoundEnum.BGM_LOBBY,
        SceneName.Bake_Harbour => SoundEnum.AMB_HARBOR,
        SceneName.Bake_Cangku or SceneName.Bake_Garage or SceneName.Bake_Garage_Variety => SoundEnum.AMB_GARAGE,
        SceneName.Bake_Military2 or SceneName.Bake_Desert => SoundEnum.AMB_DESERT,
        SceneName.Bake_OutFactory_Day or SceneName.Bake_OutFactory_Night => SoundEnum.AMB_FACTORY,
        _ => SoundEnum.None,
    };
}
