/*
 * Builds the card that a battle disc opens. Open looks up the level, makes the panel and has
 * OnInit fill it from the cell and the level; ShowShots adds the weapon in use and its shots.
 * Enter hands the cell to LevelEntry and locks the card once that has agreed.
 */
using Engine;
using QVCore;
using vettle;
using static vettle.DungonManager;

/// <summary>A battle of the tower: what it asks for, and what it brings.</summary>
public sealed class DungonLevelEnterPanel : Component
{
    const float SignFrom = 160, SignDrops = .2f, SignWaits = .1f;

    public Label title = null!, textTargetScore = null!, shots = null!, friend = null!;
    public Label points = null!;                // with which he begins
    public Image weaponShow = null!, weapon = null!;
    public Node goRewardItem = null!;
    public Node prize = null!, box = null!;     // before what a battle pays, and what a boss brings besides
    public Button btnEnter = null!, btnClose = null!;

    /// <summary>
    /// Null means that no card has opened. The level is looked up first, so an unknown one leaves
    /// no empty panel behind.
    /// </summary>
    public static Node? Open(DungonCell cell)
    {
        if (TableData.Now.GetLevelByID(cell.levelID) is not { } level) return null;
        if (Resources.Load<Node>("Prefabs/UI/DungonLeveLEnter")?.Instantiate().Get<DungonLevelEnterPanel>() is not { } panel) return null;
        panel.OnInit(cell, level);
        return panel.Node;
    }

    void OnInit(DungonCell cell, LevelDefine level)
    {
        // The level decides between rifle and shotgun for the sign, the title and the shots; a
        // boss has a title of its own.
        bool isShotgun = level.IsForShotgun;
        weaponShow.Sprite = Resources.Load<Sprite>(DungonCell.SignOf(isShotgun));
        title.Text = Words.Of(cell.IsBoss ? "BOSS BATTLE" : isShotgun ? "SHOTGUN BATTLE" : "RIFLE BATTLE");
        if (cell.IsBoss) title.Get<Skin>()!.Paint = Kit.Violet;
        textTargetScore.Text = Words.Of("Score {0} to win", level.dungonCondition);
        (prize.Shown, box.Shown) = (!cell.IsBoss, cell.IsBoss);
        var type = isShotgun ? Global.WeaponType.Shotgun : Global.WeaponType.Riflt;
        ShowShots(type);
        goRewardItem.ShowAll(RewardsOf(level.ID));
        // Set after ShowAll, so that it counts the siblings there are by then: of five children it
        // takes place 4, the last.
        box.Order = box.Parent!.Children.Count - 1;
        btnClose.Clicked += () =>
        {
            Core.Sound.Play("UI_BUTTON");
            Get<Entrance>()!.Close();
        };
        btnEnter.Clicked += () => Enter(cell);
        Core.Sound.Play("UI_TURN_OUT");

        // Kept before the shift, since the slide has to end where the sign stood at first.
        float place = weaponShow.Rect.At.Y;     // the sign drops onto the card
        weaponShow.Rect.At += new System.Numerics.Vector2(0, SignFrom);
        weaponShow.Colour = Color.White.WithAlpha(0);
        Later(SignWaits, () =>
        {
            weaponShow.Colour = Color.White;
            weaponShow.Rect.SlideY(place, SignDrops).With(Easing.OutBack);
        });
    }

    /// <summary>What he will hold, and how many shots he has with it and with who comes along.</summary>
    void ShowShots(Global.WeaponType type)
    {
        int held = WeaponInUse(type);
        // Without a row the picture and the points stay as they are, but the shots are still
        // shown.
        if (TableData.Now.GetWeaponByid(held) is { } row)
        {
            int brings = RewardRandomInfo.PointsInTower(row);
            weapon.Fit(row.Picture, weapon.Rect.Size);
            (points.Node.Shown, points.Text) = (brings > 0, $"+{brings}");
        }
        if (type == Global.WeaponType.Shotgun) shots.Icon = Resources.Load<Sprite>("shell");
        shots.Text = $"{BulletsOf(held)}";
        friend.ShowShotsOfFriend(WayToPlay.ShotsOfFriend);
    }

    void Enter(DungonCell cell)
    {
        Core.Sound.Play("UI_BUTTON");
        // A refused entry leaves both buttons usable and reports nothing; after an accepted one
        // neither can be pressed again.
        if (!LevelEntry.EnterCell(cell.levelID, cell.infoID)) return;
        btnEnter.Usable = btnClose.Usable = false;
        GMSExt.OnClickDungeonGrid(Player.instance.GetDungonRound(), cell.rowNum, cell.infoID, (int)cell.dungonType);
    }
}
