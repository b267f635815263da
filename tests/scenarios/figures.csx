// A friend cheers, is hit, falls like a ragdoll, gets up and stands as before; a walker stays down.
Hall.Open();
Step(1);
var friend = Find("friend")!;
var machine = friend.Get<Machine>()!;
float Head() => friend.FindDeep("head")!.Position.Y;
float tall = Head();
Expect(machine.State == "Idle" && tall > 4, "she stands");
friend.Get<Friend>()!.Cheer();
Until(() => machine.State == "Cheer", .1);
Until(() => machine.State == "Idle", 5);

var at = Camera.Main!.ToScreen(friend.FindDeep("head")!.Position);
Press(at.X, at.Y);
Release();
Expect(friend.Get<Toy>()!.Hits == 1 && friend.Get<Ragdoll>()!.IsFull, "the shot makes her fall");
Step(.35);
Shot("falling");
Until(() => Head() < tall * .4f, 2);
Shot("down");
Until(() => machine.State == "Up", 6);
Until(() => machine.State == "Idle", 5);
Expect(Math.Abs(Head() - tall) < .5f, $"she stands as before: {Head()} and {tall}");
Shot("up");
