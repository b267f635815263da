using Engine;
using vettle;

/// <summary>The shots that are left, as a number beside one cartridge. Only where they are endless, each one of the clip is seen.</summary>
public sealed class MagazineClipController : Component
{
    const float Widest = 19;                    // from one shell to the next
    const float Single = 1.2f;                  // so much larger is one that stands for all
    const float EachLater = .07f;               // so much later than the one before it comes each shell of a new clip

    static readonly Color Spent = Color.Parse("#56689c80");

    public Label count = null!, friend = null!;
    public Node shells = null!;                 // its first child is copied for the others
    public Node caption = null!;                // says that the number is all that he has

    PlayerInfo player = null!;
    int room;                                   // shells that are seen

    /// <summary>Begins with a weapon, at the start of a battle or in the midst of it.</summary>
    public void OnInit(PlayerInfo curPlayer)
    {
        player = curPlayer;
        room = player.IsTimed && !player.Kind.FiresOn ? Math.Max(player.currClipCapcity, 1) : 1;         // two amounts side by side are a riddle
        while (shells.Children.Count < room) shells.Children[0].Instantiate(shells);
        float wide = shells.Children[0].Rect!.Width, step = MathF.Min(Widest, (shells.Rect!.Width - wide) / MathF.Max(room - 1, 1));
        float first = (shells.Rect.Width - step * (room - 1)) / 2;
        for (int i = 0; i < shells.Children.Count; i++)
        {
            shells.Children[i].Shown = i < room;
            shells.Children[i].Rect!.At = new(first + i * step, 0);
        }
        shells.LocalScale = new(room == 1 ? Single : 1);
        SetBulletIcon();
        ShowCurrBullets();
    }

    void SetBulletIcon()
    {
        var picture = Resources.Load<Sprite>(Arsenal.IsBow(player.weapon?.id ?? 0) ? "dart" : player.Kind.Cartridge);
        foreach (var shell in shells.Children) shell.Get<Image>()!.Sprite = picture;
    }

    /// <summary>There is a new clip: its shells come one after the other.</summary>
    public void OnFillBullets()
    {
        for (int i = 0; i < Math.Min(player.bulletsInClip, room); i++)
        {
            var shell = shells.Children[i];
            if (shell.Get<Image>()!.Colour == Color.White) continue;
            shell.LocalScale = default;
            Later(i * EachLater, shell.Pop);
        }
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
        int clip = Math.Max(player.bulletsInClip, 0);
        string left = player.Kind.FiresOn ? $"{clip}" : player.IsTimed ? Endless : $"{player.ShotsLeft - player.FriendsShotsLeft}";
        friend.ShowShotsOfFriend(player.FriendsShotsLeft);
        caption.Shown = !player.Kind.FiresOn && !friend.Node.Shown;
        (count.Text, count.Colour) = (player.IsLent ? $"{player.useItemCurShootCount}" : left, player.IsLent ? Kit.Gold : Color.White);
        for (int i = 0; i < room; i++) shells.Children[i].Get<Image>()!.Colour = i < clip && !player.IsLent ? Color.White : Spent;
    }
}
