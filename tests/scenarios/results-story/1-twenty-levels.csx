// A new player's evening, from the title through twenty levels with the mouse alone. One level he loses, in spite of three more shots, one pays twice, and two
// bring less than gold. Beside them he opens boxes, improves his rifle and meets friends. Whatever he reads is what the tables say, and what he has. With a number
// behind it he plays in German.
#load "../../levels.csx"
#load "../../story.csx"
#load "../../agrees.csx"
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

const int Lost = 3, Doubled = 4, Last = 20;
var lesser = new Dictionary<int, ShootPhase> { [5] = ShootPhase.Copper, [8] = ShootPhase.Silver };
Clock("2026-03-01T10:00");
OnlyShots();
if (Numbers.Count > 0) App.Language = Language.German;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Shot("story-title");
Tap("splash/enter");
var (player, tables) = (Player.instance, DataManager.Instance.csvData!);
var said = Owned();
var opened = new HashSet<(int Thing, int Box)>();
var steps = new Dictionary<int, int>();
var seen = new List<string>();
for (int level = 1; level <= Last; level++)
{
    if (level == Doubled) RewardRandomInfo.SetRewardID(level, RewardRandomInfo.Twice);
    int times = RewardRandomInfo.GetRewardItemID(level) switch { RewardRandomInfo.Twice => 2, RewardRandomInfo.Thrice => 3, _ => 1 };
    var shooter = Begin();
    if (level == Lost) shooter = Lose();
    var medal = lesser.GetValueOrDefault(level, ShootPhase.Gold);
    if (medal == ShootPhase.Gold) Win(shooter, level);
    else
    {
        Win(shooter, level, enough: tables.GetChallengeDataByID(level)!.Condition[medal - ShootPhase.Copper]);
        Waste(shooter);
    }
    var row = tables.GetLevelByID(level)!;
    int[] sums = [row.coinsStar1, row.coinsStar2, row.coinsStar3];
    int pays = times * sums.Take(medal - ShootPhase.Copper + 1).Sum();
    Until(() => World.FindAny<SettlePanel>() is GameWinSettle { acquireDollars.Text: var text } ? text == Global.CurrencyScaleConversion(pays)
        : World.FindAny<CrownSettlementPanel>()?.coins.Text == Global.CurrencyScaleConversion(pays), 8);
    Look(level, "medal");
    Tap("tally/on");
    said["coins"] += pays;
    Until(() => Scenes.Current.Name == "Game", 5);
    Step(1);
    Look(level, "path");
    seen.AddRange(GoOverPath(film: false, said).Select(prize => $"{prize} {level}"));
    Expect(Core.Player.maxlevel == level && (Core.Player.getMedal(level) == medal || medal == ShootPhase.Gold && Core.Player.getMedal(level) == ShootPhase.Crown), $"level {level} is won with {medal}");
    var view = World.FindAny<GameView>()!;
    Until(() => view.currencyAniCtrl.go.IsShown, 2);
    Expect((view.currencyAniCtrl.go.Position - CellOf(level).startPos.Position).Length() < 1, $"the coins of level {level} leap out of it");
    Look(level, "coins");
    SeePrizes();
    Agrees($"after level {level}");
    HasWhatWasTold(said, $"level {level}");
    WaitForCard();
    ReadCard(level + 1);
    OpenBoxes(level);
    Improve();
    VisitFriends();
    HasWhatWasTold(said, $"what he has done after level {level}");
    if (level < Last) Enter(level + 1);
}
Print(string.Join(", ", seen));
CloseCard();
Tap("btnSetting");
Step(.5);
Tap("btnMusic");
Tap("btnSetting");
Step(.5);
Keep("coins", player.dollars);
Keep("owned", Told(Owned()));

// In the middle of the next level he closes the window.
Enter(Last + 1);
Aim(Best(Begin())!.Node);

// Every fifth level is worth a picture.
void Look(int level, string at)
{
    if (level == 1 || level % 5 == 0) Shot($"story-{level:00}-{at}");
}

