// Somebody plays all levels for what they bring. Medals, boxes, machine, path, shows, friends, steps, tower, race and nights go by the game's own
// rules. Only how well he shoots is drawn: by how hard a level is, and by the points that his weapon begins with.
#load "forget.csx"
using QV.Data;
using QV.Util;
using QVCore;
using Tool;
using vettle;
using vettle.data;
using static vettle.DungonManager;

const int Last = 473, Rifle = 0, Shotgun = 2, HalfAHit = 5;

/// How long he plays at a time, how many days later he comes again, and what share of the shows he watches. He pays every step
/// that he can, or one at a time, before one of so many levels.
record Habit(string Name, int Minutes, int Days, double Shows, int Pause = 1);

/// What a level asks for beyond its row.
record Plan(int Pays, int Difficulty);

/// A step that he has paid, and how much better his best weapon of that kind is by it.
record Bought(int Level, int Gain)
{
    public bool IsFelt => Gain >= HalfAHit;
}

var plans = new Dictionary<int, Plan>();

void ReadPlan()
{
    foreach (string line in File.ReadLines("tests/economy/plan.csv").Where(l => char.IsDigit(l[0])))
        if (line.Split(',').Select(int.Parse).ToArray() is [var id, var pays, var difficulty]) plans[id] = new(pays, difficulty);
}

/// A whole life, from the first level to the last. Each seed is another luck.
Life Live(Habit habit, int seed)
{
    Forget(habit.Name);
    Chance.Seed(seed);
    var life = new Life(habit, plans, seed);
    Storage.Together(() => { for (int level = 1; level <= Last; level++) life.Play(level); });
    return life;
}

class Life(Habit habit, Dictionary<int, Plan> plans, int seed)
{
    const int Dream = 38;                       // the weapon that he saves for when there is nothing else
    const double Point = .05, Friend = .4;      // what a point and a friend's shot do to the chance of a medal, in standard deviations
    const int ForRifle = 80, ForShotgun = 45, ForShow = 20, Night = 105, Disc = 70, Stage = 52;     // seconds, with all menus

    public readonly string Name = habit.Name;
    public readonly List<Bought> Steps = [];
    public readonly Dictionary<string, (int Coins, double Seconds)> Sources = [];
    public readonly Dictionary<int, int> Friends = [], Income = [], Gifts = [];     // the level of each friend, the coins of each level, how much weaker than his best a weapon of the path is
    public readonly HashSet<int> Idle = [], Easy = [], Weak = [];                   // nothing to buy; the weapon alone wins a medal; it has less than recommended
    public readonly List<string> Notes = [];
    public readonly List<int> Treasures = [];                                       // the levels that have opened a box beside the map
    public int Golds;                                                               // at the first try

    readonly Random luck = new(seed);
    DateTime clock;
    double left;                                // seconds until he stops for today
    int day, raced = -9;

    static TableData Tables => DataManager.Instance.csvData!;
    static Player Player => Player.instance;
    static int Max => Core.Player.maxlevel;

    /// The levels that passed from one step that he could feel to the next.
    public List<int> Pauses
    {
        get
        {
            int[] felt = [0, .. Steps.Where(s => s.IsFelt).Select(s => s.Level), Last];
            return [.. felt.Zip(felt.Skip(1), (one, next) => next - one)];
        }
    }

