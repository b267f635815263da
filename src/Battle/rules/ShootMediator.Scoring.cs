/*
 * Turns a shot that has landed into points, money and reactions. Score runs when the shot arrives
 * or, failing that, when RoundFinish closes it. HasHarmed looks for obstacles that were hit and
 * notes their cost in harm, which ScoreShot takes off; ScoreShot or ScorePistol then leaves the
 * result in gained. The player's score changes only when RoundFinish hands gained to AddPoints. In
 * timed levels AddPoints ignores points, and Earn collects currency instead.
 */
using Engine;
using QV.Data;
using vettle;
using ObstacleType = vettle.TargetController.ObstacleType;

// What a shot brings.
public sealed partial class ShootMediator
{
    const float BarrelBurns = 3;                // an end waits for it
    const int Applause = 5;                     // points from which those who watch are glad

    /// <summary>
    /// A pistol gets here only from RoundFinish, because OnShotArrived turns it away. Other shots
    /// come on arrival, and isScored then keeps RoundFinish from scoring them twice.
    /// </summary>
    void Score()
    {
        isHitCrownTarget = false;
        var ride = baseView.shooter.camTrack;
        view?.SpeakOf(ride.curStatus == LocalMoveCamera.status.None && CurPlayer.curShoot is { } unseen ? unseen.fireDestPos : ride.Goal);
        if (CurPlayer.HasPistol) ScorePistol();
        else if (CurPlayer.curShoot is { } shot)
        {
            if (shot.listResults.Count > 1) CurPlayer.combo++;
            if (!shot.listResults.Exists(static hit => hit.hitScore > 0)) Engine.Sound.EndRow();
            if (CurPlayer.Kind.Spreads || CurPlayer.IsTimed || CrownTakesDoubles) Earn(shot);
            // Has to come before ScoreShot, which reads the harm set here. It runs in timed levels
            // too, so Struck is told there as well.
            bool isSad = HasHarmed(shot);
            if (!CurPlayer.IsTimed) ScoreShot(shot, isSad);
        }
    }

    /// <summary>Looks for somebody or something that better had not been hit. True when there is one.</summary>
    bool HasHarmed(ShootData shot)
    {
        Struck?.Invoke(shot);
        foreach (var hit in shot.listResults)
        {
            if (Targets.foundTarget(CurPlayer.curRound, hit.hitCollider) is not { targetCtrl: { TcType: not ObstacleType.None } kind } target) continue;
            // Only the friend matters while still alive: the hit is forgiven and the search goes
            // on, so a later result can still do harm.
            if (!target.IsDead)
            {
                if (kind.TcType != ObstacleType.Woman) continue;
                isForgiven = true;
                view?.TellOfCrown(target, isLost: false);
                continue;
            }
            if (kind.TcType == ObstacleType.OilDrum) delayTime = BarrelBurns;
            // While isBelleDie is set no further cost is charged, but the method still answers
            // true.
            if (!isBelleDie)
            {
                harm = CurPlayer.way.FriendCosts;
                view?.TellOfCrown(target, isLost: true);
            }
            return isBelleDie = true;
        }
        return false;
    }

    void ScoreShot(ShootData shot, bool isSad)
    {
        int sum = 0, count = 0;
        foreach (var hit in shot.listResults)
        {
            if (hit.hitScore <= 0) continue;
            sum += hit.hitScore;
            count++;
        }
        // No multiplier applies here. With 3 points hit, a harm of 10 and a score of 4, the view
        // shows -7 but gained is max(-7, -4) = -4, which leaves the player at 0. Clearing harm
        // keeps the next shot from paying again.
        if (harm > 0)
        {
            view?.ShowPoints(sum - harm, 0, false, CurPlayer.weaponType);
            gained = Math.Max(sum - harm, -CurPlayer.curScore);         // nobody has less than none
            harm = 0;
        }
        else if (sum > 0)
        {
            // With Gold at 30 and a score of 12, a boss felled for 5 points brings max(5, 18) =
            // 18. Once the score is past Gold the difference is negative, and the hit's own points
            // win.
            gained = Math.Max(WithItems(sum), HasFelledBoss(shot) ? Gold - CurPlayer.curScore : 0);
            ShowRingNum(gained, count > 1 ? count : 0, count > 1);
            ShootResultSound.PlayScoreSounds(sum);
        }
        else if (shot.listResults is not [{ hitScore: 0 }]) ShowMiss(isSad);
    }

