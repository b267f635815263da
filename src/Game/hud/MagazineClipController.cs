using Engine;

/// <summary>The shots that are left, and those of them in the clip.</summary>
public sealed class MagazineClipController : Component
{
    static readonly Color Spent = Color.Parse("#56689c80");

    public Label left = null!;
    public Node shells = null!;                 // one for each shot of a clip, as many as there is room for

    PlayerInfo player = null!;

    public void OnInit(PlayerInfo curPlayer, Global.WeaponType weaponType)
    {
        player = curPlayer;
        Show();
    }

    public void ShowCurrBullets(int curArrow, int bulletsInClip) => Show();
    public void OnFillBullets(int bullets, PlayerInfo curPlayer) => Show();

    /// <summary>Gives more shots, and tells how many the level allows now.</summary>
    public int OnRewardBulltes(int count)
    {
        player.initedArrowCnt += count;
        Show();
        return player.initedArrowCnt;
    }

    void Show()
    {
        int shots = player.IsTimed ? player.bulletsInClip : player.ShotsLeft;
        left.Text = shots == int.MaxValue ? "" : $"{shots}";
        int room = Math.Min(player.currClipCapcity, shells.Children.Count);
        for (int i = 0; i < shells.Children.Count; i++)
        {
            shells.Children[i].Shown = i < room;
            shells.Children[i].Get<Image>()!.Colour = i < player.bulletsInClip ? Color.White : Spent;
        }
    }
}