    public void Play(int id)
    {
        int before = Sources.Values.Sum(s => s.Coins);
        if (left <= 0) BeginDay();
        if (habit.Pause == 1 || luck.Next(habit.Pause) == 0) Buy();
        if (WeaponAttributeData.IsTooWeakFor(Tables.GetLevelByID(id)!)) Weak.Add(id);
        var best = Try(id);
        if (best >= ShootPhase.Gold) Golds++;
        for (bool again = true; best == ShootPhase.Fail || best < ShootPhase.Gold && again; again = false) best = (ShootPhase)Math.Max((int)best, (int)Try(id));
        TakeWhatLiesThere(id);
        Earn("treasure boxes", 0, OpenTreasure);
        LookAround();
        for (int friends = Tables.GameMate.Count(m => m.equipments.Count > 0 && Player.IsComplete(m)); friends > 0 && Friends.TryAdd(friends, id); friends--) { }
        Income[id] = Sources.Values.Sum(s => s.Coins) - before;
        var wish = Wish();
        if (wish == null) Idle.Add(id);
        Notes.Add($"{id,5}{day,5}{Income.Where(i => i.Key > id - 10).Average(i => i.Value),8:0}{Player.dollars,9}{Steps.Count,6}{Best(Rifle),6}{Best(Shotgun),8}{Asked(Rifle),6}{Asked(Shotgun),5}"
            + $"{Tables.MateEquipment.Count(e => Player.IsWhole(e.ID)),8}{Player.GetDrawTalentCount(),8}  {wish?.name ?? "nothing"} for {wish?.price}");
    }

    // ---------------------------------------------------------------- weapons

    static int PowerOf(WeaponDefine weapon, int more = 0) => Player.GetAttributeInfo(weapon.id, Player.GetAttributeUpdateInfo(weapon.id, weapon.id) + more).value;
    static IEnumerable<WeaponDefine> Own(int type) => Tables.Weapon.Where(w => w.isCommon == 1 && w.weaponType == type && Player.IsWeaponOwn(w.id));
    static int Best(int type) => Own(type).Max(w => PowerOf(w));
    static int Asked(int type) => Tables.Level.Find(l => l.ID > Max && l.ID <= Last && l.fittedWeapon == type && l.AttributeValueData.Count > 0)?.AttributeValueData[0] ?? 0;

    /// A weapon that soon beats his best one, of the kind that the next levels need more.
    static WeaponDefine? Wish() =>
        (from type in Max >= 23 ? new[] { Rifle, Shotgun } : [Rifle]
         let best = Best(type)
         from weapon in Own(type)
         let left = Tables.GetWeaponPropertyByID(weapon.id)!.maxLevel - Player.GetAttributeUpdateInfo(weapon.id, weapon.id)
         let steps = Enumerable.Range(1, left).FirstOrDefault(s => PowerOf(weapon, s) > best)
         where steps > 0
         orderby weapon.id == Dream, best - Asked(type), steps, PowerOf(weapon, left) descending
         select weapon).FirstOrDefault();

    void Buy()
    {
        foreach (var whole in Tables.Weapon.Where(Payment.IsForSale).ToArray()) if (Payment.CanBuy(whole)) Payment.Buy(whole);
        while (Wish() is { } wish && Payment.CanBuy(wish))
        {
            int before = Best(wish.weaponType);
            Payment.Improve(wish);
            if (PowerOf(wish) >= Best(wish.weaponType)) Player.SetWeaponInUse(wish.id);
            Steps.Add(new(Max, Best(wish.weaponType) - before));
            if (habit.Pause > 1) break;
        }
    }

    // ---------------------------------------------------------------- coins and time

    void Earn(string source, double seconds, Action how)
    {
        int before = Player.dollars;
        how();
        UIManager.HandleTempCurrency();
        var (coins, time) = Sources.GetValueOrDefault(source);
        Sources[source] = (coins + Player.dollars - before, time + seconds);
        left -= seconds;
        Time.SetClock(clock = clock.AddSeconds(seconds));
    }

    bool Watches() => luck.NextDouble() < habit.Shows;

    // ---------------------------------------------------------------- a level

