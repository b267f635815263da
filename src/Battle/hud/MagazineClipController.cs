using Engine;
using vettle;

/// <summary>
/// The shots that are left, as a number beside a cartridge; with a shotgun those in the clip, and the rest. Where time counts, the rest is endless.
/// Those of a lent weapon are counted above them, for they cost none of his own.
/// </summary>
public sealed class MagazineClipController : Component
{
    public Label count = null!, friend = null!, lentCount = null!;
    public Label caption = null!;               // says what the number counts
    public Node lent = null!;
    public Image lentWeapon = null!, cartridge = null!;

    PlayerInfo player = null!;

    /// <summary>Begins with a weapon, at the start of a battle or in the midst of it.</summary>
    public void OnInit(PlayerInfo curPlayer)
    {
        player = curPlayer;
        cartridge.Sprite = Resources.Load<Sprite>(player.Cartridge);
        ShowCurrBullets();
    }

    /// <summary>There is a new clip.</summary>
    public void OnFillBullets()
    {
        cartridge.Node.Pop();
        ShowCurrBullets();
    }

    /// <summary>Gives more shots, and tells how many the level allows now.</summary>
    public int OnRewardBulltes(int count)
    {
        player.initedArrowCnt += count;
        ShowCurrBullets();
        return player.initedArrowCnt;
    }

    /// <summary>Tells what is left now.</summary>
    public void ShowCurrBullets()
    {
        const string Endless = "∞";
        int clip = Math.Max(player.bulletsInClip, 0), left = player.ShotsLeft - player.FriendsShotsLeft, first = Math.Min(clip, left);
        friend.ShowShotsOfFriend(player.FriendsShotsLeft);
        caption.Node.Shown = !player.Kind.FiresOn && !friend.Node.Shown;
        caption.Text = Words.Of(player.Kind.Spreads ? "Loaded / in reserve" : "Shots left");
        string rest = player.IsTimed ? Endless : $"{left - first}";
        count.Text = player.Kind.FiresOn ? $"{clip}" : player.Kind.Spreads ? $"{first}/{rest}" : player.IsTimed ? Endless : $"{left}";
        if (player.IsLent) (lentCount.Text, lentWeapon.Sprite) = ($"{player.useItemCurShootCount}", player.weapon?.Picture);
        if (player.IsLent && !lent.Shown) lent.Pop();
        lent.Shown = player.IsLent;
    }
}
