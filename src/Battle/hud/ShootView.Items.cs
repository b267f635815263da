using Engine;
using QV.Sound;
using QV.Util;
using QVCore;
using vettle;

// What the player has brought along: the power of his weapon, and level items.
public sealed partial class ShootView
{
    const string Heartbeat = "heartbeat_fast";
    const float PowerRests = 1.1f, PowerGoes = .15f;    // seconds that it is read, and in which it goes

    public Node useItemListTran = null!;        // carries the cells
    public Group itemEffect = null!;            // lies over the field while time is slow
    public Node power = null!;                  // what the weapon brings
    public UIFlyCurrencyImprove powerFlies = null!;     // from there to the score

    readonly List<EnterLevelSelectItemCellCtrl> mItemCellList = [];
    float slowness = 1;
    Action? slows;                              // an hourglass that waits for the first targets

    // ---------------------------------------------------------------- the weapon's power

    /// <summary>
    /// A weapon brings its points: they fly to the score at once, while it shows itself. Scores count on them, also where nothing can be improved. One
    /// that was drawn brings its own, and who has something to throw first sees that his are there.
    /// </summary>
    public override void InitGunAttribute()
    {
        var drawn = HasDrawnWeapon ? TableData.Now.GetWeaponByid(RewardRandomInfo.GetRewardItemID(CurPlayer.choosenFieldID)) : null;
        if ((drawn ?? CurPlayer.weapon) is not { properties.Count: > 0 } weapon) return;
        int points = RewardRandomInfo.PointsAtStart(weapon, CurPlayer.choosenFieldID);
        shooter.armCtrl.IsFinishShowGun |= points <= 0;
        if (points <= 0) return;
        if (drawn == null) shooter.armCtrl.PlayShowPartAnim(null);
        int gain = drawn == null ? GainOf(weapon, points) : 0;
        power.Find("word")!.Get<Label>()!.Text = gain > 0 ? Words.Of("{0} more than before!", gain) : Words.Of(drawn?.name ?? "Your weapon brings");        // the name says what he has won
        power.Find("points")!.Get<Label>()!.Text = $"{points}";
        power.Pop();
        powerFlies.FlyCurrency(scoreView.Score.Node.Position, () => mMediator.AddPoints(points, isHit: false));
        Tween.After(PowerRests, () => power.ScaleTo(0, PowerGoes).Then(() => power.Shown = false), Node);
    }

    /// <summary>How many points more a weapon brings than in the last battle with it.</summary>
    static int GainOf(WeaponDefine weapon, int points)
    {
        string key = $"BROUGHT_{weapon.id}";
        int before = Settings.GetInt(key, points);
        if (before != points || !Settings.Has(key)) Settings.Set(key, points);
        return points - before;
    }

    // ---------------------------------------------------------------- level items

    /// <summary>How a battle begins: 2 when an item lends a weapon first, 1 with more coins, 0 with neither.</summary>
    public int GetUseItemState()
    {
        int state = 0;
        foreach (int id in CurPlayer.levelItemIDList ?? [])
            state = Math.Max(state, (Constants.LevelItemType)(Tables.GetLevelItemByID(id)?.itemType ?? 0) switch
            {
                Constants.LevelItemType.Grenade or Constants.LevelItemType.Pistol => 2,
                Constants.LevelItemType.DoubleGold => 1,
                _ => 0,
            });
        return state;
    }

    /// <summary>Shows what the player has brought along, and lets it work.</summary>
    void UseItems()
    {
        if (WeaponKind.Of(weaponType).Spreads) Player.instance.SetShotgunRangeRatio(1);
        if (!ContrastTest.IsUseLevelItem) return;
        foreach (int id in CurPlayer.levelItemIDList ?? []) UseItem(id);
    }

    /// <summary>Shows an item among those at work, and lets it work. One that doesn't exist is left out.</summary>
    public void UseItem(int id, int level = 0)
    {
        if (Tables.GetLevelItemByID(id) is not { } item || Resources.Load<Node>("UnPack/ItemBuff")?.Instantiate(useItemListTran) is not { } node) return;
        var cell = node.Get<EnterLevelSelectItemCellCtrl>()!;
        mItemCellList.Add(cell);
        node.Get<ItemBuffController>()!.InitData(item, level, this);
        cell.InitDataInBattle(item, item => AutoUseItem(item, cell));
    }

    void AutoUseItem(LevelItemDefine item, EnterLevelSelectItemCellCtrl cellCtrl)
    {
        switch ((Constants.LevelItemType)item.itemType)
        {
            case Constants.LevelItemType.GunClip: cellCtrl.Node.FlyTo(clipController.count.Node, () => OnRewardBulltes(item.itemParam1)); break;
            case Constants.LevelItemType.DoubleGold:
                mMediator.useGoldItemRate = item.itemParam1;
                rewardCtrl.LevelItemGoldDouble(item.itemParam1, cellCtrl);
                break;
            case Constants.LevelItemType.TargetDoubleScore:
                mMediator.useTargetScoreItem = true;
                cellCtrl.ShowPower(item.itemParam1);
                break;
            case Constants.LevelItemType.SlowDown:
                slows = () =>
                {
                    SlowDown(item.itemParam2);
                    cellCtrl.CountDown(static () => Messenger.Broadcast(MsgType.CANCEL_ANIM_SLOW_DOWN, 1));
                };
                break;
            case Constants.LevelItemType.ShotgunFireRange:
                rewardCtrl.UseItemAddAttackRange(item.itemParam1);
                cellCtrl.ShowPower(item.itemParam1);
                break;
            case Constants.LevelItemType.Grenade or Constants.LevelItemType.Pistol:
                cellCtrl.Node.FlyTo(clipController.Node, () =>
                {
                    lendsNext.Enqueue(item);
                    LendNext();
                });
                break;
        }
    }

    /// <summary>No second of an hourglass runs before he sees targets and could shoot, and none when the level is decided.</summary>
    void TurnHourglass()
    {
        if (slowness != 1 && Shooter.Trigger.Has(Hold.Over)) SlowDown(1);
        if (slows == null || !hasBegun || Shooter.Trigger.Held != Hold.None) return;
        slows();
        slows = null;
    }

    /// <summary>Targets are slow until CANCEL_ANIM_SLOW_DOWN ends it, which is heard. Meanwhile the heart beats, and the violet edges of the picture with it.</summary>
    void SlowDown(float speed)
    {
        if (speed == 1 && slowness != 1 && !Shooter.Trigger.Has(Hold.Over)) Core.Sound.Play("SE_GO");
        slowness = speed;
        targetMgr.ChangeRoundAnimSpeed(CurPlayer.curRound, speed);
        Tween.CancelAll(itemEffect.Node);
        if (speed == 1)
        {
            SoundManager.Stop(Heartbeat);
            itemEffect.FadeTo(0, .5f);
            return;
        }
        Core.Sound.Play(Heartbeat, loop: true);
        itemEffect.Alpha = 1;
        itemEffect.FadeTo(.5f, 1).PingPong();
    }
}