    ShootPhase Try(int id)
    {
        var (level, rules) = (Tables.GetLevelByID(id)!, Tables.GetChallengeDataByID(id)!);
        int own = Best(level.fittedWeapon), power = own;
        if (!rules.IsTimed && own >= rules.Condition[0]) Easy.Add(id);
        if (id == 13 || id > 13 && Watches())
        {
            int drawn = RewardRandomInfo.Prepare(level).Reward;
            RewardRandomInfo.RandomCount++;
            if (RewardRandomInfo.IsCoins(drawn)) RewardRandomInfo.SetRewardID(id, drawn);
            else power = RewardRandomInfo.PointsAtStart(Tables.GetWeaponByid(drawn)!, id);
        }
        var medal = rules.IsTimed ? ShootPhase.Gold : Shoot(id, level.AttributeValueData.FirstOrDefault(), power, rules.Condition);
        Core.Player.create(0, 0, 0, 0, id, Hand.RightHand, default, default, null, false, 0);
        Earn(rules.IsTimed ? "paydays" : "medals", level.fittedWeapon == Rifle ? ForRifle : ForShotgun, () => ShootMediator.Save(new()
        {
            phase = medal, winLose = medal == ShootPhase.Fail ? WinOrLose.Lose : WinOrLose.Win, targetId = 1,
            dropKey = medal > ShootPhase.Fail && RewardPath.At(id) == SettleRewardType.Key && !Player.IsGetKey(id) && luck.NextDouble() < .9,
            goldItemRate = medal == ShootPhase.Fail ? 0 : RewardRandomInfo.TakeFactor(id, 0),
            getCurrencies = rules.IsTimed ? [new() { type = Global.CurrencyType.Dollar, value = plans[id].Pays * (100 - plans[id].Difficulty) / 100 }] : null,
        }, GameType.TargetPractice, []));
        if (rules.IsTimed && Watches()) Earn("shows after paydays", ForShow, () => Payment.AddForSpot(Payment.Of(Core.Player.sParam), Payment.CoinsWithSpot));
        return medal;
    }

    /// Points count in fives, as those of targets do.
    ShootPhase Shoot(int id, int asked, int power, List<int> scores)
    {
        int Missing(int points) => (scores[2] - points + 4) / 5 * 5;
        bool hasFriend = UIManager.GetGameMateBySkillType(Global.MateSkillType.AddShootTimes) != null;
        double hand = Math.Sqrt(-2 * Math.Log(1 - luck.NextDouble())) * Math.Cos(2 * Math.PI * luck.NextDouble());
        hand += Deviations(1 - Math.Clamp(plans[id].Difficulty, 1, 99) / 100.0) + (Missing(asked) - Missing(power)) * Point + (hasFriend ? Friend : 0) - (id > 120 ? Friend : 0);
        return hand >= 0 ? id > 3 && luck.NextDouble() < .7 ? ShootPhase.Crown : ShootPhase.Gold
            : hand >= -Point * (scores[2] - scores[1]) ? ShootPhase.Silver
            : hand >= -Point * (scores[2] - scores[0]) ? ShootPhase.Copper : ShootPhase.Fail;
    }

    /// How far from the middle of a bell a share of it ends.
    static double Deviations(double share) => 5.5556 * (1 - Math.Pow((1 - share) / share, .1186));

    void TakeWhatLiesThere(int id)
    {
        int weapon = RewardPath.At(id) == SettleRewardType.Weapon ? RewardPath.WeaponOf(id) : 0;
        int? best = weapon > 0 && !Player.IsWeaponOwn(weapon) ? Best(Tables.GetWeaponByid(weapon)!.weaponType) : null;
        Earn("boxes", 5, () =>
        {
            var box = RewardPath.HandOut(id);
            if (box.Count > 0 && id > UIManager.boxRewardAdOpenLV && Watches()) Prizes.Owe(box[1..]);
            Prizes.PayOwed();
        });
        if (best is { } before) Gifts[id] = before - WeaponAttributeData.PowerOf(weapon);
        if (Player.Keys >= RewardPath.KeysForPlay) Earn("machine", 25, () =>
        {
            var ring = LuckyDraw.FillRing(id, 12).OrderBy(_ => luck.Next()).ToList();
            RewardPath.PutKeysIn(ring[..3]);
            if (Watches()) Prizes.Owe(ring[3..6]);
            Prizes.PayOwed();
        });
        if (RewardPath.HasParachute(id)) Earn("parachutes", 10, () => Payment.Give(RewardPath.CoinsOfParachute(id) * (Watches() ? Payment.CoinsWithSpot : 1), "parachute"));
    }