// A level that he loses costs a heart, and pays nothing.
Shooter Lose()
{
    var shooter = World.FindAny<Shooter>()!;
    Waste(shooter);
    Step(1);
    Ad("earned");
    Tap("panel/on");
    Waste(Begin());
    Step(1);
    Expect(shooter.mCurPlayer!.curArrow == shooter.mCurPlayer.initedArrowCnt, "the spot has brought three shots, and they are gone");
    Tap("panel/up");
    Until(() => World.FindAny<FailPanel>() != null, 8);
    Step(1.2);
    Shot("story-lost");
    Expect(PhysicalContrl.physicalVaule == 4 && Core.Player.maxlevel == Lost - 1, "a lost level costs a heart");
    HasWhatWasTold(said, "a lost level");
    Tap("panel/again");
    Until(() => World.FindAny<FailPanel>() == null, 5);
    return Begin();
}

// All shots go into the sky, until there are more for a spot, or what he has is enough.
void Waste(Shooter shooter)
{
    var sky = new Node("sky") { LocalPosition = new(-27, 14, 60) };
    while (World.FindAny<ResurrectionPanel>() == null && !IsOver())
    {
        if (DragProcessor.IsActivated && shooter is { Status: Shooter.Shoot_Status.Idle, isStopShoot: false, isFillingBullet: false })
        {
            Aim(sky);
            Release();
        }
        Step(.1);
    }
}

// What gold takes, how strong a rifle should be, whether his is, and how many items he has.
void ReadCard(int level)
{
    Look(level - 1, "next");
    if (level == Openings.Items) said["items 901"] += 2;           // to try them
    var card = World.FindAny<LevelCard>()!;
    int gold = tables.GetChallengeDataByID(level)!.Condition[^1], power = tables.GetLevelByID(level)!.AttributeValueData.FirstOrDefault();
    bool isStrong = WeaponAttributeData.PowerOf(player.GetWeaponInUse(Global.WeaponType.Riflt)) >= power;
    Expect(card.StageNum.Text == Words.Of("LEVEL {0}", level) && card.goal.Text == Words.Of("Score {0} for gold", gold), $"card {level} says {card.StageNum.Text}: {card.goal.Text}");
    Expect(card.recommandPanel.IsShown == power > 0 && (power == 0 || card.recommandVal.Text.Contains($"+{power}<") && card.m_stateImage.IsShown == isStrong), $"card {level} says {card.recommandVal.Text}, and his rifle is {(isStrong ? "strong" : "weak")}");
    foreach (var cell in card.Node.GetAll<EnterLevelSelectItemCellCtrl>())
        Expect(cell.itemCount.Text == $"{said.GetValueOrDefault($"items {cell.Item.ID}")}", $"card {level} says that he has {cell.itemCount.Text} of {cell.Item.ID}");
    HasWhatWasTold(said, $"card {level}");
}

// The next level can wait.
void CloseCard()
{
    if (World.FindAny<LevelCard>() == null) return;
    Tap("btnClose");
    Until(() => World.FindAny<LevelCard>() == null, 2);
}

