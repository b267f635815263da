// Goes from level 9 to 31 over the path, by mouse alone and without a battle. After each level the player has what the cards have said.
#load "map.csx"
#load "won.csx"
#load "agrees.csx"
using QV.Data;
using QVCore;
using vettle;

void Story(bool film)
{
    Clock("2026-03-01T10:00");
    vettle.Game.Begin();
    Until(() => Find("splash/enter") != null, 3);
    var tables = DataManager.Instance.csvData!;
    Core.Player.maxlevel = 9;
    var said = Owned();
    var seen = new List<string>();
    for (int level = 10; level <= 31; level++)
    {
        bool hasKey = RewardPath.At(level) == SettleRewardType.Key, isPayday = tables.GetChallengeDataByID(level)!.IsTimed;
        Won(level, key: hasKey, targets: isPayday ? 260 : 0);
        said["keys"] += hasKey ? 1 : 0;
        said["coins"] += isPayday ? 260 : tables.GetLevelByID(level)!.AllCoins;
        seen.AddRange(GoOverPath(film, said).Select(step => $"{step} {level}"));
        SeePrizes();
        Until(() => !UIManager.HasTempCurrency, 8);
        if (level == 16)                        // the next card brings two items to try
        {
            Until(() => World.FindAny<LevelCard>() != null, 5);
            if (World.FindAny<EnterViewPanelForUseItem>() != null) said["items 901"] = said.GetValueOrDefault("items 901") + 2;
        }
        HasWhatWasTold(said, $"level {level}");
    }
    string all = string.Join(", ", seen);
    Print(all);
    foreach (string step in new[] { "weapon 10", RewardPath.WeaponOf(20) > 0 ? "weapon 20" : "box 20", "box 13", "box 18", "box 23", "machine 27", "box 28", "box 30", "parachute 15" })
        Expect(seen.Contains(step), $"{step} is on the way: {all}");
    Keep("owned", Told(Owned()));
}

void HasWhatWasTold(Dictionary<string, int> said, string when)
{
    var owned = Owned();
    foreach (string thing in said.Keys.Union(owned.Keys))
    {
        var (told, has) = (said.GetValueOrDefault(thing), owned.GetValueOrDefault(thing));
        Expect(told == has, $"{when}: {told} {thing} were told, and there are {has}");
    }
}

/// Takes everything that lies on the path, with its films or without, adds what the cards say, and answers what it was.
List<string> GoOverPath(bool film, Dictionary<string, int> said)
{
    var seen = new List<string>();
    bool mayAsk = film;                         // one for each screen
    while (true)
    {
        WaitForWayOn();
        if (World.FindAny<ResultPanel>() is not { } path) return seen;
        if (World.FindAny<RewardWeaponPanel>() is { } weapon)
        {
            var gift = DataManager.Instance.csvData!.Weapon.Find(w => Words.Of(w.name) == weapon.weaponNameModel.Text)!;
            (said[$"pieces of {gift.id}"], said["weapon"]) = (gift.maxFragmentCount, gift.id);
            seen.Add(gift.id == RewardPath.WeaponOf(Core.Player.maxlevel) ? "weapon" : "drawn weapon");
        }
        else if (World.FindAny<RewardBoxViwe>() is { } box)
        {
            if (mayAsk && box.BtnAd.Node.IsShown)
            {
                mayAsk = false;
                Tap(box.BtnAd.Node);
                continue;
            }
            Note(box.Container);
            seen.Add("box");
        }
        else if (World.FindAny<SlotMachineReward>() is { } prizes) Note(prizes.Container);
        else if (World.FindAny<SlotMachineView>() is { } machine)
        {
            if (machine.busy.Shown) continue;           // a press only wishes him luck
            if (machine.BtnStateDrawEN.Shown) said["keys"] -= 3;
            else if (mayAsk)
            {
                mayAsk = false;
                Tap(machine.again.Node);
                continue;
            }
            else seen.Add("machine");
        }
        else if (path.BtnReward.Node.IsShown)
        {
            Tap(path.BtnReward.Node);
            Until(() => Find("front/on") != null, 6);
            Step(.3);
            said["coins"] += int.Parse(World.FindAny<CountdownSettlement>()!.dollarText.Text) * (film ? 4 : 1);
            Tap(film ? "front/more" : "front/on");
            Until(static () => World.FindAny<CountdownSettlement>() == null, 15);
            seen.Add("parachute");
            continue;
        }
        else Agrees("on the path");
        Tap(WayOn()!.Node);
        Step(.2);
    }

    void Note(Node cards)
    {
        // Two cards of the same thing both say what they bring together.
        foreach (var item in cards.GetAll<RewardBoxItem>().Where(static i => i.Node.IsShown).DistinctBy(static i => (i.Data.Type, i.Data.Id)))
            said[NameOf(item.Data)] = said.GetValueOrDefault(NameOf(item.Data)) + int.Parse(item.mCardItem.textCount.Text.TrimStart('x'));
    }
}

static string NameOf(RewardItemData prize) => prize.Type switch
{
    RewardItemType.WeaponFagments => $"pieces of {prize.Id}",
    RewardItemType.MateFragments => $"parts of {prize.Id}",
    RewardItemType.LevelItem => $"items {prize.Id}",
    _ => "coins",
};

Dictionary<string, int> Owned()
{
    var (player, tables) = (Player.instance, DataManager.Instance.csvData!);
    var owned = new Dictionary<string, int> { ["coins"] = player.dollars, ["keys"] = player.Keys, ["weapon"] = player.GetWeaponInUse(Global.WeaponType.Riflt) };
    foreach (var weapon in tables.Weapon) owned[$"pieces of {weapon.id}"] = player.GetFragmentCounts(weapon.id);
    foreach (var part in tables.MateEquipment) owned[$"parts of {part.ID}"] = player.GetEquipmentFragments(part.ID);
    foreach (var item in tables.LevelItem) owned[$"items {item.ID}"] = player.GetLevelItemCountByID(item.ID);
    return owned;
}

static string Told(Dictionary<string, int> things) => string.Join(", ", things.Where(static t => t.Value > 0).Select(static t => $"{t.Value} {t.Key}"));

/// After a restart everything is there, and nothing comes a second time.
void ComesBack()
{
    vettle.Game.Begin();
    Until(() => Find("splash/enter") != null, 3);
    Step(.5);
    Tap("splash/enter");
    Until(() => Scenes.Current.Name == "Game", 5);
    Step(3);
    Expect(Told(Owned()) == Kept<string>("owned"), $"he had {Kept<string>("owned")}, and has {Told(Owned())}");
}
