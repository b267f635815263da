// What the player finds after that: all fragments, and those that he hasn't seen arrive fly now. Tells how many things that were.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
foreach (var piece in DataManager.Instance.csvData!.MateEquipment) piece.maxFragmentCount = piece.rewardFragmentCount = 9;
var save = Player.instance;
int[] things = [801, 802, 803, 804, 814], given = [9, 5, 0, 9, 4];
Expect(things.Select(save.GetEquipmentFragments).SequenceEqual(given), $"he has {string.Join(' ', things.Select(save.GetEquipmentFragments))} fragments");
int[] fresh = [.. things.Select(save.GetTempEquipmentFragments)];
Expect(fresh.Zip(given).All(static t => t.First == 0 || t.First == t.Second) && fresh[4] == 4, $"{string.Join(' ', fresh)} of them are new");
Core.Player.maxlevel = 3;
Scenes.Load("Game_Mate");
Step(.1);
Tap("Btn_right");
Expect(Tiles().SequenceEqual(given.Zip(fresh).Take(4).Select(static t => t.First - t.Second)), "the tiles show what he has seen");
Step(.5);
int flying = Find("modelTrans")!.Children.Count(static n => n.IsShown);
Expect(flying == fresh.Take(4).Count(static n => n > 0), $"{flying} things fly");
Step(2);
Expect(Tiles().SequenceEqual(given.Take(4)) && things.Take(4).All(id => save.GetTempEquipmentFragments(id) == 0), "then all is there");
Print(flying);

IEnumerable<int> Tiles() => Find("content")!.GetAll<MateEquipmentItem>().Where(static t => t.Node.IsShown).Select(static t => int.Parse(t.textCur.Text));
