// What is pushed falls when it touches something, its follower keeps the distance, and a bar snaps to the nearest stop.
#load "../showroom/tries.csx"
foreach (var (value, stop) in new[] { (0, 0), (.125f, 0), (.13f, .25f), (.5f, .5f), (.874f, .75f), (.9f, 1) }) Expect(Test.StopOf(value) == stop, $"{value} belongs to {Test.StopOf(value)}");
snaps.OnButtonClick(4);
Until(() => place.Get<Slider>()!.Value == .75f, 2);

var (at, way) = (barrel.Position, balloon.Position - barrel.Position);
Step(1);
Expect(barrel.Position == at, "it hangs in the air");
push.Force();
Step(1);
Expect(barrel.Position.Z < at.Z - 3 && Vector3.Distance(balloon.Position - barrel.Position, way) < .01f, $"it flies to {barrel.Position}, and the balloon goes along");
push.Reset();
Step(.5);
Expect(Vector3.Distance(barrel.Position, at) < .01f, "it is back");
turn.RotateByQ1();
Expect(Vector3.Distance(barrel.Up, Vector3.Transform(Vector3.UnitY, QuaternionTest.q1)) < .01f, "it lies on its side");
