// A thousand fields of the race: who runs in them, how they get better, and what place a time wins among them.
using vettle;

ContrastTest.Open("ranking");
Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var (player, race, tables) = (Player.instance, RankingManager.Instance, DataManager.Instance.csvData!);
int[] HandSeconds =
[
    791, 821, 856, 858, 858, 863, 894, 898, 901, 902, 902, 907, 909, 915, 920, 923, 923, 928, 930, 930, 932, 936, 938, 940, 941, 950, 964, 966, 971, 977, 982,
    991, 992, 994, 996, 1001, 1010, 1011, 1019, 1024, 1046, 1049, 1051, 1053, 1054, 1072, 1082, 1095, 1102, 1102, 1107, 1119, 1122, 1124, 1131, 1155, 1166, 1175, 1185, 1211, 1259, 1371, 1591,       // an ordinary hand's races
];
(int Low, int High)[] ranges = [(890, 1605), (2330, 16_000), (34_000, 63_000), (69_000, 106_000), (119_000, 190_000), (202_000, 256_000)];
void RunTo(int seconds) => player.SetStartRankTime(Utils.timestamp - seconds);
int PeriodOf(vettle.data.RankData rival) => tables.GetRankRobotByid(rival.RobotID)!.periodNum;

var places = new (int Time, int From, int To, List<int> Seen)[]
{
    (13 * 60, 1, 1, []), (20 * 60, 3, 11, []), (30 * 60, 11, 11, []),      // in one go
    (9 * 3600, 21, 21, []), (25 * 3600, 31, 41, []), (42 * 3600, 41, 51, []), (72 * 3600, 61, 61, []),      // with one night, two, three
};
var leads = new List<float>();              // by how much the hand beats the best rival, when it does
for (int field = 0; field < 1000; field++)
{
    race.BeginRound(1 + field % 10);
    var rivals = player.RankDatas.ToList();
    Expect(rivals.Select(r => r.RobotID).Distinct().Count() == 60 && rivals.CountBy(PeriodOf).All(group => group.Value == 10), "ten rivals a group, and none twice");
    for (int visit = 0; visit < field % 12; visit++) race.RefreshPlayerRobotTime();
    foreach (var rival in player.RankDatas)
        Expect(rival.ConsumeTime >= ranges[PeriodOf(rival) - 1].Low && rival.ConsumeTime <= ranges[PeriodOf(rival) - 1].High, $"{rival} stays in his group's range");
    float best = player.RankDatas[0].ConsumeTime;
    if (field % 12 > 0) leads.AddRange(HandSeconds.Where(own => own < best).Select(own => 1 - own / best));
    foreach (var (time, from, to, seen) in places)
    {
        int place = 1 + player.RankDatas.Count(r => r.ConsumeTime < time);
        Expect(place >= from && place <= to, $"{time} seconds win place {place}, not {from} to {to}");
        seen.Add(place);
    }
}
foreach (var (time, _, _, seen) in places) Print($"{time} seconds: place {seen.Min()} to {seen.Max()}, {seen.Average():0.0} on average");
float share = leads.Count / (916f * HandSeconds.Length);             // of the fields that have got better
Print($"An ordinary hand wins {share:P0} of its races, and is {leads.Average():P1} ahead then");
Expect(share is > .12f and < .35f && leads.Average() is > .04f and < .06f, "it wins one race of six, by about 5 %");

