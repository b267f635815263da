// A hurried hand after a level: taps, drags and Escape on the path, a box, the machine and the treasure. It never gets two of a screen, a dead
// one, a prize twice or an error. ./drive tests/scenarios/path-hurry.csx 5 120 takes another seed, and two minutes each.
#load "../story.csx"
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

int seed = Numbers.Count > 0 ? Numbers[0] : 3, seconds = Numbers.Count > 1 ? Numbers[1] : 20;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var (player, tables) = (Player.instance, DataManager.Instance.csvData!);
player.AddEquipmentFragments(801, 9);           // he has long known the first friend
var random = new Random(seed);
var errors = new List<string>();
Log.Written += (kind, text) => { if (kind is "error" or "fault") errors.Add(text); };
foreach (int[] levels in new int[][] { [10, 15, 24], [18], [27, 37, 47, 57, 67, 77, 87, 97] })
{
    int rounds = 0, taken = 0;
    for (float start = Time.Now; Time.Now - start < seconds; rounds++)
    {
        int level = levels[rounds % levels.Length];
        bool hasKey = RewardPath.At(level) == SettleRewardType.Key && !player.IsGetKey(level);
        Core.Player.maxlevel = level - 1;
        player.SetKeys(level % 10 == 7 ? 2 : 0);
        var before = Owned();
        Won(level, key: hasKey);
        before["coins"] = player.dollars + UIManager.TempCoins;
        if (hasKey) before["keys"] = level == 24 ? 1 : 0;              // three of them are spent
        if (RewardPath.At(level) == SettleRewardType.Weapon) (before["weapon"], before["pieces of 11"]) = (11, tables.GetWeaponByid(11)!.maxFragmentCount);
        List<RewardBoxItem> cards = [];
        List<SlotMachineItem> cells = [];
        bool isPressed = false;
        for (float began = Time.Now; Time.Now - began < 40 && World.FindAny<ResultPanel>() != null;)
        {
            Act();
            if (World.FindAny<RewardBoxViwe>() is { } box) cards = [.. box.Container.Children.Select(static c => c.Get<RewardBoxItem>()!)];
            if (World.FindAny<SlotMachineView>() is { } machine) cells = machine.Node.GetAll<SlotMachineItem>();
            isPressed |= World.FindAny<CountdownSettlement>() != null;
        }
        Leave();
        Home();
        foreach (var prize in cards.Select(c => c.Data).Concat(cells.Where(c => c.CompleteMask.Shown).Select(c => c.Data)))
            if (prize.Type != RewardItemType.None) before[NameOf(prize)] += prize.Count;
        taken += cards.Count(c => c.Data.Count > 0) + cells.Count(c => c.CompleteMask.Shown);
        UIManager.HandleTempCurrency();
        var now = Owned();
        if (isPressed) before["coins"] = now["coins"] - before["coins"] == 4 * RewardPath.CoinsOfParachute(level) ? now["coins"] : before["coins"] + RewardPath.CoinsOfParachute(level);
        Expect(Told(before) == Told(now), $"level {level}: {Told(before)} were earned, and there are {Told(now)}");
    }
    Print($"level {string.Join(", ", levels)}: {rounds} rounds, {taken} cards and stops");
    Expect(rounds > 1 && levels[0] == 10 || taken > 2, "the hand gets somewhere");
}

for (int id = 1; id <= 30; id++) Core.Player.levelMedalHelper[id] = new() { ID = id, Medal = ShootPhase.Crown };
int opened = 0;
for (float start = Time.Now; Time.Now - start < seconds; opened++)
{
    foreach (int id in new[] { 31, 38 })
    {
        player.SetTreasureState(id, 0);
        player.SetFragmentCounts(id, 0);
    }
    Scenes.Load("Game");
    Step(1);
    for (float began = Time.Now; Time.Now - began < 20 && World.FindAny<GameView>() != null && !LoadingView.IsCovering;) Act();
    Leave();
    foreach (int id in new[] { 31, 38 })
    {
        int boxes = player.GetTreasureState(id), pieces = Enumerable.Range(1, 3).Where(b => (boxes & 1 << b - 1) != 0).Sum(b => TreaseureManager.PrizeOf(tables.TreasureBox.Find(t => t.gunID == id)!, b).Count);
        Expect(player.GetFragmentCounts(id) == pieces || player.IsWeaponOwn(id), $"{pieces} pieces of {id} lay in its open boxes, and there are {player.GetFragmentCounts(id)}");
    }
}
Print($"treasure: {opened} rounds");
Expect(errors.Count == 0, string.Join('\n', errors));

// Most taps go for something that can be pressed.
void Act()
{
    var buttons = World.Roots.SelectMany(static r => r.GetAll<Button>()).Where(static b => Pointer.Obstacle(b.Node) == null).ToList();
    var at = buttons.Count > 0 && random.Next(4) > 0 ? Pointer.MiddleOf(buttons[random.Next(buttons.Count)].Node)!.Value : new(random.Next(640), random.Next(1136));
    switch (random.Next(8))
    {
        case 0: Key("Escape"); break;
        case 1:
            Press(at.X, at.Y);
            Move(random.Next(640), random.Next(1136), random.NextDouble() * .3);
            Release();
            break;
        default:
            for (int taps = random.Next(1, 4); taps > 0; taps--)
            {
                Press(at.X, at.Y);
                Release();
            }
            break;
    }
    Step(World.FindAny<Spot>() != null && random.Next(2) == 0 ? 5.2 : random.NextDouble() * .6);        // some shows he wants to see
    int Open<T>() where T : Component => World.Roots.Count(static r => r.Get<T>() != null);
    Expect(Open<ResultPanel>() <= 1 && Open<RewardBoxViwe>() <= 1 && Open<SlotMachineView>() <= 1 && Open<SlotMachineReward>() <= 1 &&
        Open<RewardWeaponPanel>() <= 1 && Open<CountdownSettlement>() <= 1 && Open<TreasureAwardController>() <= 1 &&
        Open<EnterViewPanelForUseItem>() <= 1 && Open<GameView>() <= 1, "there is one of each screen at most");
}

// He may be on his way into a battle, or be asked about quitting.
void Leave()
{
    if (LoadingView.IsCovering || World.FindAny<Shooter>() != null)
    {
        Until(() => World.FindAny<Shooter>() != null, 12);
        Core.ResLoader.LoadSceneAsync("Game");
        Until(() => World.FindAny<GameView>() != null, 5);
    }
    for (int i = 0; i < 3 && Find("GameQuit") != null; i++)
    {
        Key("Escape");
        Step(1);
    }
}
