using System.Numerics;
using Engine;
using QV.Data;
using QVCore;
using vettle;

// What the player reads in a battle.
public sealed partial class ShootView
{
    const float FieldIsSeen = .5f;              // before somebody is introduced
    const float EnergyComes = 1, EnergyTakes = 2.2f;         // seconds after a double until the crown's cell is seen, and until it is lit

    public float energyLands { get; set; }      // when what the crown takes is there: no result comes before

    void loadUI(ChallengeDataDefine challengeCfg)
    {
        int level = challengeCfg.ID;
        var (copper, silver, gold) = (challengeCfg.Condition[0], challengeCfg.Condition[1], challengeCfg.Condition[2]);
        clipController.OnInit(CurPlayer);
        weaponSys.Init(level);
        hasCrown = level is >= Openings.Crowns and <= Global.MaxLevel;
        textStage.Text = CurPlayer.way.HasMedals ? string.Format(Global.GetLanguage(50001, "Level {0}"), level) : "";
        scoreView.Node.Shown = !CurPlayer.IsTimed;
        countDown.Node.Shown = earned.Node.Parent!.Shown = CurPlayer.IsTimed;
        if (CurPlayer.IsTimed) SetCountDown(0);
        else scoreView.Init(0, gold, copper, silver, gold, level, hasCrown);
    }

    public override void ShowObstacleCue(string name, TargetController? targetCtrl, Action doJob)
    {
        if (targetCtrl == null)
        {
            doJob();
            return;
        }
        wholeScreen.Alpha = 0;
        Tween.After(FieldIsSeen, () => Open<ObstacleInfo>("UnPack/ObstacleCue", () =>
        {
            wholeScreen.Alpha = 1;
            doJob();
        })?.ShowObstacleCue(name, targetCtrl, this, doJob), Node);
    }

    /// <summary>Explains a level before its field shows itself (false) and before the first shot (true), and goes on then.</summary>
    public static Action<ShootView, bool, Action> Guide { get; set; } = static (_, _, then) => then();

    public override void CreatGuidePanel(bool isInitWords, Action callback) => Guide(this, isInitWords, callback);

    bool ILevelView.hasCrown => hasCrown;

    void ILevelView.SpeakOf(Vector3 hit) => ringUI.Place = hit;
    void ILevelView.ShowPoints(int points, int hits, bool isCombo, Global.WeaponType weapon) => ringUI.ShowRingNum(points, hits, isCombo, weapon);
    void ILevelView.AfterBonus(Action decide) => rewardCtrl.Decide(decide);
    void ILevelView.ShowMiss() => ringUI.showMiss();

    void ILevelView.TellOfCrown(TargetObject hit, bool isLost)
    {
        if (isGetCrown != null || !hasCrown || !scoreView.crownAccessInfo.TakesFriend) return;
        if (!isLost) scoreView.crownAccessInfo.Warn();
        bool hasShots = CurPlayer.ShotsLeft > (CurPlayer.IsLent ? 0 : 1);          // the one that has hit her still counts
        floatingWordContrl.FloatingVerdict(isLost, hasShots, hit.m_objShape.Position);
    }

    public void showCurrent(PlayerInfo curPlayer, bool isBelleDie) => scoreView.showCurrentScore(curPlayer, isBelleDie && isGetCrown == null);

    public void ShowCurrBullets(PlayerInfo curPlayer) => clipController.ShowCurrBullets();

    /// <summary>A shot has hit several targets: each says what it brings. On the map a word tells of it, and the crown gets its energy.</summary>
    public void ShowCombo(ShootData shot, Func<int, int> worth)
    {
        Vector3 middle = default;
        foreach (var hit in shot.listResults)
        {
            var at = hit.hitCollider!.Node.Position;
            middle += at / shot.listResults.Count;
            if (hit.hitScore > 0) floatingWordContrl.FloatingPoints(worth(hit.hitScore), at, ringUI.points.Node);
        }
        if (!CurPlayer.way.HasMedals) return;
        floatingWordContrl.FloatingWordsWithCombo(middle);
        if (hasCrown) energyLands = Time.Now + EnergyTakes;
        if (CurPlayer.combo <= scoreView.crownAccessInfo.crownPower) Tween.After(EnergyComes, () => floatingWordContrl.FloatingEnergon(this, middle), Node);
    }

    void OfferToCancel(Shooter.Shoot_Status state) =>
        CancelBtnContrl(state == Shooter.Shoot_Status.Aiming && !CurPlayer.Kind.IsLight);

    /// <summary>While somebody aims there is a way to put the weapon down without a shot, and neither a badge nor the bonus lies over what he sees.</summary>
    public override void CancelBtnContrl(bool press)
    {
        btnCancel.Shown = press;
        Messenger.Broadcast(MsgType.AIM_CANCEL_HIDE_BUFF_ICON, !press);
    }

    /// <summary>Gives shots that the player has earned.</summary>
    public void OnRewardBulltes(int count) => mMediator.OnReceiveAward(clipController.OnRewardBulltes(count));

    public void OnRewardTime(int time) => mMediator.OnReceiveTime(time);

    /// <summary>The level's key has fallen out of a target.</summary>
    public void OnDropKey(int targetId, Vector3 hitPoint)
    {
        (CurPlayer.keyTargetId, CurPlayer.dropKey) = (targetId, true);
        scoreView.ShowKey();
        levelKeyInfo.OnFallKey(hitPoint, floatingWordContrl);
    }
}
