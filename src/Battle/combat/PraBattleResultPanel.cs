using Engine;
using QVCore;

/// <summary>After a night that was lost: once more, or back.</summary>
public sealed class PraBattleResultPanel : Component, IModeResult
{
    const float Ahead = .4f;

    public Button btn_replay = null!, btn_next_fail = null!;
    public Label hats = null!;                  // and what they have brought
    public Label whole = null!;                 // what a whole night brings: it always begins in the first hall
    public NightClock clock = null!;            // how far the night had come
    public List<Node> halls = [];               // and what each cleared one has brought
    public List<Node> blows = [];               // what has beaten him, and what helps against it

    void IModeResult.Settle(PlayerInfo player, bool isWin, Action leave)
    {
        Core.Sound.PlayBGM(QV.Sound.SoundEnum.BGM_LOBBY);
        blows[(int)player.LastBlow].Shown = true;
        OpenGoldBoxCtrl.ShowHats(hats, player.headShot);
        whole.Text = Words.Of("All 3 halls in one go: +{0}", NightShift.Gold);
        clock.GoTo(player.halls);
        for (int i = 0; i < halls.Count; i++)
        {
            bool isCleared = i < (int)player.halls;
            halls[i].Find("pays")!.Get<Label>()!.Text = Things.Gain(NightShift.PerHall);
            halls[i].Find("name")!.Get<Label>()!.Text = Words.Of("Hall {0}", i + 1);
            halls[i].Get<Group>()!.Alpha = isCleared ? 1 : Ahead;
            halls[i].Find("check")!.Shown = isCleared;
        }
        btn_next_fail.Clicked += () => Once(leave);
        btn_replay.Clicked += () => Once(static () => World.FindAny<BaseShootView>()!.mMediator.OnReplay(LevelEntry.Again()));
    }

    void Once(Action job)
    {
        btn_replay.Usable = btn_next_fail.Usable = false;
        job();
    }
}