// There is always one just before the player and one just behind him, on the way and at the finish.
race.BeginRound(1);
race.Prepare();
var field1 = player.RankDatas.ToList();
Expect(RankingManager.Beside() is (null, null), "before the start nobody is beside him");
int[] wide = [.. Enumerable.Range(2, 9).OrderByDescending(p => field1[p - 1].ConsumeTime - field1[p - 2].ConsumeTime)];     // a place whose neighbours are far apart
int PlaceAt(int stage) => wide[stage % 3 == 0 ? 1 : 0];
RankingManager.Enter();
for (int stage = 1; stage <= RankingManager.Stages; stage++)
{
    int place = PlaceAt(stage), whole = (field1[place - 2].ConsumeTime + field1[place - 1].ConsumeTime) / 2;
    RunTo(whole * stage / RankingManager.Stages);
    race.WinStage();
    Expect(RankingManager.PlaceAmongRivals == place, $"after stage {stage} he has place {place}, not {RankingManager.PlaceAmongRivals}");
    if (stage < RankingManager.Stages) Expect(!RankingManager.Finished().Exists(RankingManager.IsPlayer), "the list holds him when he has finished, and not before");
    Expect(stage == 1 ? race.PlaceBefore == 0 : race.PlaceBefore == PlaceAt(stage - 1), $"and had {race.PlaceBefore}");
    Expect(RankingManager.Beside() is ({ Stages: >= 0 } before, { Stages: <= 0 } behind) && before.Who.Equals(field1[place - 2]) && behind.Who.Equals(field1[place - 1])
        && Math.Abs(before.Seconds + behind.Seconds - (behind.Who.ConsumeTime - before.Who.ConsumeTime) * stage / 20) <= 2, $"and two beside him: {RankingManager.Beside()}");
}
race.BeginNextRound();
race.TakePrize();

// The list, as it stands after some hours.
race.BeginRound(1);
race.Prepare();
Expect(player.MRankData!.RankingSerNum is { Length: 11 } name && name.StartsWith("ID:") && name[3] != '0', "a made-up name has eight digits");
Expect(player.RankActRefreshTime == Utils.mTimestamp(Time.UtcNow.ToLocalTime().Date), "a round begins at midnight");
Clock("2026-03-01T08:00");
var listed = RankingManager.Finished();
Expect(listed.Count == player.RankDatas.Count(r => r.ConsumeTime < RankingManager.RoundSeconds) && listed.Count == 20, $"{listed.Count} have finished after a night");
Clock("2026-03-02T10:00");

// They get better at the first look, then after a minute, two, four.
var waits = new List<int>();
for (int second = 0, last = 0; second < 500; second++)
{
    if (race.BuildRanking()) { waits.Add(second - last); last = second; }
    Clock($"2026-03-02T10:{(second + 1) / 60:00}:{(second + 1) % 60:00}");
}
Expect(waits.SequenceEqual([0, 60, 120, 240]), $"they get better after {string.Join(", ", waits)} seconds");

// Twenty wins end the trial. Who starts over is placed by his new time, and the old one stays.
void Race(int minutes)
{
    Time.SetClock(new DateTime(2026, 3, 2, 12, 0, 0));
    RankingManager.Enter();
    Expect(RankingManager.TrialSeconds == 0, "the clock begins with the first stage");
    for (int stage = 1; stage <= RankingManager.Stages; stage++)
    {
        Time.SetClock(new DateTime(2026, 3, 2, 12, 0, 0).AddMinutes((double)minutes * stage / RankingManager.Stages));
        if (stage > 1) RankingManager.Enter();
        race.WinStage();
    }
    Time.SetClock(new DateTime(2026, 3, 2, 23, 0, 0));
    Expect(RankingManager.IsFinished && RankingManager.TrialSeconds == minutes * 60, $"the clock stands at {RankingManager.TrialSeconds} seconds");
}
int PlaceOf(int minutes) => 1 + player.RankDatas.Count(r => r.ConsumeTime < minutes * 60);
Race(30);
Expect(player.RankingOrder == PlaceOf(30), $"half an hour is place {player.RankingOrder}");
player.SetDollars(299, "test");
Expect(!RankingManager.Reset() && player.dollars == 299, "a reset costs 300");
player.SetDollars(300, "test");
Expect(RankingManager.Reset() && player is { dollars: 0, RankingLv: 0, IsStartCurRank: false } && RankingManager.TrialSeconds == 0, "who starts over has no clock and no coins left");
Race(40);
Clock("2026-03-03T22:00");
RankingManager.Finished();
Expect(player.RankingOrder == PlaceOf(40) && player.RankDatas.Count(RankingManager.IsPlayer) == 2, "he was slower, and has the worse place");

