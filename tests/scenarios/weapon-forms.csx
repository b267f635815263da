// What grows on a weapon hides nothing and is seen: at rest all forms lie in the lowest part of the picture, at the turn of the show the whole
// weapon is in it, and the flash of a shot leaves its end.
using System.Numerics;
using QVCore;
using vettle;

const float Wide = 640, High = 1136, Highest = 1030;                // pixels: the picture, and what the score leaves free
const float Rest = .28f * High;                                     // and what a weapon may cover while nobody aims
const float Allowed = .02f;                                         // metres

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
Core.Player.create(1, 100, 100, 100, 1, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
StaticObjectManager.LoadBattleField();
Until(() => World.FindAny<Shooter>() != null, 8);
Step(.2);
var shooter = World.FindAny<Shooter>()!;
shooter.mCurPlayer ??= new();

foreach (var weapon in DataManager.Instance.csvData!.Weapon.Where(w => w.properties.Count == 1))
    foreach (int steps in new[] { 0, 3, 6 })
    {
        string name = $"{weapon.name} with {steps} steps";
        Player.instance.SetWeaponInfo(weapon.id, weapon.id, steps);
        bool isOver = false;
        Routine.Start(StaticObjectManager.SwapWeapon(weapon.id, swapped => isOver = swapped));
        Until(() => isOver, 2);
        var arm = shooter.armCtrl;
        arm.OnIdle(null);
        Step(1);

        float top = Seen(arm).Where(at => at.X is > 0 and < Wide).Max(at => at.Y);
        Expect(top < Rest, $"{name} reaches {top / High:P0} of the picture at rest");

        arm.PlayShowPartAnim(null);
        Until(() => arm._anim!["ShootingShow"]!.Speed < 0, 1);
        var (low, high) = (new Vector3(Wide), Vector3.Zero);
        foreach (var at in Seen(arm)) (low, high) = (Vector3.Min(low, at), Vector3.Max(high, at));
        Expect(low.X > 0 && high.X < Wide && high.Y < Highest, $"{name} leaves the picture: {low.X:0} to {high.X:0}, up to {high.Y:0}");
        arm.CancelGunShow();

        if (steps == 6 || Arsenal.IsBow(weapon.id)) continue;
        var gun = arm.Node.FindDeep("gun")!;
        float Along(Vector3 at) => Vector3.Dot(at - gun.Position, gun.Forward) / gun.WorldScale.X;
        float end = Corners(gun.Get<Mesh>()!).Max(Along);
        if (steps == 3) end = MathF.Max(end, Corners(arm.parts.Find(p => p.partType == ArmController.WeaponPartType.Muzzle)!.weaponPart!.Get<Mesh>()!).Max(Along));
        arm.OnShootGo(new() { fireDirectDestPos = gun.ToWorldPoint(new(0, 0, 50)) }, shooter.aimCtrl);
        var flash = arm.muzzleEffect!.Position;
        float off = Along(flash) - end, aside = new Vector2(gun.ToLocal(flash).X, gun.ToLocal(flash).Y).Length();
        Expect(MathF.Abs(off) < Allowed && aside < Allowed, $"{name}: the flash is {off:0.00} before the end, {aside:0.00} beside it");
    }

// Corners of all that is shown, the player's hands aside, in pixels.
IEnumerable<Vector3> Seen(ArmController arm) => from mesh in arm.Node.GetAll<Mesh>()
                                                where mesh.Data != null && mesh.Model != "hands" && mesh.Node.IsShown
                                                from at in Corners(mesh)
                                                select shooter.gunCamera.ToScreen(at);

IEnumerable<Vector3> Corners(Mesh mesh) => from v in mesh.Data!.Vertices
                                           let node = mesh.Parts.Length > 0 ? mesh.Parts[v.Part] : mesh.Node
                                           where node.IsShown
                                           select node.ToWorldPoint(v.Position);
