using Engine;
using QV.Data;
using QVCore;
using vettle;

/// <summary>A harder rule for levels that want it: whoever harms somebody who must be spared has lost.</summary>
public static class SuddenEnd
{
    extension(ShootMediator battle)
    {
        /// <summary>After a hit that ends it: the battle is lost as soon as that has been seen. After any other one it goes on.</summary>
        public void NextRoundStartCallBack(float uiDelay, TargetObject? target)
        {
            if (uiDelay <= 0) return;
            if (target == null) Delay.Call(uiDelay, () => battle.NextRoundStart(costBullet: true));
            else Delay.Call(MathF.Max(uiDelay, target.targetCtrl?.DelayMatchedTime ?? 0), battle.HitObstcleGameOver);
        }

        /// <summary>Notes a defeat, whatever the points say, and leads back to the menu.</summary>
        public void HitObstcleGameOver()
        {
            if (battle.isMatchEnd) return;
            var player = battle.CurPlayer;
            var medals = battle.challenge.Condition;
            ShootMediator.Save(new()
            {
                score = player.curScore, arrowed = player.curArrow, winLose = WinOrLose.Lose, phase = ShootPhase.Fail,
                CopperScore = medals[0], SilverScore = medals[1], GoldScore = medals[2],
                residueBullets = player.ShotsLeft, combo = player.combo, getCurrencies = battle.acquireCurrency,
            }, battle.gameType, player.levelItemIDList ?? []);
            Core.Player.forBGPhase = ShootPhase.Fail;
            GMSExt.LogLevelEnd(battle.challenge.ID, success: false);
            battle.OnGameOver();
        }
    }
}