    /// <summary>Who fells the boss has won: his last hit brings whatever is missing.</summary>
    bool HasFelledBoss(ShootData shot) => shot.listResults.Exists(hit =>
        Targets.foundTarget(CurPlayer.curRound, hit.hitCollider) is { IsDead: true, IsBoss: true });

    /// <summary>All shots of a lent pistol are counted together after the last one, or when nothing is left to shoot at.</summary>
    void ScorePistol()
    {
        bool isSad = false;
        foreach (var shot in CurPlayer.curShootDataDict.Values)
        {
            isSad |= HasHarmed(shot);
            foreach (var hit in shot.listResults) if (hit is { hitScore: > 0, realHitForPistol: true }) ofVolleys += hit.hitScore;
        }
        // NextRoundStart lowers useItemCurShootCount only after scoring, so 1 means that this is
        // the last shot. Until then ofVolleys carries the sum on and gained stays 0, unless the
        // round is already cleared.
        if (CurPlayer.useItemCurShootCount > 1 && !Targets.checkRoundTarget(CurPlayer.curRound)) return;
        gained = WithItems(ofVolleys);
        if (gained == 0)
        {
            Engine.Sound.EndRow();
            ShowMiss(isSad);
        }
        else
        {
            ShowRingNum(gained, 0, false);
            ShootResultSound.PlayScoreSoundsWithPistol(gained);
        }
        ofVolleys = 0;
    }

    /// <summary>Points reach the player here alone, and the sum tells of them. Where time runs, targets pay instead.</summary>
    public void AddPoints(int points, bool isHit = true)
    {
        if (CurPlayer.IsTimed) return;
        CurPlayer.curScore += points;
        if (isHit) ofHits += points;
        view?.showCurrent(CurPlayer, isBelleDie);
    }

    public int WithItems(int score)
    {
        if (!useTargetScoreItem) return score;
        // The first matching item decides and further ones aren't multiplied in: 4 points with an
        // itemParam1 of 2 give 8. A null list counts as empty.
        foreach (int id in CurPlayer.levelItemIDList ?? [])
            if (Tables.GetLevelItemByID(id) is { itemType: (int)Constants.LevelItemType.TargetDoubleScore } item) return score * item.itemParam1;
        return score;
    }

    /// <summary>Timed levels pay for each target. In others a shotgun is praised for several at once.</summary>
    void Earn(ShootData shot)
    {
        int count = 0;
        foreach (var hit in shot.listResults)
        {
            if (Targets.foundTarget(CurPlayer.curRound, hit.hitCollider) is not { isRealTarget: true } target ||
                target.targetCtrl?.TcType == ObstacleType.Woman) continue;
            if (CurPlayer.IsTimed)
            {
                // A target without a price above zero isn't paid and doesn't raise count, so it
                // earns no applause either.
                if (Targets.Prices.GetValueOrDefault(target.m_targetData.ID) is not { value: > 0 } price) continue;
                acquireCurrency.Add(price);
                view?.ShowEarned(price, target);
            }
            count++;
        }
        if (count == 0) return;
        if (count > 1 && !CurPlayer.IsTimed) view?.ShowCombo(shot, WithItems);
        foreach (var friend in Targets.FoundObstacleTarget(0))
        {
            // Only the first friend with an animation player reacts, then the method returns: a
            // clap for one target, more for two, the most for three and up.
            if (friend is not { aniPlayer: { } player, targetCtrl.TcType: ObstacleType.Woman }) continue;
            if (count > 2) player.CongratulateHighAction();
            else if (count == 2) player.CongratulateAction();
            else player.CongratulateClapAction();
            return;
        }
    }

    // ---------------------------------------------------------------- what is said to it

    void ShowMiss(bool isSad)
    {
        view?.ShowMiss();
        if (isSad) return;
        foreach (var friend in Targets.FoundObstacleTarget(CurPlayer.curRound)) friend.aniPlayer?.MissAction();
    }

    void ShowRingNum(int num, int countOfHit, bool isMakeAchievement)
    {
        view?.ShowPoints(num, countOfHit, isMakeAchievement, CurPlayer.weaponType);
        // Weapons that spread are left out because Earn already makes a friend cheer for them. For
        // others the steps are 5, 10 and 15 points, taken after the multiplier.
        if (num < Applause || isHitCrownTarget || CurPlayer.Kind.Spreads) return;
        foreach (var friend in Targets.FoundObstacleTarget(CurPlayer.curRound))
        {
            if (num >= 3 * Applause) friend.aniPlayer?.CongratulateHighAction();
            else if (num >= 2 * Applause) friend.aniPlayer?.CongratulateAction();
            else friend.aniPlayer?.CongratulateClapAction();
        }
    }
}
