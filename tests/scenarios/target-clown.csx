// The button lets the clown out. He can be hit while he is out, goes back by himself, and stays in his box after the second hit.
#load "../showroom/battle.csx"

var row = Put(1, "clown_box", 0, 6, 36);
(row.Life, row.Attrib) = (2, 2 + 8);
var (shooter, targets) = Fight("1", row);
var box = targets.targets[0];
var clown = box.m_objShape.FindDeep("head")!;
targets.roundCollision(0, true);
float low = clown.Position.Y;

// What a shot at a part would meet.
string Meets(string part)
{
    var eye = Camera.Main!.Node.Position;
    return Physics.Ray(eye, box.m_objShape.FindDeep(part)!.Position - eye, 300, out var hit) ? hit.Collider.Node.Name : "";
}

Expect(Meets("push") == "push" && Meets("belly") != "belly", "only the button can be hit");
Hit(box, "push");
Expect(box.Life == 1, "the button takes a life");
foreach (int i in Enumerable.Range(0, 6))
{
    Shot($"clown{i}");
    Step(.25);
}
Expect(clown.Position.Y > low + 2, "he is out");
Expect(Meets("belly") == "belly" && Meets("push") == "wood", "now he can be hit, and the button can't");
Key("Escape");
Step(12);
Tap("ShootQuit/panel/on");
Step(1.5);
Expect(clown.Position.Y > low + 2, "a pause doesn't count");
Step(9);
Expect(clown.Position.Y < low + .5f && box.Life == 2, "he has gone back, and begins anew");

Hit(box, "push");
Step(2.5);
targets.PauseRoundAnim(0);
Step(12);
Expect(clown.Position.Y > low + 2, "he waits for a shot that is on its way");
Hit(box, "belly");
Expect(box.IsDead, "the second hit is his last");
Step(.3);
Shot("clown-hit");
Step(3);
Expect(clown.Position.Y < low + .5f, "he goes back for good");
Shot("clown-shut");
targets.showRoundTarget(0);
Step(.2);
targets.roundCollision(0, true);
Expect(box is { IsDead: false, Life: 2 } && Meets("push") == "push", "in the next round somebody may press the button again");
