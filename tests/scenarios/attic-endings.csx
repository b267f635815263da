// Toys that end in other ways: one bursts by itself, one on the ground, one gives away what is in it, and one leaves.
#load "../showroom/endings.csx"

Shot("endings");
var vase = At(5).aniPlayer!.Node;
float start = vase.Position.X;
Until(() => At(6).IsDead, 3);
Shot("falls");
Hit(At(3), "body");
Expect(At(3).aniPlayer!.Node.GetAll<Breakable>(hidden: true)[0].IsBroken && !At(3).IsDead, "the crate is empty, and stands");
foreach (string part in new[] { "bottle", "can", "crate" })
{
    Hit(At(4), part);
    Step(.05);
    Shot($"part-{part}");
    string sound = part == "can" ? "hit_tin" : $"hit_{part}";
    Expect(At(4).aniPlayer!.Get<SoundSource>()!.Clip == Resources.Load<SoundClip>($"Sound/{sound}"), $"a {part} sounds like one");
}
for (int hits = 0; hits < 3; hits++)
{
    Expect(!At(1).IsDead, "powder bears three hits");
    Hit(At(1), "body");
}
Step(.15);
Shot("powder");
Expect(At(1).IsDead, "and no more");
var view = World.FindAny<ShootView>()!;
view.pauseCtrl.PauseOrStart(true);
Step(9);
Expect(!At(2).IsDead, "ice waits while the battle is held");
view.pauseCtrl.PauseOrStart(false);
Until(() => At(2).IsDead, 9);
Expect(vase.Position.X < start - 5, "the vase has gone its way");
WoodBreakEffectController.WoodBreakEffect(900, At(3).transCenter.Position, 1);
Step(.2);
Shot("splinters");

melon.Explode();
Expect(melon.Get<Breakable>()!.IsBroken, "a melon bursts when it is asked to");
var at = Camera.Main!.ToScreen(can.Node.FindDeep("body")!.Position);
Input.Press(new System.Numerics.Vector2(at.X, at.Y));
Step(.1);
Shot("pressed");
Expect(!can.Exists() && crate.Get<BreakFruit>()!.parts.IsBroken, "a press is the can's end, and opens the crate");
Input.Release();
Step(4);
Expect(!melon.Get<Breakable>()!.IsBroken && melon.state == DemoFruit.State.ShowingFruit, "and the melon is whole again");
