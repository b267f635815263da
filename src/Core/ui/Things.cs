using System.Numerics;
using Engine;
using vettle;

/// <summary>How things that the player can win look, wherever they are shown.</summary>
public static class Things
{
    /// <summary>The picture that a table names. Where there is none its place stays empty, which is told once.</summary>
    public static Sprite? PictureOf(string name)
    {
        var picture = Resources.Load<Sprite>(name);
        if (picture == null) Log.Once($"There is no picture {name}.");
        return picture;
    }

    /// <summary>Shows a sprite as large as there is room for.</summary>
    public static void Fit(this Image image, Sprite? sprite, Vector2 room)
    {
        image.Sprite = sprite;
        if (sprite != null) image.Rect.Size = sprite.Size * MathF.Min(room.X / sprite.Size.X, room.Y / sprite.Size.Y);
    }

    /// <summary>Shows what the row of a weapon tells besides its points. Rifles and shotguns have each their own facts.</summary>
    public static void ShowFacts(this Node facts, WeaponDefine weapon)
    {
        var type = (Global.WeaponType)weapon.weaponType;
        Show("ready", "{0}s", weapon.displayPrepareSpeed, Global.WeaponType.Riflt);
        Show("speed", "{0}m/s", weapon.displayBulletSpeed, Global.WeaponType.Riflt);
        Show("zoom", "+{0}%", weapon.displayScopeFOV, Global.WeaponType.Riflt);
        Show("loaded", "{0}", weapon.displayBulletSpeed, Global.WeaponType.Shotgun);
        Show("spread", "+{0}%", weapon.displayScopeFOV, Global.WeaponType.Shotgun);

        void Show(string name, string pattern, float value, Global.WeaponType of)
        {
            var chip = facts.Find(name)!;
            chip.Shown = type == of;
            chip.Get<Label>()!.Text = Words.Of(pattern, value);
        }
    }

    /// <summary>Shows how good a weapon is; nothing for any other thing.</summary>
    public static void ShowGrade(this Label label, WeaponDefine? weapon) =>
        (label.Text, label.Icon, label.IconSize) = ("", weapon?.GradePicture, MathF.Min(label.Rect.Width, label.Rect.Height));

    /// <summary>Shows the starting points of a new weapon and how far they can grow, and before it those of the one that the player has in use.</summary>
    public static void ShowPair(this Node pair, int mine, WeaponDefine weapon)
    {
        Show(pair.Find("mine")!, mine == weapon.id ? null : TableData.Now.GetWeaponByid(mine));
        Show(pair.Find("new")!, weapon);
        int most = WeaponAttributeData.MostOf(weapon);
        var reach = pair.Find("new")!.Find("reach")!;
        (reach.Shown, reach.Get<Label>()!.Text) = (ContrastTest.IsWeaponLevelUp && most > WeaponAttributeData.PowerOf(weapon.id), Words.Of("Grows to {0}", most));

        static void Show(Node place, WeaponDefine? weapon)
        {
            place.Shown = weapon != null;
            if (weapon == null) return;
            place.Find("picture")!.Get<Image>()!.Fit(weapon.Picture, place.Find("picture")!.Rect!.Size);
            place.Find("points")!.Get<Label>()!.Text = $"{WeaponAttributeData.PowerOf(weapon.id)}";
        }
    }

    /// <summary>The money that a weapon costs.</summary>
    public static Sprite? MoneyOf(WeaponDefine weapon) => Resources.Load<Sprite>((Global.CurrencyType)weapon.currentcyType switch
    {
        Global.CurrencyType.Diamond => "diamond",
        Global.CurrencyType.RewardAdView => "film",
        _ => "coin",
    });

    /// <summary>Coins that the player gets, and not those that he has.</summary>
    public static string Gain(int coins) => $"+{Global.CurrencyScaleConversion(coins)}";

    /// <summary>How many medals or crowns the player has, of those that a box of the treasure takes. Some may still be on their way.</summary>
    public static void ShowCounted(this Label label, TreasureBoxDefine treasure, int box, int coming = 0) =>
        (label.Text, label.Icon) = (TreaseureManager.FillOf(treasure, box, coming), SignOf(treasure));

    /// <summary>How many medals or crowns open the next box with some clothes, or what comes before that. False when they are in no treasure.</summary>
    public static bool ShowNextFor(this Label label, ICollection<int> clothes)
    {
        if (TreaseureManager.NextFor(clothes) is not var (treasure, box)) return false;
        if (!TreaseureManager.IsThere) (label.Text, label.Icon) = (Words.Of("Boxes after level {0}", Openings.Treasures), null);
        else if (!clothes.Contains(treasure.gunID)) (label.Text, label.Icon) = (Words.Of("{0} comes first", TreaseureManager.PrizeOf(treasure, box).Name), null);
        else (label.Text, label.Icon) = (treasure.Counted(box), SignOf(treasure));
        return true;
    }

    /// <summary>Such as "Crowns: 2/3".</summary>
    public static string Counted(this TreasureBoxDefine treasure, int box) =>
        Words.Of(TreaseureManager.TakesCrowns(treasure) ? "Crowns: {0}" : "Medals: {0}", TreaseureManager.FillOf(treasure, box));

    static Sprite? SignOf(TreasureBoxDefine treasure) => Resources.Load<Sprite>(TreaseureManager.TakesCrowns(treasure) ? "crown" : "award");

    /// <summary>On the tower a weapon's own shots are counted alone. Beside them stand those of who comes along, with her face.</summary>
    public static void ShowShotsOfFriend(this Label label, int shots)
    {
        label.Node.Shown = shots > 0;
        if (shots > 0) (label.Text, label.Icon) = ($"+{shots}", PictureOf(UIManager.GetGameMateBySkillType(Global.MateSkillType.AddShootTimes)!.iconName));
    }

    /// <summary>Whoever comes along has her own face; where nobody does, the general one stays.</summary>
    public static void ShowCompanion(this Label label)
    {
        if (ContrastTest.AddGameMate && Player.instance.Companion is { } friend) label.Icon = PictureOf(friend.iconName);
    }

    /// <summary>The same as a picture, in colour or as she looks in another paint.</summary>
    public static void ShowCompanion(this Image image, string paint = "")
    {
        if (ContrastTest.AddGameMate && Player.instance.Companion is { } friend) image.Sprite = PictureOf(friend.iconName + paint);
    }

    /// <summary>Shows each prize in a copy of its template, side by side with the others.</summary>
    public static Node[] ShowAll(this Node template, IReadOnlyList<RewardItemData> prizes)
    {
        template.Shown = false;
        var cells = new Node[prizes.Count];
        for (int i = 0; i < cells.Length; i++)
        {
            cells[i] = template.Instantiate(template.Parent!);
            cells[i].Shown = true;
            cells[i].Find("icon")!.Get<Image>()!.Sprite = prizes[i].Picture;
            cells[i].Find("count")!.Get<Label>()!.Text = $"+{Words.Number(prizes[i].Count)}";
            cells[i].Find("name")!.Get<Label>()!.Text = prizes[i].Name;
        }
        return cells;
    }

    /// <summary>Lets an effect that waits in a layout go off.</summary>
    public static void Burst(this Node effect)
    {
        effect.Shown = true;
        effect.PlayEffects();
    }
}
