// Draws cards from the lucky hat, until somebody kills it. First it says whether the pieces fit what was paid.
#load "../attic.csx"
using vettle;

const int Purse = 49_500, Piece = 38;
var map = OpenMap("lottery", 60);
var rows = DataManager.Instance.csvData!.RewardDatas;
rows.RemoveAll(static r => r.RewardID != Piece);
rows[0].RewardCount = 1;
var save = Player.instance;
int paid = Settings.Has("purse") ? (Purse - save.dollars) / LotteryPanelContrl.lottery3Gold : 0;
int off = save.GetFragmentCounts(Piece) - 3 * paid;
Print(off == 0 ? "whole" : $"{off} pieces more than he has paid for");
Print($"{Environment.ProcessId}");
if (!Settings.Has("purse") || save.dollars < 15_000)
    Storage.Together(() =>
    {
        save.SetDollars(Purse, "a script");
        save.SetFragmentCounts(Piece, 0);
        Settings.Set("purse", 1);
    });
Tap("btnLottery");
Step(.5);
while (save.dollars > 0)
{
    Tap("btnLottery3");
    Until(() => Find("btnLotteryGet") != null, 3);
    Tap("btnLotteryGet");
    Until(() => World.FindAny<UIGetLotteryReward>() == null, 3);
}
while (true) Step();