    void OpenTreasure()
    {
        while (Max >= Openings.Treasures && TreaseureManager.GetFirstTreasure() is { } treasure
            && TreaseureManager.FullBox(treasure) is > 0 and var box)
        {
            TreaseureManager.Open(treasure, box);
            Treasures.Add(Max);
        }
    }

    /// The gold screen, presents, and shows for a weapon.
    void LookAround()
    {
        foreach (var bag in Goods.Unlocked.Where(g => !Goods.IsTaken(g)).ToArray()) Earn("presents", 5, () => Goods.Take(bag));
        if (Max >= 14 && DailyGold.SecondsLeft(DayKey.GetGoldFree) == 0 && luck.Next(2) == 0) Earn("gold screen", 10, () => DailyGold.Take(DayKey.GetGoldFree, DailyGold.Amount));
        if (Max >= 14 && DailyGold.SecondsLeft(DayKey.GetGoldAD) == 0 && Watches())
            Earn("gold screen, shows", ForShow, () => DailyGold.Take(DayKey.GetGoldAD, DailyGold.Amount * DailyGold.WithSpot));
        if (Max >= 4 && UIManager.GetAdRewardWeaponList().Count > 0 && Watches()) Earn("shows for a weapon", ForShow, () => UIManager.CountAdReward());
    }

    // ---------------------------------------------------------------- a day, and the modes beside the map

    void BeginDay()
    {
        day += habit.Days;
        Time.SetClock(clock = new DateTime(2030, 1, 1, 12, 0, 0).AddDays(day));
        left = habit.Minutes * 60;
        PhysicalContrl.Refill();
        Player.ResetAdDayCount();
        if (ContrastTest.IsOpenCombat && Max >= 10) WorkAtNight();
        if (ContrastTest.AddDungeonExpedition && Max >= Openings.Tower) Climb(5);
        if (ContrastTest.IsOpenRanking && Max >= Openings.Race && day - raced >= 3) Race();
    }

    void WorkAtNight()
    {
        NightShift.Prepare();
        Earn("nights", Night, () =>
        {
            NightShift.Win();
            if (Watches()) NightShift.PayForSpot();
        });
        if (Player.UpgradeingWeapon() is > 0 and var id && Tables.GetWeaponByid(id) is { } gun && gun.price * 3 < Player.dollars) NightShift.Buy(gun);
    }

    void Climb(int discs)
    {
        var tower = DungonManager.Instance;
        tower.BuildDungon(refresh: TimeLeft == 0);
        for (; discs > 0 && tower.GetDungonDict.FirstOrDefault(c => c.state == DungonCellState.Select) is { } cell; discs--) Earn("tower", Disc, () =>
        {
            if (cell.IsBattle) DungonManager.Win(cell.levelID, cell.infoID);
            if (GenerateBossAward(cell.infoID) is { } box) TakeBox(box);
            tower.FinishBattleLevelCell(cell.infoID);
        });
        while (Talents.Draw() > 0) { }
    }

    void Race()
    {
        var race = RankingManager.Instance;
        if (raced < 0) race.BeginRound(1);
        else
        {
            race.RefreshPlayerRobotTime();
            RankingManager.Finished();
            race.BeginNextRound();
            Earn("race", 0, () => race.TakePrize());
        }
        raced = day;
        race.Prepare();
        for (int stage = 0; stage < RankingManager.Stages; stage++)
        {
            RankingManager.Enter();
            PhysicalContrl.Refill();
            Earn("race", Stage, race.WinStage);
        }
    }
}
