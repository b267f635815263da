// Figures answer by their machines, a board runs on a rail, and an effect flies and ends.
Hall.Open();
Expect(Scenes.Load("Stage"), "the stage opens");
Step(1);
var (friend, walker) = (Find<Machine>("friend")!, Find<Machine>("walker")!);
var board = Find("board")!;
var hips = friend.Node.FindDeep("hips")!;
float before = board.Position.X, stood = hips.Position.Y;
var confetti = Resources.Load<Node>("Effects/confetti")!.Instantiate();
confetti.Position = new(-2, 1, 46);
confetti.Destroy(confetti.EffectLength());
foreach (var machine in new[] { friend, walker })
{
    machine.Set("Points", 15);
    machine.Trigger("Hit");
}
Step(.4);
Expect(friend.State == "Leap" && walker.State == "Leap", "both answer");
Until(() => hips.Position.Y > stood + 1, 1);
Shot("motion");
Expect(confetti.GetBelow<Particles>()!.Count > 50, "confetti flies");
Expect(board.Position.X > before + 1, "the board runs");
bool isHit = Physics.Ray(board.Position with { Z = 20 }, board.Forward, 100, out var hit);
Expect(isHit && hit.Collider.Node == board, "and can be hit where it is");
Until(() => friend.State == "Idle" && walker.State == "Idle", 4);
Until(() => !confetti.Exists(), 4);