// The next round doesn't know him yet, and pays what the last one owes, once.
Expect(!RankingManager.OwesPrize, "nothing is owed while the round runs");
int order = player.RankingOrder;
Clock("2026-04-20T09:00");
Expect(RankingManager.SecondsLeft == 0, "the round is over");
race.BeginNextRound();
Expect(RankingManager.OwesPrize && player is { RankActRound: 2, RankingLv: 0 }, "the prize of a round that ended a month ago waits");
Expect(race.TakePrize() == RankingManager.PrizeOf(order) && race.TakePrize() == 0 && player.dollars == RankingManager.PrizeOf(order), $"place {order} is paid once");
foreach (var (place, prize) in new[] { (0, 0), (1, 30000), (2, 20000), (3, 15000), (10, 15000), (11, 10000), (50, 10000), (51, 0) })
    Expect(RankingManager.PrizeOf(place) == prize, $"place {place} wins {prize}");

// Each stage that he enters costs a heart, won or lost.
Clock("2026-05-01T09:00");
race.BeginRound(1);
PhysicalContrl.Refill();
for (int left = Global.physicalStandard - 1; left >= 0; left--)
{
    RankingManager.Enter();
    if (left % 2 == 0) race.WinStage();
    Expect(PhysicalContrl.physicalVaule == left, $"{PhysicalContrl.physicalVaule} hearts are left, not {left}");
}

// A save from the time when the clock stood between two stages: it goes on from there, among rivals who sleep, too. Who has finished keeps his place.
Clock("2026-05-02T09:00");
player.SetRankingLv(7);
Settings.Set("RANK_CLOCK", 300);
player.RefreshRankDatas([.. player.RankDatas.Select(static r => { r.ConsumeTime = 500; return r; })]);
race.Prepare();
Expect(RankingManager.TrialSeconds == 300 && player.RankDatas[^1].ConsumeTime > 100_000, $"his clock says {RankingManager.TrialSeconds}");
Clock("2026-05-02T09:10");
race.Prepare();
Expect(RankingManager.TrialSeconds == 900, $"and {RankingManager.TrialSeconds} ten minutes later");
while (!RankingManager.IsFinished) race.WinStage();
Settings.Set("RANK_CLOCK", 300);
int held = player.RankingOrder;
race.Prepare();
for (int visit = 0; visit < 9; visit++) race.RefreshPlayerRobotTime();
RankingManager.Finished();
Expect(held > 0 && player.RankingOrder == held, $"he had place {held}, and has {player.RankingOrder}");
race.BeginNextRound();

// Somebody has put the clock back.
Clock("2026-01-01T09:00");
race.Prepare();
Expect(RankingManager.SecondsLeft == RankingManager.RANK_TIME && player.RankActRefreshTime <= Utils.timestamp, "a round that began in the future begins now");

foreach (var (seconds, withSeconds, text) in new[]
{
    (0, true, "Play time trial"), (59, true, "59s"), (60, true, "1min 00s"), (3725, true, "1h 02min 05s"), (183845, true, "2d 03h 04min 05s"),
    (259200, false, "3d 00h"), (172799, false, "2d 00h"), (90001, false, "1d 02h"), (5430, false, "1h 31min "), (3599, false, "0h 60min "),
})
    Expect(RankingManager.ParseTimeSeconds(seconds, withSeconds) == text, $"{seconds} seconds read {text}");

// What has holes does with what is there.
var missing = tables.GetRankRobotByid(player.RankDatas[0].RobotID)!;
int kept = player.RankDatas[0].ConsumeTime;
tables.RankRobot.RemoveAll(r => r.periodNum == 2 && r.id % 4 != 0 || r == missing);
tables.RankingData.Clear();
tables.Index();
race.RefreshPlayerRobotTime();
Expect(player.RankDatas.Any(r => r.RobotID == missing.id && r.ConsumeTime == kept), "a rival without a row keeps his time");
race.BeginRound(9);
Expect(player.RankDatas.Count == 55, $"a small group gives all it has: {player.RankDatas.Count} rivals");
Expect(race.DrawLevel(1) == 0, "a stage without levels has none to draw");