// Those beside the map: what they ask for and hold.
void OpenBoxes(int level)
{
    for (; ; )
    {
        var panel = World.FindAny<TreasureController>();
        Expect(panel != null == (level >= 10), $"level {level}: boxes are there from level 10 on");
        if (panel == null) return;
        var medals = Enumerable.Range(1, level).Select(Core.Player.getMedal).ToList();
        var row = tables.TreasureBox.OrderBy(static t => t.orderIndex).First(t => t.treasureDropType == 0 ? !player.IsWeaponOwn(t.gunID) : !player.IsWhole(t.gunID));
        int has = row.exchangeType == 1 ? medals.Count(static m => m == ShootPhase.Crown) : medals.Sum(static m => Math.Min(m - ShootPhase.Copper + 1, 3));
        int[] costs = [row.exchangeCount1, row.exchangeCount2, row.exchangeCount3], holds = [row.fragmentCount1, row.fragmentCount2, row.fragmentCount3];
        bool[] isFull = [.. costs.Select((cost, i) => has >= cost && !opened.Contains((row.gunID, i)))];
        Expect(panel.allNumber.Text == $"{has}/{costs[^1]}" && panel.boxArray.Select(static b => b.CanObtain).SequenceEqual(isFull), $"level {level}: {has} of {costs[^1]} fill the boxes, which say {panel.allNumber.Text}");
        int box = Array.IndexOf(isFull, true);
        if (box < 0) return;
        CloseCard();
        if (Find("box1") == null)
        {
            Tap("openBtn");
            Step(.5);
        }
        Tap($"box{box + 1}");
        static Node? On() => World.FindAny<RewardWeaponPanel>()?.btnGet.Node ?? World.FindAny<TreasureAwardController>()?.closeBtn.Node;
        Until(static () => On() is { } on && Pointer.Obstacle(on) == null, 6);
        Step(.5);
        Shot($"story-{level:00}-box-{row.gunID}-{box + 1}");
        opened.Add((row.gunID, box));
        string thing = $"{(row.treasureDropType == 0 ? "pieces" : "parts")} of {row.gunID}";
        said[thing] += holds[box];
        if (World.FindAny<RewardWeaponPanel>() != null) (said[thing], said["weapon"]) = (0, row.gunID);
        seen.Add($"treasure {row.gunID} {level}");
        Tap(On()!);
        Until(() => World.FindAny<TreasureAwardController>() == null, 2);
        Step(.5);
        SeePrizes();
        HasWhatWasTold(said, $"box {box + 1} of {row.gunID}");
    }
}

// Every step that he can pay costs what its button says, and the weapon's row.
void Improve()
{
    var weapon = tables.GetWeaponByid(player.GetWeaponInUse(Global.WeaponType.Riflt))!;
    if (player.dollars < weapon.price || !player.CanImprove(weapon.id)) return;
    CloseCard();
    Tap("BtnWeapon");
    Step(.6);
    Agrees("in the workshop");
    var card = World.FindAny<WeaponLarge>()!;
    while (player.dollars >= weapon.price && player.CanImprove(weapon.id))
    {
        Expect(card.CurrentData == weapon && card.m_cost.Text == Global.CurrencyScaleConversion(weapon.price), $"a step costs {weapon.price}, not {card.m_cost.Text}");
        Shot($"story-workshop-{player.dollars}");
        Tap("m_updateAttribute");
        Step(1.5);
        said["coins"] -= weapon.price;
        steps[weapon.id] = steps.GetValueOrDefault(weapon.id) + 1;
        Expect(player.GetWeaponAttributeSumLevel(weapon.id) == steps[weapon.id], $"{steps[weapon.id]} steps are paid");
        HasWhatWasTold(said, "in the workshop");
        seen.Add($"step {weapon.id}");
    }
    Agrees("after a step");
    Tap("BtnTargetPractice");
    Step(1);
    Agrees("back from the workshop");
}

// Whoever has something new is visited.
void VisitFriends()
{
    if (Find("BtnMate/icon/new") == null) return;
    CloseCard();
    Tap("BtnMate");
    Until(() => World.FindAny<GameMatePanel>() != null, 2);
    Step(.5);
    var heads = World.FindAny<GameMatePanel>()!.buttonPoint.Children.Where(static h => h.IsShown && h.Children[2].Shown).ToList();
    foreach (var head in heads)
    {
        Tap(head);
        Step(2);
        Shot($"story-friends-{seen.Count}");
        seen.Add($"visit {World.FindAny<GameMatePanel>()!.givenName.Text}");
    }
    Agrees("with the friends");
    Tap("btnBack");
    Until(() => World.FindAny<GameView>() != null, 2);
    SeePrizes();
    Step(.5);
    Expect(Find("BtnMate/icon/new") == null, "nobody waits any more");
}
