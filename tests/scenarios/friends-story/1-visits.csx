// A new player comes to level 3 and visits the friends. In four visits the Bunny gets all her things, and comes along into the next level.
#load "../../levels.csx"
using QVCore;
using vettle;
using vettle.data;

const int Bunny = 1;
int[] things = [801, 802, 803, 804];
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
foreach (var piece in DataManager.Instance.csvData!.MateEquipment) piece.maxFragmentCount = piece.rewardFragmentCount = 9;
Step(.5);
Tap("splash/enter");
for (int level = 1; level <= 3; level++)
{
    Win(Begin(), level);
    Step(2);
    Tap("tally/on");
    Home();
    Step(2);
    if (level < 3) Enter(level + 1);
}
SeePrizes();
WaitForCard();
Key("Escape");
Step(.5);
var save = Player.instance;

Expect(Find("BtnMate/icon/new") != null && Find("BtnMate/hand") != null, "somebody waits for him, and a hand points at her");
Visit();
Expect(Find("Warrior(Clone)") != null && Find("goEquiped") != null && Tiles().Count == 0, "whoever comes along is on the stage: the Warrior, who has all her things");
var acts = World.FindAny<GameMateCtrl>()!.Get<Machine>()!;
for (int click = 1; click <= 5; click++)
{
    string before = acts.State;
    Tap("friend");
    Expect(acts.State != before && acts.State == "feast" == (click == 5), $"click {click} finds her at {before}, and then at {acts.State}");
    Step(.2);
}
Step(1);
Shot("friends-warrior");
Leave();
Expect(Find("BtnMate/icon/new") == null && Find("BtnMate/hand") == null, "nobody waits any more");

// What each visit brings, and what he has seen before.
int[][] visits = [[9, 0, 0, 0], [0, 5, 0, 3], [0, 4, 7, 6], [0, 0, 5, 0]], told = [[0, 0, 0, 0], [9, 0, 0, 0], [9, 5, 0, 3], [9, 9, 7, 9]];
for (int visit = 0; visit < visits.Length; visit++)
{
    for (int i = 0; i < things.Length; i++)
        if (visits[visit][i] > 0) Prizes.Give(new(RewardItemType.MateFragments, visits[visit][i], things[i]));
    Visit();
    Tap(Find("buttonPoint")!.Children[2]);
    Step();
    Expect(Tiles().SequenceEqual(told[visit]), $"visit {visit + 1}: the tiles say {string.Join(' ', Tiles())} at first");
    Step(.5);
    var flying = Find("modelTrans")!.Children.Where(static n => n.IsShown).Select(static n => n.Children[0].Get<Image>()!.Sprite).ToList();
    var fresh = things.Where((_, i) => visits[visit][i] > 0).Select(id => Resources.Load<Sprite>(DataManager.Instance.csvData!.GetMateEquipmentByID(id)!.iconName)).ToList();
    Expect(flying.SequenceEqual(fresh), $"visit {visit + 1}: {fresh.Count} new things fly, not {flying.Count}");
    Step(1.5);
    Expect(Tiles().SequenceEqual(things.Select(save.GetEquipmentFragments)), $"visit {visit + 1}: then all is there");
    Expect(things.All(id => save.GetTempEquipmentFragments(id) == 0), "and nothing is new any more");
    Expect(Find<Label>("textCount")!.Text.StartsWith($"({things.Count(save.IsWhole)}/4) "), $"visit {visit + 1}: he reads how many are whole");
    Step(.5);
    Expect(save.MateState(Bunny) == (visit == 3 ? MateState.MateOwn : MateState.MateCollecting), "the last thing makes her his own");
    if (visit < 3) Leave();
}
Until(() => Find("btnEquip") != null, 2);
Step(.5);
Shot("friends-feast");
Tap("btnEquip");
Step(.5);
Expect(save.CurMateSelect == Bunny && Find("goEquiped") != null && Find("btnEquip") == null, "she comes along");
Shot("friends-along");
Leave();

Enter(4);
var shooter = Begin();
Expect(Find("Mate_BunnyGirl(Clone)") != null, "the Bunny stands in the field");
int shots = DataManager.Instance.csvData!.GetChallengeDataByID(4)!.ConstraintValue;
Expect(shooter.mCurPlayer!.ShotsLeft == shots + 1, $"{shots} shots and one more, not {shooter.mCurPlayer.ShotsLeft}");
Shot("friends-field");
Tap("BtnSkillInfo");
Step(.5);
var helps = Find("mTransPoint")!.GetAll<MateSkillInfo>().Where(static entry => entry.Node.IsShown).Select(static entry => entry.icon.Sprite!.Name).ToList();
Expect(helps is [_, var sign] && sign.EndsWith("times"), $"her sign stands beside the Warrior's: {string.Join(' ', helps)}");

void Visit()
{
    Tap("BtnMate");
    Until(() => World.FindAny<GameMatePanel>() != null, 1);
    Step(.3);
}

void Leave()
{
    Tap("btnBack");
    Until(() => World.FindAny<GameView>() != null, 1);
    SeePrizes();
    Step(.5);
}

List<int> Tiles() => [.. Find("content")!.GetAll<MateEquipmentItem>().Where(static t => t.Node.IsShown).Select(static t => int.Parse(t.textCur.Text))];
