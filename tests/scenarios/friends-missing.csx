// Tables, saves and resources with holes: what is missing leaves its place empty, is told once, and holds nobody back.
using QVCore;
using vettle;
using vettle.data;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
foreach (var piece in DataManager.Instance.csvData!.MateEquipment) piece.maxFragmentCount = piece.rewardFragmentCount = 16;
var (save, tables) = (Player.instance, DataManager.Instance.csvData!);
var (bunny, sport, punk, police) = (tables.GameMate[1], tables.GameMate[2], tables.GameMate[3], tables.GameMate[4]);
var told = new List<string>();
Log.Written += (kind, text) => told.Add(text);
Core.Player.maxlevel = 3;

// Nobody has the number 77, and nobody a piece 999.
save.SetCurMateSelect(77);
bunny.equipments.Add(999);
ABTestSelect.UnLockMate(bunny.ID);
Expect(UIManager.GetGameMateBySkillType(Global.MateSkillType.AddShootTimes) == bunny, "the Bunny helps without a piece that doesn't exist");
Visit();
Expect(Find("Warrior(Clone)") != null, "whoever comes along and is unknown is the Warrior");
Choose(bunny);
Until(() => Find("btnEquip") != null, 4);
Expect(Find<Label>("textCount")!.Text == "(4/4) One more shot in every level" && save.MateState(bunny.ID) == MateState.MateOwn, "she has all that there is");

// Without a model, a picture and the movements of the fragments they arrive all the same. No name leads out of the resources.
punk.name = "../../../tests/showroom/Places/Nobody";
tables.GetMateEquipmentByID(809)!.iconName = "../nothing";
ABTestSelect.UnLockEquip(809, 5);
World.FindAny<GameMatePanel>()!.goPrefabItem.Get<ClipPlayer>()!.Clips = [];
Choose(punk);
Expect(Find("room/mount")!.Children.Count == 0, "the stage is empty");
Step(2);
Expect(save.GetTempEquipmentFragments(809) == 0 && Tiles().First().textCur.Text == "5", "her fragments have arrived");

// Nine pieces: eight can be shown, and the ninth is needed all the same.
sport.equipments = [.. Enumerable.Range(810, 9)];
foreach (int piece in sport.equipments.SkipLast(1)) ABTestSelect.UnLockEquip(piece, 16);
ABTestSelect.UnLockEquip(818, 15);
Choose(sport);
Step(3);
Shot("friends-nine");
Expect(Tiles().Count() == 8 && Find<Label>("textCount")!.Text.StartsWith("(8/9) ") && Find("goLocked") != null, "the ninth is missing");
Tap("goLocked");
Step(.2);
Expect(Find<Label>("tip/words")!.Text == Global.GetLanguage(42001), "and the button says that");
ABTestSelect.UnLockEquip(818, 1);
Choose(police);
Choose(sport);
Until(() => Find("btnEquip") != null, 3);

foreach (string text in told.Distinct()) Expect(told.Count(t => t == text) == 1, $"once is enough: {text}");
Print(string.Join('\n', told));

void Visit()
{
    Scenes.Load("Game_Mate");
    Step(.5);
}

void Choose(GameMateDefine mate)
{
    Tap(Find("buttonPoint")!.Children[mate.orderNum + 1]);
    Step();
}

IEnumerable<MateEquipmentItem> Tiles() => Find("content")!.GetAll<MateEquipmentItem>().Where(static t => t.Node.IsShown);
