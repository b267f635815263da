using Engine;
using QVCore;

/// <summary>After a night that was lost: once more, or back.</summary>
public sealed class PraBattleResultPanel : Component, IModeResult
{
    public Button btn_replay = null!, btn_next_fail = null!;
    public Label hats = null!;                  // and what they have brought
    public List<Node> blows = [];               // what has beaten him, and what helps against it

    void IModeResult.Settle(PlayerInfo player, bool isWin, Action leave)
    {
        Core.Sound.PlayBGM(QV.Sound.SoundEnum.BGM_LOBBY);
        blows[(int)player.LastBlow].Shown = true;
        OpenGoldBoxCtrl.ShowHats(hats, player.headShot);
        btn_next_fail.Clicked += () => Once(leave);
        btn_replay.Clicked += () => Once(static () => World.FindAny<BaseShootView>()!.mMediator.OnReplay(LevelEntry.Again()));
    }

    void Once(Action job)
    {
        btn_replay.Usable = btn_next_fail.Usable = false;
        job();
    }
}
