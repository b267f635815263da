// What breaks does so with its first hit, whatever its life; its pieces fall, rest while the battle does, and vanish; and it comes back.
#load "../showroom/battle.csx"
using vettle;

string[] models = ["fruit_watermelon", "fruit_carambola", "bottle1", "Vase", "plate_2", "pane_1", "ammobox", "ice_block"];
TargetDataDefine[] rows = [.. models.Select((model, i) => Put(i + 1, model, (i - 3.5f) * 4.2f, 3, 48))];
foreach (var row in rows) (row.Life, row.Attrib) = (3, 2 + 8);
rows[2].Attrib = 4;
var (shooter, targets) = Fight("1&2&3&4&5&6&7&8", rows);
var all = targets.GetRoundTargets(0).ToArray();
Shot("pieces");

foreach (var target in all)
{
    Hit(target, target.targetCtrl!.colliders[0].collider.Node.Name);
    Expect(target.IsDead && target.Life == 0, $"{target.m_objShape} dies with its burst");
}
Step(.15);
Shot("pieces-fly");
Node[] pieces = [.. all.SelectMany(target => Find(target.m_objShape.GetBelow<Breakable>()!.Get<Mesh>()!.Model + ".pieces")!.Children)];
Print($"{pieces.Length} pieces");
Expect(pieces.Length > 60, "there are many pieces");

Key("Escape");
Step(1);
var places = pieces.Select(p => p.Position).ToArray();
Step(2);
Expect(pieces.Select(p => p.Position).SequenceEqual(places), "nothing falls while the battle is paused");
Tap("ShootQuit/panel/on");
Step(2.5);
Shot("pieces-lie");
Expect(pieces.All(p => p.Get<Body>()!.Velocity.Y is > -1 and < 1), "then they come to rest");
long bytes = Heap.BytesOf(20) / 20;
Expect(bytes < 10, $"which costs nothing: {bytes} bytes a step");
Expect(!all[2].m_objShape.IsShown, "what lets shots pass leaves nothing behind");
Step(4);
Expect(pieces.All(p => !p.IsShown), "after a while they have vanished");

targets.showRoundTarget(0);
Step(.1);
foreach (var target in all)
{
    if (target == all[2]) continue;
    Expect(target is { IsDead: false, Life: 3 } && target.m_objShape.GetBelow<Breakable>() is { IsBroken: false },
        $"{target.m_objShape} is whole again");
}
Shot("pieces-back");
foreach (var target in all) if (!target.IsDead) Hit(target, target.targetCtrl!.colliders[0].collider.Node.Name);
Step(.3);
bytes = Heap.BytesOf(60) / 60;
Expect(bytes < 100, $"who has fallen once falls for nothing: {bytes} bytes a step");
