// The friends' room in all its states.
#load "stage.csx"
Visit();
Step(.8);
Shot("friends-first-visit");
Give("Punk", [2, 0, 11, 0, 5], isNew: true);
foreach (var (picture, have) in new (string, int[])[] { ("blank", [0, 0, 0, 0]), ("half", [16, 9, 16, 3]), ("complete", [16, 16, 16, 16]) })
{
    Choose(tables.GameMate[0]);
    Choose(Give("Bunny", have));
    Step(picture == "complete" ? 2 : 4);
    Shot("friends-" + picture);
}
Step(2);
Tap("btnEquip");
Step(.8);
Shot("friends-along");

Choose(tables.GameMate.Find(static m => m.name == "Punk")!);
for (int i = 1; i <= 5; i++)
{
    Step(.26);
    Shot($"friends-fragments-{i}");
}
Step(2);
tables.GetLanguageByid(42105)!.en = "Bei jedem Zahltag gibt es die Hälfte mehr Münzen, auch wenn sie gerade nicht mit dir unterwegs ist";
Choose(Give("Sport", [16, 16, 4, 16, 12]));
Step(3);
Shot("friends-three-lines");
Tap(World.FindAny<MateEquipmentItem>()!.Node);
Step(.6);
Shot("friends-origin");
Tap("btnClose");
Step(.4);
Tap(World.FindAny<GameMatePanel>()!.content.Children.Last(static n => n.IsShown));
Step(.6);
Shot("friends-origin-missing");

// Everybody with all that she wears.
Tap("btnClose");
Step(.4);
foreach (var mate in tables.GameMate.Skip(1))
{
    ABTestSelect.UnLockMate(mate.ID);
    Choose(mate);
    Step(6);
    Shot("friends-all-" + mate.name.ToLowerInvariant());
}
