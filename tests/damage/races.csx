// Runs the race over and over until somebody kills it: three trials a round, two of them paid for, and a prize. What it finds must fit together.
using QVCore;
using vettle;

const int Wins = RankingManager.Stages, Rivals = 60, Trials = 3, Rich = 1_000_000;

ContrastTest.Open("ranking");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Clock("2026-03-01T10:00");                      // it stands: every trial takes no time, and wins the first prize
var (player, race) = (Player.instance, RankingManager.Instance);
Core.Player.maxlevel = Openings.Race;
if (player.RankActRound == 0) Storage.Together(() =>
{
    race.BeginRound(1);
    race.Prepare();
    player.SetDollars(Rich, "test");
});

int finished = player.RankDatas.Count(RankingManager.IsPlayer), resets = RankingManager.IsFinished ? finished - 1 : finished, rounds = player.RankActRound - 1;
bool isOwed = RankingManager.OwesPrize;
int wanted = Rich + (rounds - (isOwed ? 1 : 0)) * RankingManager.Top1_AwardGold - (rounds * (Trials - 1) + resets) * RankingManager.RankingResetCost;
bool fits = player.dollars == wanted && player.RankDatas.Count == Rivals + finished && resets >= 0 && player.RankingLv is >= 0 and <= Wins
    && (player.RankingLv == 0 || player.IsStartCurRank) && RankingManager.IsFinished == (player.IsStartCurRank && player.RankingLv == Wins)
    && player.RankingOrder == (finished > 0 || isOwed ? 1 : 0);
Print(fits ? "whole" : $"round {player.RankActRound}, {finished} times finished, {player.RankingLv} wins, place {player.RankingOrder}, {player.RankDatas.Count} in the list, {player.dollars} coins and not {wanted}");
Print(Environment.ProcessId);

while (true)
{
    if (RankingManager.OwesPrize) race.TakePrize();
    if (!player.IsStartCurRank) RankingManager.Enter();
    while (!RankingManager.IsFinished) race.WinStage();
    if (player.RankDatas.Count(RankingManager.IsPlayer) < Trials) RankingManager.Reset();
    else race.BeginNextRound();
}
